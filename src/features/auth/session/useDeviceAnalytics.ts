import { useMutation } from '@apollo/client/react';
import { createTracker } from '#/core/analytics/createTracker';
import type { AppScreenName } from '#/core/analytics/screenNames';
import { formatApolloError } from '#/core/formats/text';
import { USER_DEVICE_ANALYTICS_UPDATE_MUTATION } from '#/features/auth/landingDocuments';
import { os } from '#/platform/os';
import { InstallAttribution } from './InstallAttribution';

/** Tells the server which installation belongs to the signed-in user. */
export function useDeviceAnalytics({ screen }: { screen: AppScreenName }) {
  const track = createTracker(screen);
  const [updateDeviceAnalytics] = useMutation(USER_DEVICE_ANALYTICS_UPDATE_MUTATION, {
    onCompleted: () => track('Dev-Device Analytics Update', 'Success'),
    onError: ({ message }) =>
      track('Dev-Device Analytics Update', 'Failed', { errorMessage: formatApolloError(message) }),
  });

  async function sendDeviceId() {
    const appsFlyerId = await InstallAttribution.getAppsFlyerUserId();
    const acquisitionSource = os === 'ios' ? 'IOS' : 'ANDROID';
    updateDeviceAnalytics({ variables: { analyticsData: { appsFlyerId, acquisitionSource } } });
  }

  return { sendDeviceId };
}
