import { useApolloClient } from '@apollo/client/react';
import { createTracker } from '#/core/analytics/createTracker';
import type { AppScreenName } from '#/core/analytics/screenNames';
import { os } from '#/platform/os';
import { sendRequest } from '#/shared/requests/sendRequest';
import { USER_DEVICE_ANALYTICS_UPDATE_MUTATION } from './documents';
import { InstallAttribution } from './InstallAttribution';

/** Tells the server which installation belongs to the signed-in user. */
export function useDeviceAnalytics({ screen }: { screen: AppScreenName }) {
  const track = createTracker(screen);
  const client = useApolloClient();

  async function sendDeviceId() {
    const appsFlyerId = await InstallAttribution.getAppsFlyerUserId();
    const acquisitionSource = os === 'ios' ? 'IOS' : 'ANDROID';
    const analyticsData = { appsFlyerId, acquisitionSource } as const;
    const variables = { analyticsData };
    const outcome = await sendRequest(client, USER_DEVICE_ANALYTICS_UPDATE_MUTATION, variables);
    // The request counts as successful as soon as the server answers, even with a refusal.
    if (outcome.end === 'DONE' || outcome.answer) track('Dev-Device Analytics Update', 'Success');
    else track('Dev-Device Analytics Update', 'Failed', { errorMessage: outcome.message });
  }

  return { sendDeviceId };
}
