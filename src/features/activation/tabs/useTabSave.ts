import { useEffect, useEffectEvent, useState } from 'react';
import type { ActivationUpdate } from '#/features/activation/record/activationFields';
import { type ActivationTab, isTabFilled } from '#/features/activation/record/activationTabs';
import { useActivationUpdate } from '#/features/activation/record/useActivationUpdate';
import type { ActivationData } from '#/graphql/ActivationData';
import { useActivationTabs } from './useActivationTabs';

type Merchant = NonNullable<ActivationData>;

type TabSaveOptions = {
  tab: ActivationTab;
  form: { showErrors: () => void };
  /** Runs once the saved record holds all that the tab asks for. */
  onFilled: (merchant: Merchant) => void;
};

/** Saves a tab, and goes on from it only when nothing is missing any more. */
export function useTabSave({ tab, form, onFilled }: TabSaveOptions) {
  const { activeTab, setTab } = useActivationTabs();
  const [savedRecord, setSavedRecord] = useState<Merchant>();
  const { send, isSending } = useActivationUpdate({ onSuccess: setSavedRecord });

  const goOn = useEffectEvent((merchant: Merchant) => {
    // Who has gone to another tab meanwhile stays there.
    if (activeTab !== tab) return;
    if (isTabFilled(merchant, tab)) onFilled(merchant);
    else form.showErrors();
  });
  // The form begins anew with the saved record first, and would forget which errors it shows.
  useEffect(() => {
    if (savedRecord) goOn(savedRecord);
  }, [savedRecord]);

  const save = (update: ActivationUpdate) => {
    // With what this saves, another tab may join that a link has asked for.
    setTab(tab);
    return send(update);
  };

  return { save, isSaving: isSending };
}
