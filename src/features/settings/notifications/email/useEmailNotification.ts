import { skipToken, useQuery } from '@apollo/client/react';
import { useState } from 'react';
import { AppScreenNames } from '#/core/analytics/screenNames';
import { useStorageString } from '#/core/store/storageHooks';
import { triggerRatingSheet } from '#/features/rating/triggerRatingSheet';
import { useTranslation } from '#/i18n/i18n';
import { AlertCircle } from '#/quarl/icons/AlertCircle';
import { Success } from '#/quarl/icons/Success';
import { useSnackbar } from '#/shared/components/snackbar/useSnackbar';
import { useRequest } from '#/shared/requests/useRequest';
import { EMAIL_NOTIFICATION_QUERY, NOTIFICATION_EMAIL_UPDATE_MUTATION } from '../documents';
import { type NotificationScreen, trackNotifications } from '../trackNotifications';
import { useLoadFailureNotice } from '../useLoadFailureNotice';
import { readRecipients } from './readRecipients';

const SAVE = 'Save Email Notifications';

/** Who gets the merchant's e-mails: one line of text, which replaces the server's list as a whole. */
export function useEmailNotification(screen: NotificationScreen) {
  const { t } = useTranslation();
  const { show } = useSnackbar();
  const [merchantId] = useStorageString('MERCHANT_ID');
  const { data, error, loading } = useQuery(
    EMAIL_NOTIFICATION_QUERY,
    merchantId
      ? { variables: { id: merchantId }, fetchPolicy: 'cache-and-network' as const }
      : skipToken,
  );
  const savedEmails = data?.merchantById?.configurations?.transactionReportEmail ?? [];
  const [typedEmails, setTypedEmails] = useState<string>();
  const emails = typedEmails ?? savedEmails.join(', ');
  const [errorText, setErrorText] = useState('');

  useLoadFailureNotice(error, t('notificationSettings.currentEmailFailureStatusText'));

  const { send, isSending } = useRequest(NOTIFICATION_EMAIL_UPDATE_MUTATION, {
    onEnd: (outcome) =>
      trackNotifications(
        SAVE,
        'Result',
        outcome.end === 'DONE'
          ? { status: 'success' }
          : { status: 'failure', failureMessage: outcome.message },
      ),
    onSuccess: () => {
      show({ icon: Success, title: t('notificationSettings.emailUpdatedText') });
      triggerRatingSheet(
        'emailNotificationChangeSuccess',
        AppScreenNames.NOTIFICATION_SETTINGS,
        true,
      );
    },
    onFailure: () =>
      show({
        variant: 'negative',
        icon: AlertCircle,
        title: t('notificationSettings.emailUpdateFailureText'),
      }),
  });

  return {
    emails,
    errorText,
    isLoading: loading,
    hasFailed: Boolean(error),
    isSaving: isSending,

    handleEmailChange(text: string) {
      setErrorText('');
      setTypedEmails(text);
    },

    handleSaveChanges() {
      const { recipients, error: textError } = readRecipients(emails);
      if (recipients) send({ transactionReportEmail: recipients });
      else setErrorText(t(textError));
      trackNotifications(SAVE, 'Clicked', { screen });
    },
  };
}
