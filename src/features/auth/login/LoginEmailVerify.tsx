/*
 * Takes the code that was mailed to an unverified address and finishes the sign-in with it. The
 * route brings the address and a first token, and useSentCode keeps the current token together
 * with the state of the code field. Confirming and resending both send that token, and a
 * successful resend replaces it. Failures either show at the code or, when the sign-in cannot go
 * on from here, start the login again.
 */
import { createTracker } from '#/core/analytics/createTracker';
import { AppScreenNames } from '#/core/analytics/screenNames';
import { India } from '#/core/country/countries';
import { ChangeableText } from '#/features/auth/components/ChangeableText';
import { CodePage } from '#/features/auth/components/CodePage';
import { LoginBlockModal } from '#/features/auth/components/LoginBlockModal';
import { type LoginAttempt, trackLoginResult } from '#/features/auth/loginEvents';
import { useLogin } from '#/features/auth/session/useLogin';
import {
  LOGIN_EMAIL_VERIFY_MUTATION,
  RESEND_EMAIL_OTP_MUTATION,
} from '#/features/auth/signInDocuments';
import { isValidOtp } from '#/features/auth/validators';
import { useTranslation } from '#/i18n/i18n';
import { Text } from '#/quarl/old/Text';
import { useAppNavigation, useAppRoute } from '#/routes/useAppNavigation';
import { ResendPrompt } from '#/shared/codes/ResendPrompt';
import { useSentCode } from '#/shared/codes/useSentCode';
import { pickSuccess } from '#/shared/requests/sendRequest';
import { useRequest } from '#/shared/requests/useRequest';
import { testId } from '#/shared/theme/testIds';
import { SignupPrompt } from './SignupPrompt';
import { useNavigateToSignup } from './useNavigateToSignup';
import { useStartAgain } from './useStartAgain';

const track = createTracker(AppScreenNames.LOGIN_EMAIL_VERIFY);
const ATTEMPT: LoginAttempt = { credential: 'Login Verify OTP', type: 'Email' };

/** Proves the address of whoever has signed in, before the app opens. */
export function LoginEmailVerify() {
  const { t } = useTranslation();
  const { email, token, countrySelected = India } = useAppRoute<'LoginEmailVerify'>().params;
  const { goBack } = useAppNavigation();
  const navigateToSignup = useNavigateToSignup(track);
  const startAgain = useStartAgain();
  // The route's token is just the starting value. Read code.token.current when sending, because a
  // token taken from the route would be outdated after a resend.
  const code = useSentCode(token);

  const { signIn, isSigningIn, blockModal } = useLogin(LOGIN_EMAIL_VERIFY_MUTATION, {
    track,
    details: { email, countrySelected },
    onAccepted: () => trackLoginResult(track, ATTEMPT),
    onFailure(failure) {
      trackLoginResult(track, { ...ATTEMPT, errorMessage: failure.message });
      // With an unknown end or a lost session there is nothing left on this page to retry, so the
      // user goes back to the start. Any other failure, such as a mistyped code, is shown at the
      // field.
      if (failure.end === 'UNKNOWN' || failure.isSignedOut) startAgain();
      else code.refuse(failure);
    },
  });

  const resending = useRequest(RESEND_EMAIL_OTP_MUTATION, {
    subject: null,
    pick: pickSuccess,
    // The answer to a resend brings a new token, which has to be stored before the next
    // confirmation because the new code belongs to it.
    onSuccess: (answer) => code.handleSent(answer.token),
    onFailure(failure) {
      const { answer, message, isSignedOut } = failure;
      // A resend that got no answer is tracked here as a failed login. One that the server
      // answered with a refusal is not tracked in this callback.
      if (!answer) track('Login', 'Result', { status: 'failure', failureMessage: message });
      // The signed-out case comes first, since a message about the code would be of no use without
      // a session. Otherwise a refusal by the server shows a fixed translated text, while a
      // failure without an answer shows its own message.
      if (isSignedOut) startAgain();
      else code.handleNotSent(failure, answer ? t('login.loginOtpSendFailure') : message);
    },
  });
  // Both requests close the page for each other, so a code is not confirmed while its token is
  // being replaced.
  const isBusy = isSigningIn || resending.isSending;

  function handleVerifyClick(otp: string) {
    track('Login Verify OTP', 'Entered');
    track('Login', 'Request', { type: 'Email', isReferral: false });
    // The ref is read at the moment of the click, so this sends the token of the latest resend and
    // not the one from an earlier render.
    signIn({ token: code.token.current, otp });
  }

  return (
    <>
      <CodePage
        heading={t('login.verifyYourMail')}
        subtitle={
          <>
            <Text>{t('login.verificationSubHeadingEmail')}</Text>
            <ChangeableText text={email} onChange={goBack} />
          </>
        }
        code={code}
        isComplete={isValidOtp}
        isBusy={isBusy}
        onSubmit={handleVerifyClick}
        button={{ children: t('login.verificationButtonEmail'), testID: testId('login-button') }}
      >
        <ResendPrompt
          onClick={() => resending.send({ token: code.token.current })}
          disabled={isBusy}
        />
        <SignupPrompt onClick={navigateToSignup} />
      </CodePage>
      <LoginBlockModal {...blockModal} />
    </>
  );
}
