import { useEffect, useEffectEvent, useState } from 'react';
import type { ActivationUpdate } from '#/features/activation/record/activationFields';
import { type ActivationTab, isTabFilled } from '#/features/activation/record/activationTabs';
import { useActivationUpdate } from '#/features/activation/record/useActivationUpdate';
import type { ActivationData } from '#/graphql/ActivationData';
import { useTranslation } from '#/i18n/i18n';
import { useActivationTabs } from './useActivationTabs';

type Merchant = NonNullable<ActivationData>;

type TabSaveOptions = {
  tab: ActivationTab;
  form: { showErrors: () => void };
  /** Runs once the saved record holds all that the tab asks for. */
  onFilled: (merchant: Merchant) => void;
};

/**
 * Saves a tab, and goes on from it only when nothing is missing any more. Whoever is led to the tab
 * for what it lacks sees that at once.
 */
export function useTabSave({ tab, form, onFilled }: TabSaveOptions) {
  const { t } = useTranslation();
  const { activeTab, setTab, incomplete } = useActivationTabs();
  const [savedRecord, setSavedRecord] = useState<Merchant>();
  const { send, isSending } = useActivationUpdate({
    subject: t(`activation.${tab}`),
    onSuccess: setSavedRecord,
  });

  const goOn = useEffectEvent((merchant: Merchant) => {
    // The merchant may have opened another tab while this one was saved.
    if (activeTab !== tab) return;
    if (isTabFilled(merchant, tab)) onFilled(merchant);
    else form.showErrors();
  });
  // An effect, because the form first takes over the saved record, which resets the errors on show.
  useEffect(() => {
    if (savedRecord) goOn(savedRecord);
  }, [savedRecord]);

  const showLack = useEffectEvent(() => form.showErrors());
  // An effect, because a tab has no fields before it is first opened.
  useEffect(() => {
    if (incomplete?.tab === tab) showLack();
  }, [incomplete, tab]);

  const save = (update: ActivationUpdate) => {
    // A link may have named a tab that appears only after this save, and would then open by itself.
    setTab(tab);
    return send(update);
  };

  return { save, isSaving: isSending };
}
