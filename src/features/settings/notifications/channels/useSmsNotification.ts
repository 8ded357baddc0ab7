/*
 * Supplies the SMS switch with its data: the phone number of the merchant's contact person, the
 * current status, a way to read that status afresh, and the mutation with its texts.
 * useNotificationSwitch does the rest and returns what the cards show.
 */
import { skipToken, useApolloClient, useQuery } from '@apollo/client/react';
import { AppScreenNames } from '#/core/analytics/screenNames';
import { useStorageString } from '#/core/store/storageHooks';
import { triggerRatingSheet } from '#/features/rating/triggerRatingSheet';
import {
  MERCHANT_PHONE_QUERY,
  SMS_NOTIFICATION_STATUS_QUERY,
  SMS_NOTIFICATION_TOGGLE_MUTATION,
} from '../documents';
import type { NotificationScreen } from '../trackNotifications';
import { useNotificationSwitch } from './useNotificationSwitch';

/** Text messages go to whom the company speaks with at the merchant. */
export function useSmsNotification(screen: NotificationScreen) {
  const client = useApolloClient();
  const [merchantId] = useStorageString('MERCHANT_ID');
  // Without a merchant id the query isn't sent, so the number stays undefined and the cards draw
  // nothing.
  const phone = useQuery(
    MERCHANT_PHONE_QUERY,
    merchantId ? { variables: { id: merchantId } } : skipToken,
  );
  const { data, error, loading, refetch } = useQuery(SMS_NOTIFICATION_STATUS_QUERY, {
    fetchPolicy: 'cache-and-network',
  });

  // isEnabled stays undefined until an answer is there, which doesn't count as a failure; a null
  // from the server does.
  return useNotificationSwitch({
    number: phone.data?.merchantById?.contactPerson?.phone.value?.number,
    status: { isEnabled: data?.smsNotificationStatus.isEnabled, error, loading, refetch },
    // Skips the cache to learn what the server holds now. The answer is still written to the
    // cache, so the useQuery above follows it.
    async readStatus() {
      const query = SMS_NOTIFICATION_STATUS_QUERY;
      const answer = await client.query({ query, fetchPolicy: 'network-only' });
      return answer.data?.smsNotificationStatus.isEnabled;
    },
    mutation: SMS_NOTIFICATION_TOGGLE_MUTATION,
    getVariables: (toggleValue) => ({ toggleValue }),
    texts: {
      title: 'notificationSettings.smsCardTitle',
      statusFailure: 'notificationSettings.smsFailureStatusText',
      saved: 'notificationSettings.smsPreferenceSavedText',
      saveFailure: 'notificationSettings.smsPreferenceSavedFailureText',
    },
    onSaved: () =>
      triggerRatingSheet(
        'smsNotificationToggleSuccess',
        AppScreenNames.NOTIFICATION_SETTINGS,
        true,
      ),
    objectName: 'SMS Notifications',
    screen,
  });
}
