import { useLazyQuery, useMutation } from '@apollo/client/react';
import { useRef, useState } from 'react';
import AnalyticsTracker from '#/core/analytics/AnalyticsTracker';
import { AppBottomSheetNames } from '#/core/analytics/screenNames';
import { type TwoFactorUser, useAuthContext } from '#/features/auth/session/AuthContext';
import { USER_SEND_OTP_MUTATION } from '#/features/auth/signInDocuments';
import { SEND_TWO_FACTOR_OTP } from '#/features/auth/twoFactorSetup/documents';
import { whenIdle } from '#/platform/whenIdle';
import type { ParamsOf } from '#/routes/navigationRef';
import RouteNames from '#/routes/RouteNames';
import type { RouteParams } from '#/routes/RouteParams';
import { useAppNavigation } from '#/routes/useAppNavigation';
import { IS_TWO_FACTOR_PASSWORD_ENABLED } from './documents';
import { findStepUpRoute } from './findStepUpRoute';
import { useRefusalSnackbar } from './useRefusalSnackbar';
import type { useTwoFactorUser } from './useTwoFactorUser';

/** Leads from the set-up sheet to whichever factor the user can prove. */
export function useTwoFactorSetupSheet({
  reloadUser,
  isLoadingUser,
}: ReturnType<typeof useTwoFactorUser>) {
  const { userData } = useAuthContext();
  const { navigate } = useAppNavigation();
  const showRefusal = useRefusalSnackbar();
  const [visible, setVisible] = useState(false);
  // An answer reaches the drawing that asked, which doesn't know that the sheet was closed since.
  const isWanted = useRef(false);
  const [findPassword, { loading: isFindingPassword }] = useLazyQuery(
    IS_TWO_FACTOR_PASSWORD_ENABLED,
    { fetchPolicy: 'network-only' },
  );
  const [sendOtp, { loading: isSendingOtp }] = useMutation(USER_SEND_OTP_MUTATION);
  const [verifyPhone, { loading: isVerifyingPhone }] = useMutation(SEND_TWO_FACTOR_OTP);

  const show = (isOpen: boolean) => {
    isWanted.current = isOpen;
    setVisible(isOpen);
  };
  const close = () => show(false);

  /** While the sheet is up it holds the focus, which the next screen's field wants. */
  function leaveFor<Route extends keyof RouteParams>(route: Route, ...params: ParamsOf<Route>) {
    if (!isWanted.current) return;
    close();
    whenIdle(() => navigate(route, ...params));
  }

  async function handleCTAButtonClick() {
    AnalyticsTracker.track({
      objectName: 'Enable 2FA',
      actionName: 'Clicked',
      screen: AppBottomSheetNames.TWO_FACTOR_SETUP_BOTTOMSHEET,
    });
    const user = userData ?? (await reloadUser());
    if (user?.isTwoFactorEnabled) {
      leaveFor(await findStepUpRoute());
    } else if (user?.isSignUpViaEmail) {
      setUpPhone(user);
    } else if (user) {
      setUpPassword(user);
    }
  }

  async function setUpPassword({ phone }: TwoFactorUser) {
    const answer = await findPassword().catch(() => undefined);
    const password = answer?.data?.twoFactorPasswordEnabled;
    if (!password || !('isPasswordEnabled' in password)) {
      close();
      showRefusal();
    } else if (!password.isPasswordEnabled) {
      leaveFor(RouteNames.TWO_FACTOR_SETUP_PASSWORD);
    } else if (phone?.number) {
      sendCodeToVerified(phone.number);
    } else {
      showRefusal();
    }
  }

  function setUpPhone({ phone, isContactNumberVerified }: TwoFactorUser) {
    if (!phone?.number) {
      leaveFor(RouteNames.TWO_FACTOR_SETUP_EMAIL_OTP);
    } else if (isContactNumberVerified) {
      sendCodeToVerified(phone.number);
    } else {
      sendCodeToUnverified(phone.number);
    }
  }

  function sendCodeToVerified(phone: string) {
    sendOtp({
      onCompleted: ({ userOtp: { success, message } }) => {
        if (!success) return showRefusal(message);
        leaveFor(RouteNames.TWO_FACTOR_SETUP_OTP, { phone, verificationType: 'VERIFIED_MOBILE' });
      },
      onError: ({ message }) => showRefusal(message),
    });
  }

  function sendCodeToUnverified(phone: string) {
    verifyPhone({
      variables: { action: 'VERIFY_CONTACT', medium: 'SMS' },
      onCompleted: ({ twoFactorOtp: answer }) => {
        if (!('token' in answer)) {
          close();
          showRefusal(answer.message);
          return;
        }
        leaveFor(RouteNames.TWO_FACTOR_SETUP_OTP, {
          phone,
          token: answer.token ?? '',
          verificationType: 'UNVERIFIED_MOBILE',
        });
      },
      onError: ({ message }) => showRefusal(message),
    });
  }

  return {
    open: () => show(true),
    twoFactorSetupBottomsheetProps: {
      visible,
      footerLoading: isLoadingUser || isFindingPassword || isSendingOtp || isVerifyingPhone,
      onCTAButtonClick: handleCTAButtonClick,
      onClose: close,
    },
  };
}
