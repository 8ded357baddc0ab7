import type { ApolloClient } from '@apollo/client';
import { resetAnalyticsIdentity } from '#/core/analytics/AnalyticsTracker';
import { captureError, ErrorRank } from '#/core/errors/ErrorReporter';
import { clearShortcuts } from '#/core/shortcuts/shortcuts';
import AuthStorage from '#/core/store/AuthStorage';
import { withTimeLimit } from '#/core/timeLimit';
import { buildConfig } from '#/platform/buildConfig';
import { isSignedInWithGoogle, signOutOfGoogle } from '#/platform/otherApps/googleSignIn';
import { setUserContext } from '#/platform/reports/errorReports';
import { ORGANISATION_INFORMATION_QUERY } from './documents';

const LONGEST_STEP_MS = 5000;

/**
 * Removes what the app knows of a signed-out user. A step that fails or never ends is
 * reported and the rest run all the same: half a sign-out would lock the user in, or
 * show their data to the next one. Whoever signs in meanwhile ends it.
 */
export async function clearSession(
  client: ApolloClient,
  session: AbortSignal,
  showSignedOut: () => void,
) {
  const steps = [
    () => AuthStorage.resetCredentialsOnLogout(),
    () => AuthStorage.setItem('FIRST_TIME_APP_LAUNCH', 'false'),
    () => client.stop(),
    () => client.clearStore(),
    () =>
      client.query({
        query: ORGANISATION_INFORMATION_QUERY,
        variables: { domainName: buildConfig.DASHBOARD_DOMAIN },
      }),
    () => resetAnalyticsIdentity(),
    showSignedOut,
    () => setUserContext({ userId: undefined, tags: { email: null, merchantId: null } }),
    () => (isSignedInWithGoogle() ? signOutOfGoogle() : undefined),
    () => clearShortcuts(),
  ];

  for (const step of steps) {
    if (session.aborted) return;
    try {
      await withTimeLimit(Promise.resolve(step()), LONGEST_STEP_MS);
    } catch (error) {
      captureError(error, {
        rank: ErrorRank.P0,
        tags: { module: 'Logout', origin: 'onLogout' },
      });
    }
  }
}
