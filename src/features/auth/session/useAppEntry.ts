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

/** Only analytics misses what comes later. */
const LONGEST_TRAITS_WAIT_MS = 10_000;

const track = createTracker(AppScreenNames.AUTH);

type Entrant = {
  user: { id: string; email?: string | null };
  merchantId: string;
  /** Goes out with the merchant's traits, which may correct it. */
  signUpEmail?: string;
};

/** The way into the app for whoever the device has just stored. */
export function useAppEntry(event: 'Dev-Login Merchant Data' | 'Dev-Signup Merchant Data') {
  const client = useApolloClient();
  const { setUserAuthenticated, setUserAuthenticating } = useAuthContext();
  const { setStack } = useNavigationContext();
  const { close: closeSnackbar } = useSnackbar();

  /** Makes them known to analytics, and tells whether the server knew the merchant's traits. */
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

  /** Ends once the app's screens stand. */
  async function openApp() {
    // What went wrong on the way in is over, and would cover the tabs.
    closeSnackbar();
    setUserAuthenticated(true);
    setUserAuthenticating(false);
    setStack('app');
    // The stack that it replaces may have some of its routes, too.
    await waitForRoute(RouteNames.HOME);
  }

  return { introduce, openApp };
}
