import { useState } from 'react';
import AnalyticsTracker from '#/core/analytics/AnalyticsTracker';
import { createTracker } from '#/core/analytics/createTracker';
import { AppScreenNames } from '#/core/analytics/screenNames';
import { captureError } from '#/core/errors/ErrorReporter';
import AuthStorage from '#/core/store/AuthStorage';
import { AuthBase } from '#/features/auth/components/AuthBase';
import { ChangeableText } from '#/features/auth/components/ChangeableText';
import { PasswordInput } from '#/features/auth/components/PasswordInput';
import { useDeviceAnalytics } from '#/features/auth/session/useDeviceAnalytics';
import { isValidPassword } from '#/features/auth/validators';
import { EMAIL_REGISTER_MUTATION } from '#/features/signUp/documents';
import type { ResultOf } from '#/graphql/graphql';
import { useTranslation } from '#/i18n/i18n';
import { buildConfig } from '#/platform/buildConfig';
import { dismissKeyboard } from '#/platform/input/keyboard';
import { Button } from '#/quarl/old/Button';
import { View } from '#/quarl/old/View';
import { useNavigationContext } from '#/routes/NavigationContext';
import RouteNames from '#/routes/RouteNames';
import { useAppNavigation, useAppRoute } from '#/routes/useAppNavigation';
import { useFailureSnackbar } from '#/shared/components/snackbar/useFailureSnackbar';
import type { SuccessOf } from '#/shared/requests/sendRequest';
import { useRequest } from '#/shared/requests/useRequest';
import { testId } from '#/shared/theme/testIds';
import { getFailureText } from './getFailureText';
import { InvisibleCaptcha } from './InvisibleCaptcha';
import { createFieldEvents, SIGN_UP_FIELD, trackAccountResult } from './signUpEvents';

const screen = AppScreenNames.CREATE_PASSWORD;
const track = createTracker(screen);
const { trackFocus } = createFieldEvents(track, 'Create Password');

type Registration = SuccessOf<ResultOf<typeof EMAIL_REGISTER_MUTATION>>;

/** Gives the new account its password, and has a code sent to its e-mail address. */
export function CreatePassword() {
  const { t } = useTranslation();
  const { email } = useAppRoute<'CreatePassword'>().params;
  const { goBack, navigate } = useAppNavigation();
  const { setStack } = useNavigationContext();
  const showFailure = useFailureSnackbar();
  const { sendDeviceId } = useDeviceAnalytics({ screen });
  const [password, setPassword] = useState('');
  const [errorText, setErrorText] = useState('');
  const [isCaptchaOpen, setIsCaptchaOpen] = useState(false);
  const [registeredPassword, setRegisteredPassword] = useState<string>();
  const registration = useRequest(EMAIL_REGISTER_MUTATION, {
    onSuccess: handleEmailRegistrationSuccess,
    onFailure(failure) {
      const errorMessage = getFailureText(failure, t('signup.tryAgain'));
      trackAccountResult(track, 'Email', errorMessage);
      setErrorText(errorMessage);
    },
  });
  const isBusy = isCaptchaOpen || registration.isSending;

  function handleCreateAccountPress() {
    dismissKeyboard();
    if (!password || isBusy) return;
    setErrorText('');
    if (!isValidPassword(password)) return setErrorText(t('signup.passwordError'));
    // Who has come back from the next page has an account, which only waits for its code.
    if (password === registeredPassword) return navigate(RouteNames.VERIFY_EMAIL, { email });
    const testToken = buildConfig.STAGE === 'QA' && buildConfig.QA_CAPTCHA_TOKEN;
    if (testToken) handleVerifyCaptcha(testToken);
    else setIsCaptchaOpen(true);
  }

  function handleVerifyCaptcha(captcha: string) {
    setIsCaptchaOpen(false);
    track('Sign Up Create Account', 'Request', { type: 'Email', isReferral: 'No' });
    registration.send({
      email,
      password,
      confirmPassword: password,
      captcha,
      captchaMode: 'INVISIBLE',
      verificationMethod: 'EMAIL_OTP',
    });
  }

  function handleCaptchaError() {
    setIsCaptchaOpen(false);
    showFailure(t('signup.captchaError'));
  }

  async function handleEmailRegistrationSuccess({
    token,
    userId,
    merchantId,
    ...answer
  }: Registration) {
    track('Dev-Signup Register Email', 'Success');
    try {
      await AuthStorage.setItem('VERIFY_EMAIL_TOKEN', token ?? '');
      await AuthStorage.setItem('MERCHANT_ID', merchantId);
      await AuthStorage.setItem('USER_ID', userId);
    } catch (error) {
      trackAccountResult(track, 'Email', t('signup.tryAgain'));
      showFailure(t('signup.registerSuccessClientErrorMessage'));
      captureError(error, { tags: { from: 'Signup' } });
      setStack('login');
      return;
    }
    AnalyticsTracker.identify({ id: userId, properties: { merchantId, email: answer.email } });
    sendDeviceId();
    trackAccountResult(track, 'Email');
    setRegisteredPassword(password);
    navigate(RouteNames.VERIFY_EMAIL, { email: answer.email ?? email });
  }

  return (
    <AuthBase>
      <AuthBase.Heading>{t('createPassword.heading')}</AuthBase.Heading>
      <AuthBase.SubTitleContainer>
        <ChangeableText text={`${t('createPassword.subHeading')}${email}`} onChange={goBack} />
      </AuthBase.SubTitleContainer>
      <AuthBase.Body>
        <PasswordInput
          label={t('createPassword.createPassword')}
          helpText={t('createPassword.passwordCondition')}
          value={password}
          onChange={setPassword}
          errorText={errorText}
          onFocus={() => {
            setErrorText('');
            trackFocus();
          }}
          // Counted without the field's name, unlike all others.
          onBlur={() => track('Form Details', 'Filled', SIGN_UP_FIELD)}
          onSubmit={handleCreateAccountPress}
          disabled={isBusy}
          autoComplete="new-password"
          testID={testId('create-password-input')}
        />
        <View height={3} />
        <Button
          size="large"
          block
          disabled={!password || isBusy}
          onClick={handleCreateAccountPress}
        >
          {t('createPassword.createAccount')}
        </Button>
      </AuthBase.Body>
      {isCaptchaOpen && (
        <InvisibleCaptcha
          onToken={handleVerifyCaptcha}
          onError={handleCaptchaError}
          onClose={() => setIsCaptchaOpen(false)}
        />
      )}
    </AuthBase>
  );
}
