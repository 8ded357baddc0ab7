/*
 * Loads, edits and saves the list of addresses that get the merchant's e-mails. The server's list
 * is joined into one text; typing puts a local text over it, and saving splits the text with
 * readRecipients and sends the result. After a successful save the list is read from the server
 * again, which refreshes the cache for a screen opened since.
 */
import { skipToken, useApolloClient, useQuery } from '@apollo/client/react';
import { useState } from 'react';
import { AppScreenNames } from '#/core/analytics/screenNames';
import { useStorageString } from '#/core/store/storageHooks';
import { triggerRatingSheet } from '#/features/rating/triggerRatingSheet';
import type { ResultOf } from '#/graphql/graphql';
import { useTranslation } from '#/i18n/i18n';
import { AlertCircle } from '#/quarl/icons/AlertCircle';
import { Success } from '#/quarl/icons/Success';
import { useSnackbar } from '#/shared/components/snackbar/useSnackbar';
import { useRequest } from '#/shared/requests/useRequest';
import { EMAIL_NOTIFICATION_QUERY, NOTIFICATION_EMAIL_UPDATE_MUTATION } from '../documents';
import { type NotificationScreen, trackNotifications } from '../trackNotifications';
import { readRecipients } from './readRecipients';

const SAVE = 'Save Email Notifications';

/** A missing merchant is a failure, since saving an empty list would remove the real recipients. */
const NO_MERCHANT = new Error('The answer lacks the merchant');

/**
 * A merchant without configurations or list counts as having no recipients; only a missing
 * merchant becomes a failure, in the hook.
 */
const readSavedEmails = (data: ResultOf<typeof EMAIL_NOTIFICATION_QUERY> | undefined) =>
  data?.merchantById?.configurations?.transactionReportEmail ?? [];

/** Who gets the merchant's e-mails: one line of text, which replaces the server's list as a whole. */
export function useEmailNotification(screen: NotificationScreen) {
  const { t } = useTranslation();
  const { show } = useSnackbar();
  const client = useApolloClient();
  const [merchantId] = useStorageString('MERCHANT_ID');
  const { data, loading, refetch, ...answer } = useQuery(
    EMAIL_NOTIFICATION_QUERY,
    merchantId
      ? { variables: { id: merchantId }, fetchPolicy: 'cache-and-network' as const }
      : skipToken,
  );
  const error = answer.error ?? (data && !data.merchantById ? NO_MERCHANT : undefined);
  const savedEmails = readSavedEmails(data);
  // Undefined means untouched, and the input then follows the server's list: ['a', 'b'] shows as
  // "a, b". A cleared input is an empty string, which ?? keeps, so the saved list doesn't spring
  // back.
  const [typedEmails, setTypedEmails] = useState<string>();
  const emails = typedEmails ?? savedEmails.join(', ');
  const [errorText, setErrorText] = useState('');

  async function loadSavedEmails() {
    const { data: latest } = await client.query({
      query: EMAIL_NOTIFICATION_QUERY,
      variables: { id: merchantId ?? '' },
      fetchPolicy: 'network-only',
    });
    return readSavedEmails(latest);
  }

  const { send, isSending } = useRequest(NOTIFICATION_EMAIL_UPDATE_MUTATION, {
    subject: () => t('notificationSettings.emailCardTitle'),
    pick: () => true,
    // Compares in order: a saved ['a', 'b'] matches a sent ['a', 'b'] but not ['b', 'a']. null
    // says that the change wasn't found.
    find: async ({ transactionReportEmail }) =>
      (await loadSavedEmails()).join() === transactionReportEmail.join() || null,
    onEnd: (outcome) => {
      trackNotifications(
        SAVE,
        'Result',
        outcome.end === 'DONE'
          ? { status: 'success' }
          : { status: 'failure', failureMessage: outcome.message },
      );
      // The screen may have been opened again meanwhile, and show the former list.
      if (outcome.end === 'DONE') loadSavedEmails().catch(() => {});
    },
    onSuccess: () => {
      show({ icon: Success, title: t('notificationSettings.emailUpdatedText') });
      triggerRatingSheet(
        'emailNotificationChangeSuccess',
        AppScreenNames.NOTIFICATION_SETTINGS,
        true,
      );
    },
    // UNKNOWN brings its own message, which is shown as it is; other failures get the fixed text.
    onFailure: ({ end, message }) =>
      show({
        variant: 'negative',
        icon: AlertCircle,
        title: end === 'UNKNOWN' ? message : t('notificationSettings.emailUpdateFailureText'),
      }),
  });

  return {
    emails,
    errorText,
    isLoading: loading,
    hasFailed: Boolean(error),
    // A failed refetch shows through error, so its rejection is dropped here.
    reload: () => {
      refetch().catch(() => {});
    },
    isSaving: isSending,

    handleEmailChange(text: string) {
      setErrorText('');
      setTypedEmails(text);
    },

    // Reads emails, not typedEmails, so an untouched list can be saved too. Either recipients or
    // an error comes back; with an error nothing is sent, but the click is still reported.
    handleSaveChanges() {
      const { recipients, error: textError } = readRecipients(emails);
      if (recipients) send({ transactionReportEmail: recipients });
      else setErrorText(t(textError));
      trackNotifications(SAVE, 'Clicked', { screen });
    },
  };
}
