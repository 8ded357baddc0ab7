/*
 * Takes the account's password as the second factor, after a code sent to the phone, and signs in
 * through useLogin. Only the password is sent, so the step depends on the first factor still being
 * known to the server. PasswordPage draws the field, and the entry from useJudgedEntry takes the
 * refusal when the password can be tried again; otherwise startAgain takes over.
 */
import { createTracker } from '#/core/analytics/createTracker';
import { AppScreenNames } from '#/core/analytics/screenNames';
import { constructTranslatedSentence } from '#/core/formats/text';
import { ForgotPasswordLink } from '#/features/auth/components/ForgotPasswordLink';
import { type LoginAttempt, trackLoginResult } from '#/features/auth/loginEvents';
import { useLogin } from '#/features/auth/session/useLogin';
import { LOGIN_TWO_FACTOR_PASSWORD_MUTATION } from '#/features/auth/signInDocuments';
import { useTranslation } from '#/i18n/i18n';
import { Text } from '#/quarl/old/Text';
import { View } from '#/quarl/old/View';
import { useAppRoute } from '#/routes/useAppNavigation';
import { useJudgedEntry } from '#/shared/components/inputs/useJudgedEntry';
import { PasswordPage } from './PasswordPage';
import { useStartAgain } from './useStartAgain';

const track = createTracker(AppScreenNames.TWO_FACTOR_PHONE);
const ATTEMPT: LoginAttempt = { credential: 'Login Password', type: 'Mobile Number' };

/** Follows a code sent to the phone: the second factor is the account's password. */
export function LoginTwoFactorPhone() {
  const { t } = useTranslation();
  // The route may come without params, in which case the subtitle is built without an address.
  const email = useAppRoute<'LoginTwoFactorPhone'>().params?.email ?? '';
  const startAgain = useStartAgain();
  const password = useJudgedEntry();

  const { signIn, isSigningIn, blockModal } = useLogin(LOGIN_TWO_FACTOR_PASSWORD_MUTATION, {
    track,
    details: { source: 'twoFactor' },
    onAccepted: () => trackLoginResult(track, ATTEMPT),
    onFailure(failure) {
      // An answer from the server is reported like any login result, while a request that got none
      // has its own pair of events. Just one of the two paths runs for a failure.
      if (failure.answer) trackLoginResult(track, { ...ATTEMPT, errorMessage: failure.message });
      else trackNoAnswer(failure.message);
      // As on the screen for the code: an unknown outcome or a lost session can't be mended by
      // typing another password, so only the remaining failures mark the field.
      if (failure.end === 'UNKNOWN' || failure.isSignedOut) startAgain();
      else password.refuse(failure);
    },
  });

  function trackNoAnswer(errorMessage: string) {
    const outcome = { status: 'failure', errorMessage };
    // Both events share the status and the message. The first is sent with these alone, and the
    // second adds the type and the referral to a copy.
    track('Login Password', 'Result', outcome);
    // This one event has always said "No" where the others say false, and reports count on it.
    track('Login', 'Result', { ...outcome, type: 'Mobile Number', isReferral: 'No' });
  }

  function handleSubmit(typed: string) {
    // Reported before the request starts, so the attempt counts even if no answer ever comes.
    track('Login', 'Request', { type: 'Mobile Number', isReferral: false });
    signIn({ password: typed });
  }

  return (
    <PasswordPage
      heading={t('login.twoFactorVerification')}
      subtitle={
        <Text>{constructTranslatedSentence(t('login.twoFactorPasswordSubtitle'), [email])}</Text>
      }
      password={password}
      buttonText={isSigningIn ? t('login.loadingLoginButton') : t('login.loginButton')}
      isBusy={isSigningIn}
      onSubmit={handleSubmit}
      blockModal={blockModal}
      track={track}
    >
      <ForgotPasswordLink track={track} disabled={isSigningIn} />
      <View height={3} />
    </PasswordPage>
  );
}
