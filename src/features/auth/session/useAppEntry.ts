import { useApolloClient } from '@apollo/client/react';
import AnalyticsTracker from '#/core/analytics/AnalyticsTracker';
import { createTracker } from '#/core/analytics/createTracker';
import { AppScreenNames } from '#/core/analytics/screenNames';
import { withTimeLimit } from '#/core/timeLimit';
import { MERCHANT_ANALYTICS_DATA_QUERY } from '#/graphql/sessionDocuments';
import { useNavigationContext } from '#/routes/NavigationContext';
import { waitForRoute } from '#/routes/navigationRef';
import RouteNames from '#/routes/RouteNames';
import { useSnackbar } from '#/shared/components/snackbar/useSnackbar';
import { useAuthContext } from './AuthContext';
import { InstallAttribution } from './InstallAttribution';

/** The app opens after this time without the merchant's traits, which only analytics needs. */
const LONGEST_TRAITS_WAIT_MS = 10_000;

const track = createTracker(AppScreenNames.AUTH);

type Entrant = {
  user: { id: string; email?: string | null };
  merchantId: string;
  /** Sent to analytics with the merchant's traits, whose e-mail address takes precedence. */
  signUpEmail?: string;
};

/** Opens the app for a user who has just signed in or up. */
export function useAppEntry(event: 'Dev-Login Merchant Data' | 'Dev-Signup Merchant Data') {
  const client = useApolloClient();
  const { setUserAuthenticated, setUserAuthenticating } = useAuthContext();
  const { setStack } = useNavigationContext();
  const { close: closeSnackbar } = useSnackbar();

  /** Reports the user to analytics, and tells whether the merchant's traits have loaded. */
  async function introduce({ user, merchantId, signUpEmail }: Entrant) {
    const traits = client.query({
      query: MERCHANT_ANALYTICS_DATA_QUERY,
      fetchPolicy: 'network-only',
    });
    const answer = await withTimeLimit(traits, LONGEST_TRAITS_WAIT_MS).catch(() => undefined);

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

  /** Resolves once the app's screens are there. */
  async function openApp() {
    // An error message from the login would cover the tabs.
    closeSnackbar();
    setUserAuthenticated(true);
    setUserAuthenticating(false);
    setStack('app');
    // Other stacks have some routes of the app as well, so this waits for Home.
    await waitForRoute(RouteNames.HOME);
  }

  return { introduce, openApp };
}
