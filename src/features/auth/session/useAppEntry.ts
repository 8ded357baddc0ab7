import { useApolloClient } from '@apollo/client/react';
import { useRef } from 'react';
import AnalyticsTracker from '#/core/analytics/AnalyticsTracker';
import { createTracker } from '#/core/analytics/createTracker';
import { AppScreenNames } from '#/core/analytics/screenNames';
import { getSessionSignal } from '#/core/graphql/currentSession';
import { getAsker, isHere } from '#/core/store/asker';
import { withTimeLimit } from '#/core/timeLimit';
import { MERCHANT_ANALYTICS_DATA_QUERY } from '#/graphql/sessionDocuments';
import { useNavigationContext } from '#/routes/NavigationContext';
import { waitForRoute } from '#/routes/navigationRef';
import RouteNames from '#/routes/RouteNames';
import { useSnackbar } from '#/shared/components/snackbar/useSnackbar';
import { useAuthContext } from './AuthContext';
import { InstallAttribution } from './InstallAttribution';

/** The app opens after this time, whatever is still on its way. */
const LONGEST_WAIT_MS = 1000;
/** A merchant's traits that haven't come by then count as failed. */
const LONGEST_TRAITS_WAIT_MS = 10_000;

const isDoneInTime = (work: Promise<boolean>, longestWaitMs = LONGEST_WAIT_MS) =>
  withTimeLimit(work, longestWaitMs).catch(() => false);

const track = createTracker(AppScreenNames.AUTH);

type Entrant = {
  user: { id: string; email?: string | null };
  merchantId: string;
  /** Sent to analytics with the merchant's traits, whose e-mail address takes precedence. */
  signUpEmail?: string;
  /** Whether the way on depends on the traits, which only analytics needs otherwise. */
  needsTraits?: boolean;
};

/** Opens the app for a user who has just signed in or up. */
export function useAppEntry(event: 'Dev-Login Merchant Data' | 'Dev-Signup Merchant Data') {
  const client = useApolloClient();
  const { setUserAuthenticated, setUserAuthenticating, loadHome } = useAuthContext();
  const { setStack } = useNavigationContext();
  const { close: closeSnackbar } = useSnackbar();
  const isHomeLoaded = useRef(false);

  /** Reports the user to analytics, and tells whether the merchant's traits have loaded. */
  async function reportTraits({ user, merchantId, signUpEmail }: Entrant) {
    const asker = getAsker();
    const session = getSessionSignal();
    const traits = client.query({
      query: MERCHANT_ANALYTICS_DATA_QUERY,
      fetchPolicy: 'network-only',
    });
    const answer = await withTimeLimit(traits, LONGEST_TRAITS_WAIT_MS).catch(() => undefined);
    // The app may have been open for a while, and the user have signed out or gone to another shop.
    if (session.aborted || !isHere(asker)) return false;

    track(event, answer ? 'Fetched' : 'Failed');
    AnalyticsTracker.identify({
      id: user.id,
      properties: {
        ...(signUpEmail && { email: signUpEmail }),
        merchantId,
        ...answer?.data?.merchantAnalytics.data,
      },
    });
    if (answer) InstallAttribution.setUserDetails({ email: user.email });
    return Boolean(answer);
  }

  /** Gets Home and analytics ready, and tells whether the merchant's traits have come in time. */
  async function introduce(entrant: Entrant) {
    const [isLoaded, isKnown] = await Promise.all([
      isDoneInTime(loadHome().then(() => true)),
      isDoneInTime(reportTraits(entrant), entrant.needsTraits ? LONGEST_TRAITS_WAIT_MS : undefined),
    ]);
    isHomeLoaded.current = isLoaded;
    return isKnown;
  }

  /** Resolves once the app's screens are there. */
  async function openApp() {
    // An error message from the login would cover the tabs.
    closeSnackbar();
    // Home's answers were loaded a moment ago, so its first drawing takes them from the cache.
    client.prioritizeCacheValues = isHomeLoaded.current;
    setUserAuthenticated(true);
    setUserAuthenticating(false);
    setStack('app');
    // Other stacks have some routes of the app as well, so this waits for Home.
    await waitForRoute(RouteNames.HOME);
  }

  return { introduce, openApp };
}
