import type { ApolloClient } from '@apollo/client';
import { CombinedGraphQLErrors } from '@apollo/client/errors';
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
import { isSessionRefused, isUnauthorised } from './refusedSession';

const LONGEST_STEP_MS = 5000;
const LONGEST_FAREWELL_MS = 2000;
const LONGEST_CHECK_MS = 10_000;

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

async function askWhetherSignedOut(client: ApolloClient) {
  const answer = client.query({
    query: USER_AUTHENTICATION_QUERY,
    fetchPolicy: 'network-only',
    context: { asksAlone: true, isVerification: true },
  });
  try {
    const { data } = await withTimeLimit(answer, LONGEST_CHECK_MS);
    return data?.userAuthentication.isAuthenticated === false;
  } catch (error) {
    return isSessionRefused(error);
  }
}

async function verify(client: ApolloClient, refusal: Refusal) {
  const session = getSessionSignal();
  if (!(await AuthStorage.getItem('USER_ID').catch(() => undefined))) return false;
  const isSignedOut = (await askWhetherSignedOut(client)) && !session.aborted;
  if (isSignedOut) handleUnauthorisedResponse(client, refusal);
  return isSignedOut;
}

let check: Promise<boolean> | undefined;

/**
 * Handles an answer that may mean the same, or only that this one thing isn't allowed: the server is
 * asked about the session itself, once for all the answers that come at a time.
 */
export function verifyRefusal(client: ApolloClient, refusal: Refusal) {
  check ??= verify(client, refusal).finally(() => {
    check = undefined;
  });
}

/**
 * Whether a request has failed since the server no longer knows the session. If its answer was
 * unclear, the server is being asked by then.
 */
export async function isSessionOver(error: unknown) {
  if (CombinedGraphQLErrors.is(error) && error.errors.some(isUnauthorised)) return true;
  return isSessionRefused(error) && Boolean(await check);
}
