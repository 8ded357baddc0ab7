import { useApolloClient } from '@apollo/client/react';
import AnalyticsTracker, {
  FirebaseConversionEvents,
  setAnalyticsUserContext,
  trackFirebaseConversionEvent,
} from '#/core/analytics/AnalyticsTracker';
import { AppScreenNames } from '#/core/analytics/screenNames';
import { useCountry } from '#/core/country/CountryProvider';
import { India } from '#/core/country/countries';
import { beginSignIn } from '#/core/graphql/currentSession';
import { resetLockTimeout } from '#/features/auth/lock/useDeviceLock';
import { forgetOtherUser } from '#/features/auth/session/forgetOtherUser';
import { isSessionValid, loadUser, storeOrganisation } from '#/features/auth/session/storedSession';
import { useDeviceAnalytics } from '#/features/auth/session/useDeviceAnalytics';
import { MERCHANT_ANALYTICS_DATA_QUERY } from '#/graphql/sessionDocuments';
import { type NewUser, storeNewUser } from './newUser';

/**
 * Hands the session of whoever has signed up on the web page to the app. The answer tells
 * whether the server has confirmed them.
 */
export function useNewUser() {
  const client = useApolloClient();
  const { activeCountry, changeActiveCountry } = useCountry();
  const { sendDeviceId } = useDeviceAnalytics({ screen: AppScreenNames.EASY_SIGNUP });

  async function identifyWithTraits({ userId, merchantId }: NewUser) {
    const { data } = await client.query({ query: MERCHANT_ANALYTICS_DATA_QUERY });
    const properties = { merchantId, ...data?.merchantAnalytics.data };
    AnalyticsTracker.identify({ id: userId, properties });
  }

  return async function takeOver(user: NewUser) {
    const { userId, merchantId, phone, userRole = '' } = user;
    const session = beginSignIn();
    // Whatever country was chosen for the login, the page signs people up in India.
    if (activeCountry !== India.code) {
      await storeOrganisation(() => !session.aborted);
      if (!session.aborted) changeActiveCountry(India.code);
    }
    // Asks the server for the CSRF token, which the web page has not handed over.
    if (!(await isSessionValid())) throw new Error('The server knows of no new user.');
    // Another user has signed in meanwhile.
    if (session.aborted) return false;

    await forgetOtherUser(client, { id: userId, roles: [] });
    await storeNewUser(user);
    AnalyticsTracker.identify({ id: userId, properties: { merchantId, phone } });
    trackFirebaseConversionEvent({ event: FirebaseConversionEvents.MERCHANT_SIGNUP });
    sendDeviceId();
    // Only analytics needs the merchant's traits.
    identifyWithTraits(user).catch(() => {});
    const loginSource = AppScreenNames.EASY_SIGNUP;
    setAnalyticsUserContext({ userId, merchantId, userRole, loginSource });
    await resetLockTimeout();
    return loadUser(user).then(
      () => true,
      () => false,
    );
  };
}
