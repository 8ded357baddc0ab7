/*
 * Takes the second factor of a login that began with a password, and confirms it through useLogin.
 * Neither signing in nor resending sends a token from here, so the server has to know the
 * half-finished login by other means. That is why both failure handlers tell two cases apart: a
 * failure that leaves the login standing goes to the code field, and one that ends it goes to
 * startAgain.
 */
import { createTracker } from '#/core/analytics/createTracker';
import { AppScreenNames } from '#/core/analytics/screenNames';
import { constructTranslatedSentence } from '#/core/formats/text';
import { CodePage } from '#/features/auth/components/CodePage';
import { LoginBlockModal } from '#/features/auth/components/LoginBlockModal';
import { type LoginAttempt, trackLoginResult } from '#/features/auth/loginEvents';
import { useLogin } from '#/features/auth/session/useLogin';
import {
  LOGIN_TWO_FACTOR_MUTATION,
  RESEND_TWO_FACTOR_LOGIN_OTP_MUTATION,
} from '#/features/auth/signInDocuments';
import { isValidOtp } from '#/features/auth/validators';
import { useTranslation } from '#/i18n/i18n';
import { Text } from '#/quarl/old/Text';
import { View } from '#/quarl/old/View';
import { useAppNavigation, useAppRoute } from '#/routes/useAppNavigation';
import { ResendPrompt } from '#/shared/codes/ResendPrompt';
import { useSentCode } from '#/shared/codes/useSentCode';
import { useSnackbar } from '#/shared/components/snackbar/useSnackbar';
import { pickSuccess } from '#/shared/requests/sendRequest';
import { useRequest } from '#/shared/requests/useRequest';
import { testId } from '#/shared/theme/testIds';
import { useStartAgain } from './useStartAgain';

const track = createTracker(AppScreenNames.TWO_FACTOR_EMAIL);
const ATTEMPT: LoginAttempt = { credential: 'Login Verify OTP', type: 'Email' };

/** Follows a password: the second factor is a code sent to the user's phone. */
export function LoginTwoFactorEmail() {
  const { t } = useTranslation();
  const phone = useAppRoute<'LoginTwoFactorEmail'>().params?.phone ?? '';
  const { goBack } = useAppNavigation();
  const { show } = useSnackbar();
  const startAgain = useStartAgain();
  // Starts without a token, as the route brings none and neither request below sends one.
  const code = useSentCode('');

  const { signIn, isSigningIn, blockModal } = useLogin(LOGIN_TWO_FACTOR_MUTATION, {
    track,
    details: { source: 'twoFactor' },
    onDismiss: goBack,
    onAccepted: () => trackLoginResult(track, ATTEMPT),
    onFailure(failure) {
      // Reported before the branch, so that a login that has to begin again is counted as well.
      trackLoginResult(track, { ...ATTEMPT, errorMessage: failure.message });
      // With an unknown outcome the server may have taken the code already, so asking for it again
      // could lead nowhere. Once signed out, there is no first factor left to build on. In both
      // cases the user begins again instead of correcting the code.
      if (failure.end === 'UNKNOWN' || failure.isSignedOut) startAgain();
      else code.refuse(failure);
    },
  });

  const resending = useRequest(RESEND_TWO_FACTOR_LOGIN_OTP_MUTATION, {
    subject: null,
    pick: pickSuccess,
    onSuccess() {
      // Called without a token, since the answer's token isn't used on this screen.
      code.handleSent();
      const title = phone && constructTranslatedSentence(t('otp.otpResendSuccessful'), [phone]);
      show({ title });
    },
    onFailure(failure) {
      const { answer, message, isSignedOut } = failure;
      // A signed-out user can't be sent another code for this login. Otherwise an answer's own
      // message is shown, and the fixed text stands in when no answer came, the other way round
      // from LoginPhoneVerify.
      if (isSignedOut) startAgain();
      else code.handleNotSent(failure, answer ? message : t('otp.otpResendUnsuccessful'));
    },
  });
  // Either request blocks both the submit and the resend, so the screen doesn't offer a new code
  // while the old one is being checked.
  const isBusy = isSigningIn || resending.isSending;

  // Serves the explicit submit. A code that is sent as soon as it is complete goes straight to
  // signIn, without these two events.
  function handleConfirmClick(otp: string) {
    track('Login Verify OTP', 'Entered');
    // The type is 'Email' although the code goes to a phone, and it matches ATTEMPT.
    track('Login', 'Request', { type: 'Email', isReferral: false });
    signIn({ code: otp });
  }

  return (
    <>
      <CodePage
        heading={t('login.twoFactorVerification')}
        subtitle={<Text>{constructTranslatedSentence(t('login.enterOtp'), [phone])}</Text>}
        code={code}
        isComplete={isValidOtp}
        isBusy={isBusy}
        onSubmit={handleConfirmClick}
        onComplete={(otp) => signIn({ code: otp })}
        button={{
          children: isSigningIn ? t('login.loadingLoginButton') : t('login.login'),
          testID: testId('otp-button'),
        }}
      >
        <ResendPrompt
          onClick={() => resending.send({})}
          isResending={resending.isSending}
          disabled={isBusy}
          testID={testId('two-factor-otp-resend')}
        />
        <View height={3} />
      </CodePage>
      <LoginBlockModal {...blockModal} />
    </>
  );
}
