import { useMutation } from '@apollo/client/react';
import { addAnalyticsTraces } from '#/core/analytics/AnalyticsTracker';
import { createTracker } from '#/core/analytics/createTracker';
import { AppScreenNames } from '#/core/analytics/screenNames';
import { India } from '#/core/country/countries';
import { formatApolloError } from '#/core/formats/text';
import { ChangeableText } from '#/features/auth/components/ChangeableText';
import { ForgotPasswordLink } from '#/features/auth/components/ForgotPasswordLink';
import { LoginBlockModal } from '#/features/auth/components/LoginBlockModal';
import { type LoginAttempt, trackLoginResult } from '#/features/auth/loginEvents';
import type { AuthAnswer } from '#/features/auth/session/authAnswer';
import { useAuth } from '#/features/auth/session/useAuth';
import { useRoleCheck } from '#/features/auth/session/useRoleCheck';
import { LOGIN_EMAIL_MUTATION } from '#/features/auth/signInDocuments';
import { useTranslation } from '#/i18n/i18n';
import { Text } from '#/quarl/old/Text';
import { useAppNavigation, useAppRoute } from '#/routes/useAppNavigation';
import { useFailureSnackbar } from '#/shared/components/snackbar/useFailureSnackbar';
import { PasswordPage } from './PasswordPage';
import { SignupPrompt } from './SignupPrompt';
import { useEmailVerification } from './useEmailVerification';
import { useLoginRefusal } from './useLoginRefusal';
import { useNavigateToSignup } from './useNavigateToSignup';

const track = createTracker(AppScreenNames.LOGIN_EMAIL);
const ATTEMPT: LoginAttempt = { credential: 'Login Password', type: 'Email' };

export function LoginEmail() {
  const { t } = useTranslation();
  const { email, countrySelected = India } = useAppRoute<'LoginEmail'>().params;
  const { goBack } = useAppNavigation();
  const { login, logout, merchantAnalyticsDataLoading } = useAuth();
  const { isAllowed, blockModal } = useRoleCheck({ track });
  const { verifyEmail, isSendingEmailOtp } = useEmailVerification(countrySelected);
  const navigateToSignup = useNavigateToSignup(track);
  const showFailure = useFailureSnackbar();
  const handleRefusal = useLoginRefusal(track, ATTEMPT);
  const [loginEmail, { loading: isLoggingIn }] = useMutation(LOGIN_EMAIL_MUTATION);
  const isBusy = isLoggingIn || merchantAnalyticsDataLoading;

  function handleSubmit(password: string) {
    track('Login', 'Request', { type: 'Email', isReferral: false });
    loginEmail({
      variables: { email, password },
      onCompleted: (data) => handleAnswer(data.loginEmail),
      onError: handleLoginFailure,
    });
  }

  function handleAnswer(answer: AuthAnswer) {
    if (answer.__typename !== 'AuthUser') return handleRefusal(answer.message);
    if (!isAllowed(answer.user)) return;
    if (!answer.user.isAccountVerified) {
      verifyEmail(email);
      return;
    }
    trackLoginResult(track, ATTEMPT);
    addAnalyticsTraces('Login', 'Login Email Successful', 'info');
    login({ authResponse: answer, email, countrySelected });
  }

  function handleLoginFailure({ message }: { message: string }) {
    logout({ isBestEffort: true });
    trackLoginResult(track, { ...ATTEMPT, errorMessage: message });
    showFailure(formatApolloError(message));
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
      links={
        <>
          <ForgotPasswordLink track={track} email={email} />
          <SignupPrompt onClick={navigateToSignup} />
        </>
      }
      buttonText={isBusy ? t('login.loadingLoginButton') : t('login.loginButton')}
      isBusy={isBusy || isSendingEmailOtp}
      onSubmit={handleSubmit}
      track={track}
    >
      <LoginBlockModal {...blockModal} />
    </PasswordPage>
  );
}
