/*
 * Opens and closes the set-up sheet and, when its button is clicked, picks the next screen from
 * the user's record. Accounts signed up by e-mail go on to prove a phone, or their e-mail if they
 * have no phone; the others need a password first. Where a phone is on record, its code is sent
 * before the screen changes. Each way out goes through `leaveFor`, which does nothing once the
 * sheet has been closed.
 */
import { useApolloClient, useLazyQuery } from '@apollo/client/react';
import { useRef, useState } from 'react';
import AnalyticsTracker from '#/core/analytics/AnalyticsTracker';
import { AppBottomSheetNames } from '#/core/analytics/screenNames';
import { type TwoFactorUser, useAuthContext } from '#/features/auth/session/AuthContext';
import { USER_SEND_OTP_MUTATION } from '#/features/auth/signInDocuments';
import { SEND_TWO_FACTOR_OTP } from '#/features/auth/twoFactorSetup/documents';
import { useTranslation } from '#/i18n/i18n';
import { whenIdle } from '#/platform/whenIdle';
import type { ParamsOf } from '#/routes/navigationRef';
import RouteNames from '#/routes/RouteNames';
import type { RouteParams } from '#/routes/RouteParams';
import { useAppNavigation } from '#/routes/useAppNavigation';
import { useFailureSnackbar } from '#/shared/components/snackbar/useFailureSnackbar';
import { sendRequest } from '#/shared/requests/sendRequest';
import { useWork } from '#/shared/requests/useWork';
import { IS_TWO_FACTOR_PASSWORD_ENABLED } from './documents';
import { findStepUpRoute } from './findStepUpRoute';
import type { useTwoFactorUser } from './useTwoFactorUser';

/** Leads from the set-up sheet to whichever factor the user can prove. */
export function useTwoFactorSetupSheet({
  reloadUser,
  isLoadingUser,
}: ReturnType<typeof useTwoFactorUser>) {
  const { userData } = useAuthContext();
  const { navigate } = useAppNavigation();
  const client = useApolloClient();
  const { t } = useTranslation();
  const showFailure = useFailureSnackbar();
  const [visible, setVisible] = useState(false);
  // A ref, because answers reach the render that asked, which doesn't know whether the sheet was
  // closed.
  const isWanted = useRef(false);
  // Asks the server each time, since a cached answer wouldn't show a password created in the
  // meantime.
  const [findPassword, { loading: isFindingPassword }] = useLazyQuery(
    IS_TWO_FACTOR_PASSWORD_ENABLED,
    { fetchPolicy: 'network-only' },
  );
  // The phone isn't part of the request. It is passed to `start` so that `onSuccess` gets it back
  // for the next screen.
  const sendingToVerified = useWork(
    (_phone: string) => sendRequest(client, USER_SEND_OTP_MUTATION, {}),
    {
      subject: null,
      onSuccess: (_, phone) =>
        leaveFor(RouteNames.TWO_FACTOR_SETUP_OTP, { phone, verificationType: 'VERIFIED_MOBILE' }),
      onFailure: ({ message }) => showFailure(message),
    },
  );
  // Unlike the code for a verified phone, this one comes with a token, which the next screen
  // needs. An answer without a `token` field isn't picked as a success.
  const sendingToUnverified = useWork(
    (_phone: string) =>
      sendRequest(
        client,
        SEND_TWO_FACTOR_OTP,
        { action: 'VERIFY_CONTACT', medium: 'SMS' },
        { pick: (answer) => ('token' in answer ? answer : undefined) },
      ),
    {
      subject: null,
      onSuccess: ({ token }, phone) =>
        leaveFor(RouteNames.TWO_FACTOR_SETUP_OTP, {
          phone,
          token: token ?? '',
          verificationType: 'UNVERIFIED_MOBILE',
        }),
      // With an answer the sheet closes before the message shows. Without one it stays open, so
      // that the button can be tried again.
      onFailure({ answer, message }) {
        if (answer) close();
        showFailure(message);
      },
    },
  );

  // Sets the ref and the state together: late answers read the ref, the render reads the state.
  // Setting just one would let them disagree.
  const show = (isOpen: boolean) => {
    isWanted.current = isOpen;
    setVisible(isOpen);
  };
  const close = () => show(false);

  /** While the sheet is up it holds the focus, which the next screen's field wants. */
  function leaveFor<Route extends keyof RouteParams>(route: Route, ...params: ParamsOf<Route>) {
    // The user closed the sheet while a request ran, so its answer must not take them anywhere.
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
    // A failed reload gives undefined and none of the branches below runs. The sheet stays open,
    // and `useTwoFactorUser` tells the failure.
    const user = userData ?? (await reloadUser());
    // Possible although the sheet is for users without a second factor: it also opens when their
    // record couldn't be loaded.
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
    // Covers a failed request, an empty answer and the error type, which lacks
    // `isPasswordEnabled`.
    if (!password || !('isPasswordEnabled' in password)) {
      close();
      showFailure(t('snackbars.generalNegativeText'));
    } else if (!password.isPasswordEnabled) {
      leaveFor(RouteNames.TWO_FACTOR_SETUP_PASSWORD);
    } else if (phone?.number) {
      sendingToVerified.start(phone.number);
    } else {
      // A password exists but there is no phone to send a code to, so nothing can be set up from
      // here.
      showFailure(t('snackbars.generalNegativeText'));
    }
  }

  // No number leads to the e-mail step, a verified number gets a plain code, and an unverified one
  // gets a code that also verifies it.
  function setUpPhone({ phone, isContactNumberVerified }: TwoFactorUser) {
    if (!phone?.number) {
      leaveFor(RouteNames.TWO_FACTOR_SETUP_EMAIL_OTP);
    } else if (isContactNumberVerified) {
      sendingToVerified.start(phone.number);
    } else {
      sendingToUnverified.start(phone.number);
    }
  }

  return {
    open: () => show(true),
    twoFactorSetupBottomsheetProps: {
      visible,
      footerLoading:
        isLoadingUser ||
        isFindingPassword ||
        sendingToVerified.isUnderWay ||
        sendingToUnverified.isUnderWay,
      onCTAButtonClick: handleCTAButtonClick,
      onClose: close,
    },
  };
}
