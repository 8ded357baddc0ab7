/*
 * Creates a password for the signed-in user and then asks for two-factor authentication to be
 * turned on with it. Submitting checks the password locally, sends the creation mutation, and on
 * success moves on to the enabling step. A ref remembers the password that was created, so a later
 * submit of the same text goes straight to enabling.
 */
import { useMutation } from '@apollo/client/react';
import { useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { createTracker } from '#/auth/loginEvents';
import { PasswordInput } from '#/auth/PasswordInput';
import { TwoFactorPage } from '#/auth/stepUp/TwoFactorPage';
import { useTwoFactorAuth } from '#/auth/stepUp/useTwoFactorAuth';
import { TWO_FACTOR_CREATE_PASSWORD } from '#/auth/twoFactorSetup/documents';
import { useFailureSnackbar } from '#/auth/useFailureSnackbar';
import { isValidPassword } from '#/auth/validators';
import { AppScreenNames } from '#/navigation/names/screenNames';
import { useAppNavigation } from '#/navigation/useAppNavigation';
import { dismissKeyboard } from '#/platform/keyboard';
import { testId } from '#/shared/theme/testIds';

const track = createTracker(AppScreenNames.TWO_FACTOR_SETUP_PASSWORD);

/** Gives whoever signs in by phone alone a password as their second factor. */
export function TwoFactorSetupPassword() {
  const { t } = useTranslation();
  const { goBack } = useAppNavigation();
  const { twoFactorAuthUpdate, twoFactorAuthLoading } = useTwoFactorAuth();
  const showFailure = useFailureSnackbar();
  const [password, setPassword] = useState('');
  const [errorText, setErrorText] = useState('');
  // Empty until the server accepts a password. An empty field can't match it by accident, because
  // validation runs before the comparison. It is a ref because nothing on screen depends on it.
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
    // Both variables carry the same text, since the form has a single field.
    createPassword({
      variables: { password, confirmPassword: password },
      onCompleted: ({ twoFactorPasswordCreate: { success } }) => {
        // The request can succeed while its answer says no; that ends in the same message as a
        // request that failed.
        if (!success) return tellFailure();
        // This is the password as it was when submitted, even if the field has been edited while
        // the request was under way.
        createdPassword.current = password;
        track('2FA Password', 'Added');
        enableTwoFactorAuth();
      },
      onError: tellFailure,
    });
  }

  // Runs after a fresh creation and again on a retry, so one created password can be followed by
  // several of these request events.
  function enableTwoFactorAuth() {
    track('Enable 2FA', 'Request', { type: 'password' });
    twoFactorAuthUpdate(AppScreenNames.TWO_FACTOR_SETUP_PASSWORD);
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
      isFooterDisabled={loading || twoFactorAuthLoading}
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
