import { createTracker } from '#/core/analytics/createTracker';
import { AppScreenNames } from '#/core/analytics/screenNames';
import { constructTranslatedSentence } from '#/core/formats/text';
import { beginSession } from '#/core/graphql/currentSession';
import AuthStorage from '#/core/store/AuthStorage';
import { useLogout } from '#/features/auth/session/useLogout';
import { RESEND_EMAIL_OTP_MUTATION } from '#/features/auth/signInDocuments';
import { EMAIL_VERIFY_MUTATION } from '#/features/signUp/documents';
import { isValidEmailOtp } from '#/features/signUp/isValidOtp';
import type { ResultOf } from '#/graphql/graphql';
import { useTranslation } from '#/i18n/i18n';
import { useNavigationContext } from '#/routes/NavigationContext';
import { navigate, popToTop } from '#/routes/navigationRef';
import RouteNames from '#/routes/RouteNames';
import { useAppRoute } from '#/routes/useAppNavigation';
import { useFailureSnackbar } from '#/shared/components/snackbar/useFailureSnackbar';
import { useSnackbar } from '#/shared/components/snackbar/useSnackbar';
import type { Failure, SuccessOf } from '#/shared/requests/sendRequest';
import { useRequest } from '#/shared/requests/useRequest';
import { testId } from '#/shared/theme/testIds';
import { CodePage } from './CodePage';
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
  const { storeAccount, enterApp, isOpeningApp } = useNewAccount(screen);
  const verification = useRequest(EMAIL_VERIFY_MUTATION, {
    onSuccess: handleVerifyEmailSuccess,
    onFailure: handleVerifyEmailFailure,
  });
  const resend = useRequest(RESEND_EMAIL_OTP_MUTATION, {
    async onSuccess({ token, message }) {
      await AuthStorage.setItem('VERIFY_EMAIL_TOKEN', token ?? '');
      const sent = constructTranslatedSentence(t('login.otpResendSuccessful'), [email]);
      show({ title: message || sent });
    },
    onFailure: (failure) => showFailure(getFailureText(failure, t('signup.tryAgain'))),
  });
  const isVerifying = verification.isSending || isOpeningApp;

  function fail(errorMessage: string) {
    track('Verify Email', 'Result', { status: 'failure', errorMessage });
    showFailure(errorMessage);
  }

  async function handleOtpConfirmPress(otp: string) {
    track('Verify Email', 'Clicked');
    const token = await AuthStorage.getItem('VERIFY_EMAIL_TOKEN').catch(() => undefined);
    if (token) {
      track('Verify Email', 'Request', { status: 'success' });
      // The sign-out after a failed try may still be under way, and isn't meant for this one.
      beginSession();
      verification.send({ token, otp });
    } else {
      const errorMessage = t('verifyEmail.emptyTokenError');
      track('Verify Email', 'Request', { status: 'failure', errorMessage });
      showFailure(errorMessage);
    }
  }

  async function handleVerifyEmailSuccess({ user }: SuccessOf<Verification>) {
    trackAuth('Dev-Signup Auth Flow', 'Reached');
    const merchantId = user?.roles[0]?.merchant.id;
    if (!user || !merchantId) {
      track('Dev-Signup Credentials', 'Not Stored', { success: false });
      return fail(t('verifyEmail.invalidUser'));
    }
    try {
      await storeAccount({ user, merchantId, source: 'EMAIL', contact: user.email });
    } catch {
      track('Dev-Signup Credentials', 'Storage Failed', { success: false });
      logout();
      fail(t('verifyEmail.verifySuccessButLocalErrorMessage'));
      setStack('login');
      return;
    }
    track('Dev-Signup Credentials', 'Stored');
    track('Verify Email', 'Result', { status: 'success' });
    await enterApp({ user, merchantId, signUpEmail: email });
    navigate(RouteNames.ACTIVATION_TABS, { tab: 'businessOverview' });
  }

  function handleVerifyEmailFailure(failure: Failure<Verification>) {
    // An error of the server may leave a session half open; without an answer there is none.
    if (!failure.answer && failure.end === 'NOT_DONE') logout();
    fail(getFailureText(failure, t('signup.tryAgain')));
  }

  async function handleResendClick() {
    const token = await AuthStorage.getItem('VERIFY_EMAIL_TOKEN').catch(() => undefined);
    resend.send({ token: token ?? '' });
  }

  return (
    <CodePage
      heading={t('verifyEmail.verifyYourEmailId')}
      sentTo={email}
      onChangeContact={popToTop}
      question={t('verifyEmail.didNotReceiveYet')}
      isValidCode={isValidEmailOtp}
      isBusy={isVerifying || resend.isSending}
      isVerifying={isVerifying}
      onSubmit={handleOtpConfirmPress}
      isResending={resend.isSending}
      onResend={handleResendClick}
      testID={testId('email-verification-otp-input')}
    />
  );
}
