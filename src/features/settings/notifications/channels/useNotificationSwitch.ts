import type { TypedDocumentNode } from '@apollo/client';
import { useState } from 'react';
import { useTranslation } from '#/i18n/i18n';
import type { TextKey } from '#/i18n/TextKey';
import { AlertCircle } from '#/quarl/icons/AlertCircle';
import { Success } from '#/quarl/icons/Success';
import { useSnackbar } from '#/shared/components/snackbar/useSnackbar';
import { useRequest } from '#/shared/requests/useRequest';
import { type NotificationScreen, trackNotifications } from '../trackNotifications';
import { useLoadFailureNotice } from '../useLoadFailureNotice';

type NotificationSwitchOptions<Data, Variables> = {
  /** Where the notifications go. */
  number: string | null | undefined;
  status: { isEnabled: boolean | null | undefined; error?: Error; loading: boolean };
  mutation: TypedDocumentNode<Data, Variables>;
  getVariables: (toggleValue: boolean) => Variables;
  texts: Record<'statusFailure' | 'saved' | 'saveFailure', TextKey>;
  onSaved?: () => void;
  /** What analytics calls the switch, and the screen on which it is pressed. */
  objectName: string;
  screen: NotificationScreen;
};

/** Turns one kind of notification on and off. The switch moves at once, and back if the server refuses. */
export function useNotificationSwitch<Data, Variables extends { toggleValue: boolean }>({
  number,
  status,
  mutation,
  getVariables,
  texts,
  onSaved,
  objectName,
  screen,
}: NotificationSwitchOptions<Data, Variables>) {
  const { t } = useTranslation();
  const { show } = useSnackbar();
  const [chosen, setChosen] = useState<boolean>();
  const isOn = chosen ?? status.isEnabled ?? false;
  const change = isOn
    ? { currentValue: 'Enable', newValue: 'Disable' }
    : { currentValue: 'Disable', newValue: 'Enable' };

  useLoadFailureNotice(status.error, t(texts.statusFailure));

  const { send, isSending } = useRequest(mutation, {
    onEnd: (outcome) =>
      trackNotifications(
        objectName,
        'Result',
        outcome.end === 'DONE'
          ? { status: 'success', ...change }
          : { status: 'failure', failureMessage: outcome.message },
      ),
    onSuccess: () => {
      show({ icon: Success, title: t(texts.saved) });
      onSaved?.();
    },
    onFailure: () => {
      setChosen(isOn);
      show({ variant: 'negative', icon: AlertCircle, title: t(texts.saveFailure) });
    },
  });

  return {
    number,
    isOn,
    isLoading: status.loading,
    hasFailed: Boolean(status.error),
    isSaving: isSending,

    handleChange() {
      trackNotifications(objectName, 'Toggled', { screen, ...change });
      setChosen(!isOn);
      send(getVariables(!isOn));
    },
  };
}

export type NotificationSwitch = ReturnType<typeof useNotificationSwitch>;
