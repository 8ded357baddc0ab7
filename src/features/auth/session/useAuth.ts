import { useApolloClient } from '@apollo/client/react';
import { createTracker } from '#/core/analytics/createTracker';
import { AppScreenNames } from '#/core/analytics/screenNames';
import type { Country } from '#/core/country/countries';
import { getSessionSignal } from '#/core/graphql/currentSession';
import AuthStorage from '#/core/store/AuthStorage';
import { resetLockTimeout } from '#/features/auth/lock/useDeviceLock';
import { useForgetStepUp } from '#/features/auth/stepUp/useForgetStepUp';
import { useTranslation } from '#/i18n/i18n';
import { useNavigationContext } from '#/routes/NavigationContext';
import { navigate, navigateOncePossible } from '#/routes/navigationRef';
import RouteNames from '#/routes/RouteNames';
import { useSnackbar } from '#/shared/components/snackbar/useSnackbar';
import type { SignedInAnswer } from './authAnswer';
import { forgetOtherUser } from './forgetOtherUser';
import { identifyUser } from './identifyUser';
import { isSessionLost } from './storedSession';
import { storeIdentity } from './storeIdentity';
import { useAppEntry } from './useAppEntry';
import { useDeviceAnalytics } from './useDeviceAnalytics';
import { useLogout } from './useLogout';
import type { GoOn } from './useSignIn';

export type LoginDetails = {
  /** The address or number that the user typed, since some answers don't contain it. */
  email?: string;
  phone?: string;
  /** "twoFactor" when the user has just given the second factor. */
  source?: 'twoFactor';
  isFromGoogleSignUp?: boolean;
  countrySelected?: Country;
};

const track = createTracker(AppScreenNames.AUTH);

/** The one way into a session for whoever has an account, whichever screen it starts from. */
export function useAuth() {
  const { t } = useTranslation();
  const client = useApolloClient();
  const { sendDeviceId } = useDeviceAnalytics({ screen: AppScreenNames.AUTH });
  const forgetStepUp = useForgetStepUp();
  const { show } = useSnackbar();
  const logout = useLogout();
  const { stack, setStack } = useNavigationContext();
  const { introduce, openApp } = useAppEntry('Dev-Login Merchant Data');

  function openSecondFactor({ source, user }: SignedInAnswer, { email, phone }: LoginDetails) {
    // The screens for the second factor belong to the login.
    if (stack === 'signup') setStack('login');
    if (source === 'PHONE') {
      navigateOncePossible(RouteNames.LOGIN_TWO_FACTOR_PHONE, { email: email || user.email });
    } else {
      const number = phone || user.phone?.number;
      navigateOncePossible(RouteNames.LOGIN_TWO_FACTOR_EMAIL, { phone: number });
    }
  }

  /** Keeps on the device who has signed in. */
  async function login(answer: SignedInAnswer, details: LoginDetails): Promise<GoOn | undefined> {
    try {
      return await acceptUser(answer, details);
    } catch {
      track('Dev-Login Credentials', 'Storage Failed');
      logout();
      const title = t('useAuth.loginFailureErrorText');
      // The message outlives the lock screen, as the sign-out opens the login.
      show({ variant: 'negative', title, outlivesScreen: true });
      return undefined;
    }
  }

  async function acceptUser(answer: SignedInAnswer, details: LoginDetails) {
    const { email, phone, source } = details;
    const { user } = answer;

    track('Dev-Login Auth Flow', 'Reached', { origin: source ?? '' });
    if (email) await AuthStorage.setItem('USER_EMAIL', email);
    if (phone) await AuthStorage.setItem('USER_PHONE_NUMBER', phone);
    if (answer.source) await AuthStorage.setItem('USER_LOGIN_SOURCE', answer.source);

    const hasSecondFactor = user.isTwoFactorEnabled || user.isTwoFactorEnforced;
    if (hasSecondFactor && source !== 'twoFactor') return () => openSecondFactor(answer, details);
    return startSession(answer, details);
  }

  async function startSession(answer: SignedInAnswer, details: LoginDetails) {
    const { email, phone, source, countrySelected, isFromGoogleSignUp } = details;
    const { user } = answer;
    const session = getSessionSignal();

    if (countrySelected) await AuthStorage.setItem('COUNTRY_CODE_SELECTED', countrySelected.code);
    const merchantId = user.merchants[0]?.id;
    if (!merchantId) {
      track('Dev-Login Credentials', 'Not Stored');
      throw new Error('The user has no merchant');
    }

    if (await isSessionLost()) {
      logout({ isBestEffort: true });
      show({ variant: 'negative', title: t('useAuth.checkDate'), outlivesScreen: true });
      return undefined;
    }

    forgetStepUp();
    await forgetOtherUser(client, user);
    // The user has signed out meanwhile, so nothing may be stored any more.
    if (session.aborted) return undefined;
    await storeIdentity(user, merchantId);
    track('Dev-Login Credentials', 'Stored', { origin: source ?? '' });
    identifyUser({ answer, merchantId, email, phone });
    // Starts the grace period before the app opens, or the device lock would ask for a fingerprint
    // at once.
    await resetLockTimeout();
    sendDeviceId();
    const isKnown = await introduce({ user, merchantId, needsTraits: isFromGoogleSignUp });

    return async () => {
      await openApp();
      if (isKnown && isFromGoogleSignUp) {
        navigate(RouteNames.ACTIVATION_TABS, { tab: 'businessOverview' });
      }
    };
  }

  return { login };
}
