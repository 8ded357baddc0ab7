import { useApolloClient } from '@apollo/client/react';
import { useRef, useState } from 'react';
import { trackFirebaseConversionEvent } from '#/core/analytics/AnalyticsTracker';
import { AppScreenNames } from '#/core/analytics/screenNames';
import { captureError, ErrorRank } from '#/core/errors/ErrorReporter';
import AuthStorage from '#/core/store/AuthStorage';
import { withTimeLimit } from '#/core/timeLimit';
import { resetLockTimeout } from '#/features/auth/lock/useDeviceLock';
import { usePhoneNumberPicker } from '#/features/auth/login/usePhoneNumberPicker';
import { useAuthContext } from '#/features/auth/session/AuthContext';
import { MERCHANT_ACTIVATION_QUERY } from '#/graphql/activationDocuments';
import type { WebPageMessage } from '#/platform/webViews/WebPageView';
import { useNavigationContext } from '#/routes/NavigationContext';
import { navigateOncePossible } from '#/routes/navigationRef';
import RouteNames from '#/routes/RouteNames';
import { useAppNavigation } from '#/routes/useAppNavigation';
import { chooseExit, type PageNews } from './chooseExit';
import { readNewUser } from './newUser';
import { handlePageMessage } from './pageMessages';
import { useNewUser } from './useNewUser';

/** The page closes after this time, even if it isn't known yet whether the new user has a session. */
const LONGEST_TAKE_OVER_MS = 10_000;

type BridgeOptions = {
  isUserSigningUp: boolean;
  tellPage: (eventType: string, data: unknown) => void;
};

/** The app's end of the way by which it and the onboarding site speak to each other. */
export function useOnboardingBridge({ isUserSigningUp, tellPage }: BridgeOptions) {
  const client = useApolloClient();
  const { goBack, canGoBack } = useAppNavigation();
  const { setStack } = useNavigationContext();
  const { setUserAuthenticated } = useAuthContext();
  const { getPhoneNumberFromDevice } = usePhoneNumberPicker(AppScreenNames.EASY_SIGNUP);
  const takeOver = useNewUser();
  // A ref, because the page may send news and close before React draws again.
  const news = useRef<PageNews>({});
  const [hasNewHandle, setHasNewHandle] = useState(false);
  const takingOver = useRef<Promise<void>>(undefined);
  const [isClosing, setIsClosing] = useState(false);

  const acceptUser = async (data: unknown) => {
    try {
      const user = readNewUser(data);
      const newUser = { isConfirmed: false };
      news.current.newUser = newUser;
      newUser.isConfirmed = await takeOver(user);
    } catch (error) {
      captureError(error, {
        tags: { from: RouteNames.ONBOARDING_WEBVIEW, origin: 'handleUserSignup' },
      });
    }
  };

  const noteSubmission = (handleSlug: string | undefined) => {
    news.current.handleSlug = handleSlug;
    setHasNewHandle(Boolean(handleSlug));
  };

  /** Updates the merchant's record in the cache, from which Home and other screens read it. */
  const refreshRecord = async () => {
    const id = await AuthStorage.getItem('MERCHANT_ID');
    if (!id) return;
    client
      .query({ query: MERCHANT_ACTIVATION_QUERY, variables: { id }, fetchPolicy: 'network-only' })
      .catch(() => {});
  };

  const offerPhoneNumber = async () => {
    const phoneNumber = await getPhoneNumberFromDevice();
    tellPage('MOBILE_NUMBER_SELECTED', { phoneNumber });
  };

  const openApp = () => {
    setUserAuthenticated(true);
    setStack('app');
    // Opens Home without the web page in its history.
    navigateOncePossible(RouteNames.HOME);
  };

  const goOn = () => {
    const { handleSlug } = news.current;
    switch (chooseExit(news.current, isUserSigningUp)) {
      case 'paymentHandle':
        openApp();
        return navigateOncePossible(RouteNames.PAYMENT_HANDLE, { paymentHandleSlug: handleSlug });
      case 'home':
        return openApp();
      case 'login':
        setUserAuthenticated(false);
        return setStack('login');
      case 'back':
        return canGoBack() ? goBack() : navigateOncePossible(RouteNames.HOME);
    }
  };

  /** The page may close while the app still takes over who has signed up there. */
  const leave = async () => {
    setIsClosing(true);
    if (takingOver.current) {
      await withTimeLimit(takingOver.current, LONGEST_TAKE_OVER_MS).catch(() => {});
    }
    // Starts the lock's grace period first, or a new user would be asked for a fingerprint at once.
    // If that fails, the page can ask to be closed again.
    await resetLockTimeout().then(goOn, () => {});
    setIsClosing(false);
  };

  const handleMessage = (message: WebPageMessage) => {
    try {
      handlePageMessage(message, {
        leave,
        acceptUser(data) {
          takingOver.current = acceptUser(data);
        },
        noteSubmission,
        refreshRecord,
        trackMilestone: trackFirebaseConversionEvent,
        offerPhoneNumber,
      });
    } catch (error) {
      captureError(error, {
        rank: ErrorRank.P0,
        tags: { module: 'OnboardingWebview', origin: 'onMessage' },
      });
    }
  };

  return { handleMessage, leave, isClosing, hasNewHandle };
}
