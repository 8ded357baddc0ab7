import { useMutation } from '@apollo/client/react';
import { useRef, useState } from 'react';
import { createTracker } from '#/core/analytics/createTracker';
import { AppScreenNames } from '#/core/analytics/screenNames';
import { PasswordInput } from '#/features/auth/components/PasswordInput';
import { TwoFactorPage } from '#/features/auth/stepUp/TwoFactorPage';
import { isValidPassword } from '#/features/auth/validators';
import { useTranslation } from '#/i18n/i18n';
import { dismissKeyboard } from '#/platform/input/keyboard';
import { useAppNavigation } from '#/routes/useAppNavigation';
import { useFailureSnackbar } from '#/shared/components/snackbar/useFailureSnackbar';
import { testId } from '#/shared/theme/testIds';
import { TWO_FACTOR_CREATE_PASSWORD } from './documents';
import { useTwoFactorAuthUpdate } from './useTwoFactorAuthUpdate';

const track = createTracker(AppScreenNames.TWO_FACTOR_SETUP_PASSWORD);

/** Gives whoever signs in by phone alone a password as their second factor. */
export function TwoFactorSetupPassword() {
  const { t } = useTranslation();
  const { goBack } = useAppNavigation();
  const { twoFactorAuthUpdate, isUpdating } = useTwoFactorAuthUpdate(
    AppScreenNames.TWO_FACTOR_SETUP_PASSWORD,
  );
  const showFailure = useFailureSnackbar();
  const [password, setPassword] = useState('');
  const [errorText, setErrorText] = useState('');
  const createdPassword = useRef('');
  const [createPassword, { loading }] = useMutation(TWO_FACTOR_CREATE_PASSWORD);

  function handleSubmit() {
    dismissKeyboard();
    setErrorText('');
    if (!isValidPassword(password)) {
      setErrorText(t('login.passwordInvalidError'));
      return;
    }
    // It can be created only once. When what follows has failed, that alone is tried again.
    if (password === createdPassword.current) return enableTwoFactorAuth();
    createPassword({
      variables: { password, confirmPassword: password },
      onCompleted: ({ twoFactorPasswordCreate: { success } }) => {
        if (!success) return tellFailure();
        createdPassword.current = password;
        track('2FA Password', 'Added');
        enableTwoFactorAuth();
      },
      onError: tellFailure,
    });
  }

  function enableTwoFactorAuth() {
    track('Enable 2FA', 'Request', { type: 'password' });
    twoFactorAuthUpdate();
  }

  function tellFailure() {
    showFailure(t('twoFactorAuth.somethingWentWrong'));
  }

  return (
    <TwoFactorPage
      title={t('twoFactorAuth.createPasswordHeading')}
      subTitle={t('twoFactorAuth.createPasswordSubHeading')}
      onClickBack={goBack}
      backTestID={testId('two-factor-password-back-icon')}
      footerCTALabel={t('twoFactorAuth.enableTwoStepVerification')}
      isFooterDisabled={loading || isUpdating}
      onClickFooterCTA={handleSubmit}
      footerTestID={testId('footer-button')}
    >
      <PasswordInput
        label={t('twoFactorAuth.createPasswordLabel')}
        value={password}
        onChange={setPassword}
        errorText={errorText}
        helpText={t('twoFactorAuth.passwordCondition')}
        autoComplete="new-password"
        onFocus={() => setErrorText('')}
        onSubmit={handleSubmit}
        testID={testId('create-password-input')}
      />
    </TwoFactorPage>
  );
}
