/*
 * Supplies the WhatsApp switch with its data, in the same shape as the SMS one, but with the phone
 * of the signed-in user and a source argument that goes with both the status query and the
 * mutation.
 */
import { skipToken, useApolloClient, useQuery } from '@apollo/client/react';
import { AppScreenNames } from '#/core/analytics/screenNames';
import { useStorageString } from '#/core/store/storageHooks';
import {
  USER_PHONE_QUERY,
  WHATSAPP_NOTIFICATION_STATUS_QUERY,
  WHATSAPP_NOTIFICATION_TOGGLE_MUTATION,
} from '../documents';
import { useNotificationSwitch } from './useNotificationSwitch';

/** Tells the server where the preference is read and changed. */
const source = 'pg.settings.config';

/** These messages go to the signed-in user's own phone. */
export function useWhatsAppNotification() {
  const client = useApolloClient();
  const [userId] = useStorageString('USER_ID');
  // Without a user id the query isn't sent, so the number stays undefined and the card is left
  // out.
  const phone = useQuery(USER_PHONE_QUERY, userId ? { variables: { id: userId } } : skipToken);
  const { data, error, loading, refetch } = useQuery(WHATSAPP_NOTIFICATION_STATUS_QUERY, {
    variables: { source },
    fetchPolicy: 'cache-and-network',
  });

  return useNotificationSwitch({
    number: phone.data?.userById?.phone?.number,
    status: { isEnabled: data?.whatsappNotificationStatus.isEnabled, error, loading, refetch },
    // Has to pass the same source as the useQuery above: Apollo caches a field by its arguments,
    // so another value would fill another entry and leave the card with the former status.
    async readStatus() {
      const query = WHATSAPP_NOTIFICATION_STATUS_QUERY;
      const answer = await client.query({
        query,
        variables: { source },
        fetchPolicy: 'network-only',
      });
      return answer.data?.whatsappNotificationStatus.isEnabled;
    },
    mutation: WHATSAPP_NOTIFICATION_TOGGLE_MUTATION,
    getVariables: (toggleValue) => ({ source, toggleValue }),
    texts: {
      title: 'notificationSettings.whatsAppCardTitle',
      statusFailure: 'notificationSettings.whatsappFailureStatusText',
      saved: 'notificationSettings.whatsAppPreferenceSavedText',
      saveFailure: 'notificationSettings.whatsAppPreferenceSavedFailureText',
    },
    objectName: 'WhatsApp Notifications',
    screen: AppScreenNames.NOTIFICATION_SETTINGS,
  });
}
