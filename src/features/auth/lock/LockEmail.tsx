/*
 * Unlocks the session with a password, the stored address serving as the identity, so the user
 * types nothing else. A submitted password goes to signIn together with that address, and the
 * outcome returns through onAccepted or onFailure, which report it and hand a refusal back to the
 * password entry. While isSigningIn holds, the step, the forgotten-password link and the Google
 * button are told so. Lock falls back to this screen for every source other than PHONE, so the
 * address can be an empty string.
 */
import { AuthBase } from '#/features/auth/components/AuthBase';
import { ForgotPasswordLink } from '#/features/auth/components/ForgotPasswordLink';
import { LoginBlockModal } from '#/features/auth/components/LoginBlockModal';
import { PasswordStep } from '#/features/auth/components/PasswordStep';
import { useLogin } from '#/features/auth/session/useLogin';
import { LOGIN_EMAIL_MUTATION } from '#/features/auth/signInDocuments';
import { useTranslation } from '#/i18n/i18n';
import { View } from '#/quarl/old/View';
import { useJudgedEntry } from '#/shared/components/inputs/useJudgedEntry';
import { testId } from '#/shared/theme/testIds';
import { LockGoogleLogin } from './LockGoogleLogin';
import { LockPage } from './LockPage';
import { trackLock, trackLockRequest, trackLockResult } from './lockEvents';
import { useLockedUser } from './useLockedUser';

export function LockEmail() {
  const { t } = useTranslation();
  const { email } = useLockedUser();
  const password = useJudgedEntry();
  const { signIn, isSigningIn, blockModal } = useLogin(LOGIN_EMAIL_MUTATION, {
    track: trackLock,
    onAccepted: () => trackLockResult('Email'),
    // A failure that carries an answer isn't reported as a result here, but both kinds reach the
    // entry through refuse.
    onFailure(failure) {
      // The message has to be passed on, since trackLockResult reads a missing one as success.
      if (!failure.answer) trackLockResult('Email', failure.message);
      password.refuse(failure);
    },
  });

  return (
    <LockPage
      heading={t('login.passwordHeading')}
      subtitle={t('login.passwordSubHeading')}
      identity={email}
    >
      <AuthBase.Body>
        <PasswordStep
          entry={password}
          invalidText={t('lock.invalidPassword')}
          isBusy={isSigningIn}
          onPress={() => trackLockRequest('Email')}
          onSubmit={(typed) => signIn({ email, password: typed })}
          button={{ children: isSigningIn ? t('lock.loadingLoginButton') : t('lock.continue') }}
        >
          <ForgotPasswordLink
            track={trackLock}
            email={email}
            disabled={isSigningIn}
            testID={testId('forgotPassword')}
          />
          <View height={3} />
        </PasswordStep>
      </AuthBase.Body>
      <LockGoogleLogin disabled={isSigningIn} />
      <LoginBlockModal {...blockModal} />
    </LockPage>
  );
}
