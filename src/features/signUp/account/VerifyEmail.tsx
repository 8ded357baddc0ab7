/*
 * Takes the code that was sent to the user's e-mail address and sends it off with the token that
 * AuthStorage keeps under VERIFY_EMAIL_TOKEN. That token is read afresh for each submit and each
 * resend, and a successful resend overwrites it, so storage rather than component state links the
 * steps. An accepted answer goes to takeIn, which stores the account, introduces it and returns
 * the function that opens the app. A refusal goes to handleVerifyEmailFailure, which either marks
 * the code as refused or sends the user to the login.
 */
import { createTracker } from '#/core/analytics/createTracker';
import { AppScreenNames } from '#/core/analytics/screenNames';
import { constructTranslatedSentence } from '#/core/formats/text';
import AuthStorage from '#/core/store/AuthStorage';
import { ChangeableText } from '#/features/auth/components/ChangeableText';
import { CodePage } from '#/features/auth/components/CodePage';
import { useLogout } from '#/features/auth/session/useLogout';
import { useSignIn } from '#/features/auth/session/useSignIn';
import { RESEND_EMAIL_OTP_MUTATION } from '#/features/auth/signInDocuments';
import { EMAIL_VERIFY_MUTATION } from '#/features/signUp/documents';
import { isValidEmailOtp } from '#/features/signUp/isValidOtp';
import type { ResultOf } from '#/graphql/graphql';
import { useTranslation } from '#/i18n/i18n';
import { View } from '#/quarl/old/View';
import { useNavigationContext } from '#/routes/NavigationContext';
import { navigate, popToTop } from '#/routes/navigationRef';
import RouteNames from '#/routes/RouteNames';
import { useAppRoute } from '#/routes/useAppNavigation';
import { ResendPrompt } from '#/shared/codes/ResendPrompt';
import { useSentCode } from '#/shared/codes/useSentCode';
import { useFailureSnackbar } from '#/shared/components/snackbar/useFailureSnackbar';
import { useSnackbar } from '#/shared/components/snackbar/useSnackbar';
import type { Failure, SuccessOf } from '#/shared/requests/sendRequest';
import { useRequest } from '#/shared/requests/useRequest';
import { testId } from '#/shared/theme/testIds';
import { getFailureText } from './getFailureText';
import { useNewAccount } from './useNewAccount';

const screen = AppScreenNames.VERIFY_EMAIL;
const track = createTracker(screen);
const trackAuth = createTracker(AppScreenNames.AUTH);

type Verification = ResultOf<typeof EMAIL_VERIFY_MUTATION>;

