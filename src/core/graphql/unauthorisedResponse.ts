import type { ApolloClient } from '@apollo/client';
import { AnalyticsSdk } from '#/core/analytics/AnalyticsSdk';
import AnalyticsTracker, { resetAnalyticsIdentity } from '#/core/analytics/AnalyticsTracker';
import { captureError, ErrorRank } from '#/core/errors/ErrorReporter';
import { clearShortcuts } from '#/core/shortcuts/shortcuts';
import AuthStorage from '#/core/store/AuthStorage';
import { withTimeLimit } from '#/core/timeLimit';
import { USER_AUTHENTICATION_QUERY } from '#/graphql/sessionDocuments';
import { restartApp } from '#/platform/lifecycle/restart';
import { isSignedInWithGoogle, signOutOfGoogle } from '#/platform/otherApps/googleSignIn';
import { getSessionSignal } from './currentSession';
import { isSessionRefused } from './refusedSession';

const LONGEST_STEP_MS = 5000;
const LONGEST_FAREWELL_MS = 2000;

/** A step that fails or never ends is reported, and the rest still run: nobody is left half signed out. */
async function attempt(step: () => unknown) {
  try {
    await withTimeLimit(Promise.resolve(step()), LONGEST_STEP_MS);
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

type Refusal = { operationName?: string; message?: string; extensions: unknown };

async function tellAbout({ operationName, message, extensions }: Refusal, userId?: string) {
  captureError('Unauthorized', {
    rank: ErrorRank.P1,
    tags: { module: 'errorLink', operationName },
    extra: { extensions: JSON.stringify(extensions), message },
  });
  await AnalyticsTracker.track({
    objectName: 'Unauthorised Response',
    actionName: 'Received',
    screen: 'Any',
    properties: { userId, operationName, message },
  });
  await AnalyticsSdk.segmentClient.flush();
}

/**
 * Handles the answer that the session is no longer valid: a signed-in user is signed out, and the
 * app restarts at the login.
 */
export async function handleUnauthorisedResponse(client: ApolloClient, refusal: Refusal) {
  const userId = await AuthStorage.getItem('USER_ID').catch(() => undefined);
  if (userId) await signOut(client);
  const isTold = tellAbout(refusal, userId);
  if (!userId) return;
  // The event has to be sent before the restart, but a slow analytics service must not delay that
  // for long.
  await withTimeLimit(isTold, LONGEST_FAREWELL_MS).catch(() => {});
  await attempt(restartApp);
}

let check: Promise<boolean> | undefined;

async function askWhetherSignedOut(client: ApolloClient) {
  try {
    const { data } = await client.query({
      query: USER_AUTHENTICATION_QUERY,
      fetchPolicy: 'network-only',
      context: { asksAlone: true, isVerification: true },
    });
    return data?.userAuthentication.isAuthenticated === false;
  } catch (error) {
    return isSessionRefused(error);
  }
}

/**
 * Handles an answer that may mean the same, or only that this one thing isn't allowed: the server is
 * asked about the session itself, once for all the answers that come at a time.
 */
export async function verifyRefusal(client: ApolloClient, refusal: Refusal) {
  const session = getSessionSignal();
  if (!(await AuthStorage.getItem('USER_ID').catch(() => undefined))) return;
  const isFirst = !check;
  check ??= askWhetherSignedOut(client).finally(() => {
    check = undefined;
  });
  const isSignedOut = await check;
  if (isSignedOut && isFirst && !session.aborted) await handleUnauthorisedResponse(client, refusal);
}
