import { useMutation } from '@apollo/client/react';
import { createTracker } from '#/core/analytics/createTracker';
import { AppScreenNames } from '#/core/analytics/screenNames';
import { constructTranslatedSentence, formatApolloError } from '#/core/formats/text';
import { ForgotPasswordLink } from '#/features/auth/components/ForgotPasswordLink';
import { LoginBlockModal } from '#/features/auth/components/LoginBlockModal';
import { type LoginAttempt, trackLoginResult } from '#/features/auth/loginEvents';
import type { AuthAnswer } from '#/features/auth/session/authAnswer';
import { useAuth } from '#/features/auth/session/useAuth';
import { useRoleCheck } from '#/features/auth/session/useRoleCheck';
import { LOGIN_TWO_FACTOR_PASSWORD_MUTATION } from '#/features/auth/signInDocuments';
import { useTranslation } from '#/i18n/i18n';
import { Text } from '#/quarl/old/Text';
import { View } from '#/quarl/old/View';
import { useAppRoute } from '#/routes/useAppNavigation';
import { useFailureSnackbar } from '#/shared/components/snackbar/useFailureSnackbar';
import { PasswordPage } from './PasswordPage';
import { useLoginRefusal } from './useLoginRefusal';

const track = createTracker(AppScreenNames.TWO_FACTOR_PHONE);
const ATTEMPT: LoginAttempt = { credential: 'Login Password', type: 'Mobile Number' };

/** Follows a code sent to the phone: the second factor is the account's password. */
export function LoginTwoFactorPhone() {
  const { t } = useTranslation();
  const email = useAppRoute<'LoginTwoFactorPhone'>().params?.email ?? '';
  const { login, merchantAnalyticsDataLoading } = useAuth();
  const { isAllowed, blockModal } = useRoleCheck({ track });
  const showFailure = useFailureSnackbar();
  const handleRefusal = useLoginRefusal(track, ATTEMPT);
  const [loginWithPassword, { loading }] = useMutation(LOGIN_TWO_FACTOR_PASSWORD_MUTATION);
  const isLoggingIn = loading || merchantAnalyticsDataLoading;

  function handleSubmit(password: string) {
    track('Login', 'Request', { type: 'Mobile Number', isReferral: false });
    loginWithPassword({
      variables: { password },
      onCompleted: (data) => handleAnswer(data.loginTwoFactorPassword),
      onError: handleFailure,
    });
  }

  function handleAnswer(answer: AuthAnswer) {
    if (answer.__typename !== 'AuthUser') return handleRefusal(answer.message);
    if (!isAllowed(answer.user)) return;
    trackLoginResult(track, ATTEMPT);
    login({ authResponse: answer, source: 'twoFactor' });
  }

  function handleFailure({ message }: { message: string }) {
    const outcome = { status: 'failure', errorMessage: message };
    track('Login Password', 'Result', outcome);
    // This one event has always said "No" where the others say false, and reports count on it.
    track('Login', 'Result', { ...outcome, type: 'Mobile Number', isReferral: 'No' });
    showFailure(formatApolloError(message));
  }

  return (
    <PasswordPage
      heading={t('login.twoFactorVerification')}
      subtitle={
        <Text>{constructTranslatedSentence(t('login.twoFactorPasswordSubtitle'), [email])}</Text>
      }
      links={
        <View margin={[0, 0, 3]}>
          <ForgotPasswordLink track={track} />
        </View>
      }
      buttonText={isLoggingIn ? t('login.loadingLoginButton') : t('login.loginButton')}
      isBusy={isLoggingIn}
      onSubmit={handleSubmit}
      track={track}
    >
      <LoginBlockModal {...blockModal} />
    </PasswordPage>
  );
}
