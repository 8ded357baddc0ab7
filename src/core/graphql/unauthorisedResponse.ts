import type { ApolloClient } from '@apollo/client';
import { AnalyticsSdk } from '#/core/analytics/AnalyticsSdk';
import AnalyticsTracker, { resetAnalyticsIdentity } from '#/core/analytics/AnalyticsTracker';
import { captureError, ErrorRank } from '#/core/errors/ErrorReporter';
import { clearShortcuts } from '#/core/shortcuts/shortcuts';
import AuthStorage from '#/core/store/AuthStorage';
import { isSignedInWithGoogle, signOutOfGoogle } from '#/platform/googleSignIn';
import { restartApp } from '#/platform/restart';

/** A step that fails is reported, and the rest still run: nobody is left half signed out. */
async function attempt(step: () => unknown) {
  try {
    await step();
  } catch (error) {
    captureError(error, {
      rank: ErrorRank.P1,
      tags: { module: 'errorLink', origin: 'handleUnauthorisedResponse' },
    });
  }
}

async function signOut(client: ApolloClient) {
  attempt(resetAnalyticsIdentity);
  await attempt(AuthStorage.resetCredentialsOnLogout);
  await attempt(() => client.stop());
  attempt(() => client.clearStore());
  await attempt(() => isSignedInWithGoogle() && signOutOfGoogle());
  await attempt(clearShortcuts);
}

const LONGEST_WAIT_MS = 2000;

/** Events must leave before the restart, but a silent collector must not hold it up. */
function sendWaitingEvents() {
  const timeIsUp = new Promise((resolve) => setTimeout(resolve, LONGEST_WAIT_MS));
  return Promise.race([AnalyticsSdk.segmentClient.flush(), timeIsUp]);
}

type Refusal = { operationName?: string; message?: string; extensions: unknown };

/** The server no longer knows the session. Whoever was signed in starts again at the login. */
export async function handleUnauthorisedResponse(client: ApolloClient, refusal: Refusal) {
  const { operationName, message, extensions } = refusal;
  const userId = await AuthStorage.getItem('USER_ID').catch(() => undefined);
  if (userId) await signOut(client);

  await AnalyticsTracker.track({
    objectName: 'Unauthorised Response',
    actionName: 'Received',
    screen: 'Any',
    properties: { userId, operationName, message },
  });
  captureError('Unauthorized', {
    rank: ErrorRank.P1,
    tags: { module: 'errorLink', operationName },
    extra: { extensions: JSON.stringify(extensions), message },
  });

  if (!userId) return;
  await sendWaitingEvents();
  await attempt(restartApp);
}
