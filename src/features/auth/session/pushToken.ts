/*
 * Registers this device for a user's alerts after sign-in and removes it at sign-out. Both ways
 * depend on the device's id, and stop without sending anything if it can't be read. Failures are
 * reported under the caller's origin, and an unfinished request doesn't throw for its outcome.
 */
import type { ApolloClient } from '@apollo/client';
import { captureError, ErrorRank } from '#/core/errors/ErrorReporter';
import { requestNotificationToken } from '#/core/push/pushRegistration';
import { getDeviceId } from '#/platform/device/device';
import { os } from '#/platform/os';
import { type RequestOptions, sendRequest } from '#/shared/requests/sendRequest';
import { DEREGISTER_FCM_TOKEN, REGISTER_FCM_TOKEN } from './documents';

const productType = 'VADUZOZO';

function report(error: unknown, origin: string) {
  captureError(error, { rank: ErrorRank.P1, tags: { module: 'Notification', origin } });
}

/** The server identifies the device by this id. Without it, the device gets no alerts. */
async function readDeviceId(origin: string) {
  try {
    return await getDeviceId();
  } catch (error) {
    report(error, origin);
    return undefined;
  }
}

/** Tells the server where the signed-in user's alerts go. */
export async function registerPushToken(client: ApolloClient) {
  const fcmToken = await requestNotificationToken();
  // Without a push token the id isn't even read, and the next line returns.
  const tokenIdentifier = fcmToken && (await readDeviceId('registerToken'));
  if (!tokenIdentifier) return;
  const platform = os === 'ios' ? 'IOS' : 'ANDROID';
  // `as const` keeps the literal types, which the enums of the mutation require.
  const variables = { platform, tokenIdentifier, fcmToken, productType } as const;
  const outcome = await sendRequest(client, REGISTER_FCM_TOKEN, variables);
  if (outcome.end !== 'DONE') report(new Error(outcome.message), 'registerToken');
}

/** Ends the alerts on this device, if it can have any. */
export async function deregisterPushToken(
  client: ApolloClient,
  context: RequestOptions<unknown, unknown>['context'],
) {
  const tokenIdentifier = await readDeviceId('deregisterToken');
  // Undefined means that nothing was sent, unlike an outcome that failed.
  if (!tokenIdentifier) return undefined;
  const variables = { tokenIdentifier, productType } as const;
  // The context carries the headers of the session being closed, so the request doesn't depend on
  // who is signed in by then. takeLeave waits for it before it sends the logout.
  const outcome = await sendRequest(client, DEREGISTER_FCM_TOKEN, variables, { context });
  if (outcome.end !== 'DONE') report(new Error(outcome.message), 'deregisterToken');
  return outcome;
}
