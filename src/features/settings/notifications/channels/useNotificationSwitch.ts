import type { TypedDocumentNode } from '@apollo/client';
import { useState } from 'react';
import { useCountry } from '#/core/country/CountryProvider';
import { getCountryFromCode } from '#/core/country/countries';
import { useTranslation } from '#/i18n/i18n';
import type { TextKey } from '#/i18n/TextKey';
import { AlertCircle } from '#/quarl/icons/AlertCircle';
import { Success } from '#/quarl/icons/Success';
import { useSnackbar } from '#/shared/components/snackbar/useSnackbar';
import { useRequest } from '#/shared/requests/useRequest';
import { type NotificationScreen, trackNotifications } from '../trackNotifications';

type NotificationSwitchOptions<Data, Variables> = {
  /** Where the notifications go. */
  number: string | null | undefined;
  status: {
    isEnabled: boolean | null | undefined;
    error?: Error;
    loading: boolean;
    refetch: () => Promise<unknown>;
  };
  /** Asks the server once more whether they are on. */
  readStatus: () => Promise<boolean | null | undefined>;
  mutation: TypedDocumentNode<Data, Variables>;
  getVariables: (toggleValue: boolean) => Variables;
  texts: Record<'title' | 'statusFailure' | 'saved' | 'saveFailure', TextKey>;
  onSaved?: () => void;
  /** What analytics calls the switch, and the screen on which it is pressed. */
  objectName: string;
  screen: NotificationScreen;
};

/** A missing status is a failure, since the switch would otherwise show "off". */
const NO_STATUS = new Error('The answer lacks the status');

/** Turns one kind of notification on and off. The switch moves at once, and back if the server refuses. */
export function useNotificationSwitch<Data, Variables extends { toggleValue: boolean }>({
  number,
  status,
  readStatus,
  mutation,
  getVariables,
  texts,
  onSaved,
  objectName,
  screen,
}: NotificationSwitchOptions<Data, Variables>) {
  const { t } = useTranslation();
  const { callingCode } = getCountryFromCode(useCountry().activeCountry);
  const { show } = useSnackbar();
  const [chosen, setChosen] = useState<boolean>();
  const isOn = chosen ?? status.isEnabled ?? false;
  const change = isOn
    ? { currentValue: 'Enable', newValue: 'Disable' }
    : { currentValue: 'Disable', newValue: 'Enable' };

  const error = status.error ?? (status.isEnabled === null ? NO_STATUS : undefined);

  const { send, isSending } = useRequest(mutation, {
    subject: () => t(texts.title),
    pick: () => true,
    find: async ({ toggleValue }) => (await readStatus()) === toggleValue || null,
    onEnd: (outcome) => {
      trackNotifications(
        objectName,
        'Result',
        outcome.end === 'DONE'
          ? { status: 'success', ...change }
          : { status: 'failure', failureMessage: outcome.message },
      );
      // The screen may have been opened again meanwhile, and show the former status.
      if (outcome.end === 'DONE') readStatus().catch(() => {});
    },
    onSuccess: () => {
      show({ icon: Success, title: t(texts.saved) });
      onSaved?.();
    },
    onFailure: ({ end, message }) => {
      setChosen(isOn);
      const failure = end === 'UNKNOWN' ? message : t(texts.saveFailure);
      show({ variant: 'negative', icon: AlertCircle, title: failure });
    },
  });

  return {
    callingCode,
    number,
    isOn,
    isLoading: status.loading,
    /** Why there is nothing to switch. */
    failure: error && t(texts.statusFailure),
    reload: () => {
      status.refetch().catch(() => {});
    },
    isSaving: isSending,

    handleChange() {
      trackNotifications(objectName, 'Toggled', { screen, ...change });
      setChosen(!isOn);
      send(getVariables(!isOn));
    },
  };
}

export type NotificationSwitch = ReturnType<typeof useNotificationSwitch>;