/** Ends the sign-up by e-mail once the address is proved, and asks about the business. */
export function VerifyEmail() {
  const { t } = useTranslation();
  const { email } = useAppRoute<'VerifyEmail'>().params;
  const { setStack } = useNavigationContext();
  const { show } = useSnackbar();
  const showFailure = useFailureSnackbar();
  const logout = useLogout();
  const { storeAccount, introduce, openApp } = useNewAccount(screen);
  // The token lives in AuthStorage on this page, so the hook is given none and handleSent is
  // called without one. VerifyPhoneNumber keeps its token in the hook instead.
  const code = useSentCode('');
  const { signIn, isSigningIn } = useSignIn(EMAIL_VERIFY_MUTATION, {
    accept: takeIn,
    onFailure: handleVerifyEmailFailure,
  });
  const resending = useRequest(RESEND_EMAIL_OTP_MUTATION, {
    subject: null,
    async onSuccess({ token, message }) {
      // The write is awaited first, so the code is reported as sent only once the token for the
      // next submit is stored.
      await AuthStorage.setItem('VERIFY_EMAIL_TOKEN', token ?? '');
      code.handleSent();
      const sent = constructTranslatedSentence(t('login.otpResendSuccessful'), [email]);
      show({ title: message || sent });
    },
    onFailure(failure) {
      if (failure.isSignedOut) openLogin();
      else code.handleNotSent(failure, getFailureText(failure, t('signup.tryAgain')));
    },
  });
  // Covers both requests, because a resend replaces the token with which a code is verified. The
  // button's loading state follows isSigningIn alone.
  const isBusy = isSigningIn || resending.isSending;

  /** The account may exist without a session here, so the user has to sign in. */
  function openLogin() {
    setStack('login');
    // This screen goes away with the old stack, so the message has to outlive it.
    show({ variant: 'negative', title: t('signup.mayBeReady'), outlivesScreen: true });
  }

  // For failures that come up after the server has accepted the code. Its refusals go through
  // code.refuse instead.
  function fail(errorMessage: string) {
    track('Verify Email', 'Result', { status: 'failure', errorMessage });
    showFailure(errorMessage);
  }

  async function handleOtpConfirmPress(otp: string) {
    track('Verify Email', 'Clicked');
    // A failed read counts as a missing token: both end in the snackbar below, and no request is
    // sent.
    const token = await AuthStorage.getItem('VERIFY_EMAIL_TOKEN').catch(() => undefined);
    if (token) {
      // Success here only means that a token was found. How the verification ended is tracked as
      // 'Result'.
      track('Verify Email', 'Request', { status: 'success' });
      signIn({ token, otp });
    } else {
      const errorMessage = t('verifyEmail.emptyTokenError');
      track('Verify Email', 'Request', { status: 'failure', errorMessage });
      showFailure(errorMessage);
    }
  }

  // Returns the function that opens the app, or undefined after it has reported the failure
  // itself.
  async function takeIn({ user }: SuccessOf<Verification>) {
    trackAuth('Dev-Signup Auth Flow', 'Reached');
    // Only the first role counts. A user without roles gives undefined here and ends in the check
    // below.
    const merchantId = user?.roles[0]?.merchant.id;
    if (!user || !merchantId) {
      track('Dev-Signup Credentials', 'Not Stored', { success: false });
      fail(t('verifyEmail.invalidUser'));
      return undefined;
    }
    try {
      await storeAccount({ user, merchantId, source: 'EMAIL', contact: user.email });
    } catch {
      track('Dev-Signup Credentials', 'Storage Failed', { success: false });
      // storeAccount can fail after some of its writes have gone through, so the user is logged
      // out before the stack is set to login.
      logout();
      fail(t('verifyEmail.verifySuccessButLocalErrorMessage'));
      setStack('login');
      return undefined;
    }
    track('Dev-Signup Credentials', 'Stored');
    track('Verify Email', 'Result', { status: 'success' });
    await introduce({ user, merchantId, signUpEmail: email });
    return async () => {
      // Awaited, so that the tabs are opened only after the app itself.
      await openApp();
      navigate(RouteNames.ACTIVATION_TABS, { tab: 'businessOverview' });
    };
  }

  function handleVerifyEmailFailure(failure: Failure<Verification>) {
    const errorMessage = getFailureText(failure, t('signup.tryAgain'));
    track('Verify Email', 'Result', { status: 'failure', errorMessage });
    // Both cases return early, so neither the logout nor code.refuse below is reached.
    if (failure.end === 'UNKNOWN' || failure.isSignedOut) return openLogin();
    // After a server error a session may be open, which is closed again.
    if (!failure.answer) logout({ isBestEffort: true });
    // Keeps the failure's other fields but shows the same text that was tracked. An answer with an
    // empty message, for example, appears as signup.tryAgain.
    code.refuse({ ...failure, message: errorMessage });
  }

  async function handleResendClick() {
    const token = await AuthStorage.getItem('VERIFY_EMAIL_TOKEN').catch(() => undefined);
    resending.send({ token: token ?? '' });
  }

  return (
    <CodePage
      heading={t('verifyEmail.verifyYourEmailId')}
      subtitle={
        <ChangeableText text={`${t('verifyNumber.subHeading')}${email}`} onChange={popToTop} />
      }
      code={code}
      isComplete={isValidEmailOtp}
      isBusy={isBusy}
      onSubmit={handleOtpConfirmPress}
      field={{ testID: testId('email-verification-otp-input') }}
      button={{
        children: t('verifyNumber.verify'),
        loading: isSigningIn,
        loadingLabel: t('verifyNumber.verifying'),
      }}
    >
      <ResendPrompt
        question={t('verifyEmail.didNotReceiveYet')}
        onClick={handleResendClick}
        isResending={resending.isSending}
        disabled={isBusy}
      />
      <View height={5} />
    </CodePage>
  );
}
