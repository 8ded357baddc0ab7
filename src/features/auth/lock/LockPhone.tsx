/*
 * Unlocks the session with a code sent to the stored phone number. useLockCode requests the code
 * on mount and keeps the token that belongs to it in code.token. Submitting the typed code joins
 * the two in handleLoginClick, which calls signIn. A failure goes back to the code entry, and
 * asking for another code runs through the same useLockCode state.
 */
import { constructTranslatedSentence } from '#/core/formats/text';
import { AuthBase } from '#/features/auth/components/AuthBase';
import { LoginBlockModal } from '#/features/auth/components/LoginBlockModal';
import { useLogin } from '#/features/auth/session/useLogin';
import { LOGIN_OTP_VERIFY_MUTATION } from '#/features/auth/signInDocuments';
import { isValidOtp } from '#/features/auth/validators';
import { isCodeUsedUp } from '#/features/auth/verificationErrors';
import { useTranslation } from '#/i18n/i18n';
import { View } from '#/quarl/old/View';
import { CodeStep } from '#/shared/codes/CodeStep';
import { ResendPrompt } from '#/shared/codes/ResendPrompt';
import { useFailureSnackbar } from '#/shared/components/snackbar/useFailureSnackbar';
import { testId } from '#/shared/theme/testIds';
import { LockPage } from './LockPage';
import { trackLock, trackLockRequest, trackLockResult, trackMissingCode } from './lockEvents';
import { useLockCode } from './useLockCode';
import { useLockedUser } from './useLockedUser';

export function LockPhone() {
  const { t } = useTranslation();
  const { phone } = useLockedUser();
  const showFailure = useFailureSnackbar();
  const { code, resendCode, isSending } = useLockCode(phone);
  const { signIn, isSigningIn, blockModal } = useLogin(LOGIN_OTP_VERIFY_MUTATION, {
    track: trackLock,
    onAccepted: () => trackLockResult('Mobile Number'),
    onFailure(failure) {
      // With the token emptied, the next submit stops in handleLoginClick before any request, and
      // resendCode asks without a token.
      if (isCodeUsedUp(failure.answer)) code.token.current = '';
      trackLockResult('Mobile Number', failure.message);
      code.refuse(failure);
    },
  });
  // Sending and signing in block each other: a resend during a sign-in could replace the token
  // that is being verified.
  const isBusy = isSending || isSigningIn;

  function handleLoginClick(otp: string) {
    // Read from the ref at the moment of submitting, so the newest token is used even if no render
    // followed its change.
    const token = code.token.current;
    // An empty token means that no code has been sent yet or that the last one is used up. This is
    // reported as a missing code, not as a login request.
    if (!token) {
      trackMissingCode('Token Not Available');
      showFailure(t('login.somethingWentWrong'));
      return;
    }
    trackLockRequest('Mobile Number');
    signIn({ phone: { number: phone }, token, otp });
  }

  return (
    <LockPage
      heading={t('login.heading')}
      identity={code.describe(constructTranslatedSentence(t('login.enterOtp'), [phone]), isSending)}
    >
      <AuthBase.Body>
        <CodeStep
          code={code}
          isComplete={isValidOtp}
          isBusy={isBusy}
          onSubmit={handleLoginClick}
          field={{ testID: testId('lock-otp-input') }}
          button={{ children: t('login.loginButton'), testID: testId('lock-otp-button') }}
        >
          <ResendPrompt onClick={resendCode} disabled={isBusy} />
          <View height={3} />
        </CodeStep>
      </AuthBase.Body>
      <LoginBlockModal {...blockModal} />
    </LockPage>
  );
}
