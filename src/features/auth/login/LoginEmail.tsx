/*
 * Runs the password step for an e-mail address that was entered on the landing page. The address
 * and country come from the route, the typed password goes through useLogin to the mutation, and a
 * refusal is handed back to the password entry that PasswordPage displays. When the address still
 * has to be verified, useLogin has verifyEmail at hand, which sends a code. The page counts as
 * busy during both the sign-in and that sending.
 */
import { addAnalyticsTraces } from '#/core/analytics/AnalyticsTracker';
import { createTracker } from '#/core/analytics/createTracker';
import { AppScreenNames } from '#/core/analytics/screenNames';
import { India } from '#/core/country/countries';
import { ChangeableText } from '#/features/auth/components/ChangeableText';
import { ForgotPasswordLink } from '#/features/auth/components/ForgotPasswordLink';
import { type LoginAttempt, trackLoginResult } from '#/features/auth/loginEvents';
import { useLogin } from '#/features/auth/session/useLogin';
import { useLogout } from '#/features/auth/session/useLogout';
import { LOGIN_EMAIL_MUTATION } from '#/features/auth/signInDocuments';
import { useTranslation } from '#/i18n/i18n';
import { Text } from '#/quarl/old/Text';
import { useAppNavigation, useAppRoute } from '#/routes/useAppNavigation';
import { useJudgedEntry } from '#/shared/components/inputs/useJudgedEntry';
import { PasswordPage } from './PasswordPage';
import { SignupPrompt } from './SignupPrompt';
import { useEmailVerification } from './useEmailVerification';
import { useNavigateToSignup } from './useNavigateToSignup';

const track = createTracker(AppScreenNames.LOGIN_EMAIL);
const ATTEMPT: LoginAttempt = { credential: 'Login Password', type: 'Email' };

export function LoginEmail() {
  const { t } = useTranslation();
  // A route opened without a country counts as India.
  const { email, countrySelected = India } = useAppRoute<'LoginEmail'>().params;
  const { goBack } = useAppNavigation();
  const logout = useLogout();
  const navigateToSignup = useNavigateToSignup(track);
  const password = useJudgedEntry();
  // This has to come before useLogin, which takes verifyEmail as one of its options.
  const { verifyEmail, isSendingEmailOtp } = useEmailVerification(email, countrySelected);

  const { signIn, isSigningIn, blockModal } = useLogin(LOGIN_EMAIL_MUTATION, {
    track,
    details: { countrySelected },
    verifyEmail,
    // Success is merely recorded here. Nothing in this callback navigates, so opening the app is
    // not this component's job.
    onAccepted() {
      trackLoginResult(track, ATTEMPT);
      addAnalyticsTraces('Login', 'Login Email Successful', 'info');
    },
    onFailure(failure) {
      // After a lost answer the server may have opened a session, which is closed again.
      if (!failure.answer) logout({ isBestEffort: true });
      trackLoginResult(track, { ...ATTEMPT, errorMessage: failure.message });
      // The failure goes to the entry rather than to a snackbar, so the user can correct the
      // password in place.
      password.refuse(failure);
    },
  });
  // Sending the verification code follows an answered sign-in, so isSigningIn alone would open the
  // page again too early. The button text follows isSigningIn only, and therefore shows its normal
  // wording while the code is sent.
  const isBusy = isSigningIn || isSendingEmailOtp;

  // The password is passed to signIn and kept out of the tracked event, which carries just the
  // type of login.
  function handleSubmit(typed: string) {
    track('Login', 'Request', { type: 'Email', isReferral: false });
    signIn({ email, password: typed });
  }

  return (
    <PasswordPage
      heading={t('login.passwordHeading')}
      subtitle={
        <>
          <Text>{t('login.passwordSubHeading')}</Text>
          <ChangeableText text={email} onChange={goBack} />
        </>
      }
      password={password}
      buttonText={isSigningIn ? t('login.loadingLoginButton') : t('login.loginButton')}
      isBusy={isBusy}
      onSubmit={handleSubmit}
      blockModal={blockModal}
      track={track}
    >
      <ForgotPasswordLink track={track} email={email} disabled={isBusy} />
      <SignupPrompt onClick={navigateToSignup} />
    </PasswordPage>
  );
}
