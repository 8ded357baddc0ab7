/*
 * Registers an e-mail address with a chosen password. A press of the button opens the captcha,
 * whose token starts the registration; storeRegistration then saves the token and the ids, and
 * returns the navigation to take as a function. Failures go two ways: a refused registration is
 * written at the password field, while captcha and storage trouble appear in a snackbar. The
 * registered password is remembered for a user who comes back from the code page.
 */
import { useState } from 'react';
import AnalyticsTracker from '#/core/analytics/AnalyticsTracker';
import { createTracker } from '#/core/analytics/createTracker';
import { AppScreenNames } from '#/core/analytics/screenNames';
import { captureError } from '#/core/errors/ErrorReporter';
import AuthStorage from '#/core/store/AuthStorage';
import { AuthBase } from '#/features/auth/components/AuthBase';
import { ChangeableText } from '#/features/auth/components/ChangeableText';
import { PasswordStep } from '#/features/auth/components/PasswordStep';
import { useDeviceAnalytics } from '#/features/auth/session/useDeviceAnalytics';
import { useSignIn } from '#/features/auth/session/useSignIn';
import { EMAIL_REGISTER_MUTATION } from '#/features/signUp/documents';
import type { ResultOf } from '#/graphql/graphql';
import { useTranslation } from '#/i18n/i18n';
import { buildConfig } from '#/platform/buildConfig';
import { View } from '#/quarl/old/View';
import { useNavigationContext } from '#/routes/NavigationContext';
import RouteNames from '#/routes/RouteNames';
import { useAppNavigation, useAppRoute } from '#/routes/useAppNavigation';
import { useJudgedEntry } from '#/shared/components/inputs/useJudgedEntry';
import { useFailureSnackbar } from '#/shared/components/snackbar/useFailureSnackbar';
import type { SuccessOf } from '#/shared/requests/sendRequest';
import { testId } from '#/shared/theme/testIds';
import { getFailureText } from './getFailureText';
import { InvisibleCaptcha } from './InvisibleCaptcha';
import { LoginPrompt } from './LoginPrompt';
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
  const password = useJudgedEntry();
  const [isCaptchaOpen, setIsCaptchaOpen] = useState(false);
  // Undefined until a registration succeeds, so the first press cannot match it.
  const [registeredPassword, setRegisteredPassword] = useState<string>();
  // Once true it is not taken back: the login link stays as long as the page does.
  const [mayHaveAccount, setMayHaveAccount] = useState(false);
  const registration = useSignIn(EMAIL_REGISTER_MUTATION, {
    accept: storeRegistration,
    onFailure(failure) {
      const errorMessage = getFailureText(failure, t('signup.tryAgain'));
      trackAccountResult(track, 'Email', errorMessage);
      // An earlier request may have created the account, so the page offers the login as well.
      setMayHaveAccount(true);
      // Shown at the password field even where the address is what was refused, since this page
      // has no other field.
      password.refuseText(errorMessage);
    },
  });
  // Covers both halves of an attempt: waiting for the captcha, then waiting for the server.
  const isBusy = isCaptchaOpen || registration.isSigningIn;

  function handleCreateAccountPress(typed: string) {
    // With the same password the user has come back from the next page, and the account exists.
    if (typed === registeredPassword) return navigate(RouteNames.VERIFY_EMAIL, { email });
    const testToken = buildConfig.STAGE === 'QA' && buildConfig.QA_CAPTCHA_TOKEN;
    // Outside the QA stage testToken is false, and in QA it is falsy unless a token is configured,
    // so in both cases the captcha opens.
    if (testToken) handleVerifyCaptcha(testToken);
    else setIsCaptchaOpen(true);
  }

  function handleVerifyCaptcha(captcha: string) {
    // Closing unmounts the captcha, which clears its loading timer and keeps it from giving a
    // second answer.
    setIsCaptchaOpen(false);
    track('Sign Up Create Account', 'Request', { type: 'Email', isReferral: 'No' });
    registration.signIn({
      email,
      password: password.value,
      confirmPassword: password.value,
      captcha,
      captchaMode: 'INVISIBLE',
      verificationMethod: 'EMAIL_OTP',
    });
  }

  function handleCaptchaError() {
    setIsCaptchaOpen(false);
    showFailure(t('signup.captchaError'));
  }

  // Takes over once the registration is accepted. Its result is a function, so that navigation is
  // left to the caller and comes after the saving and the tracking. The second parameter holds
  // what was sent, which is what registeredPassword must remember, whatever the field holds by
  // then.
  async function storeRegistration(
    { token, userId, merchantId, ...answer }: Registration,
    registered: { password: string },
  ) {
    track('Dev-Signup Register Email', 'Success');
    try {
      // Awaited one by one: if the second write fails, the third is not tried and the first value
      // stays stored.
      await AuthStorage.setItem('VERIFY_EMAIL_TOKEN', token ?? '');
      await AuthStorage.setItem('MERCHANT_ID', merchantId);
      await AuthStorage.setItem('USER_ID', userId);
    } catch (error) {
      trackAccountResult(track, 'Email', t('signup.tryAgain'));
      showFailure(t('signup.registerSuccessClientErrorMessage'));
      captureError(error, { tags: { from: 'Signup' } });
      // The account exists on the server by now, so registering again would be refused; the login
      // is the way on.
      return () => setStack('login');
    }
    AnalyticsTracker.identify({ id: userId, properties: { merchantId, email: answer.email } });
    sendDeviceId();
    trackAccountResult(track, 'Email');
    return () => {
      setRegisteredPassword(registered.password);
      // An answer without an address falls back to the one from the route, which is also the one
      // that was sent.
      navigate(RouteNames.VERIFY_EMAIL, { email: answer.email ?? email });
    };
  }

  return (
    <AuthBase>
      <AuthBase.Heading>{t('createPassword.heading')}</AuthBase.Heading>
      <AuthBase.SubTitleContainer>
        <ChangeableText text={`${t('createPassword.subHeading')}${email}`} onChange={goBack} />
      </AuthBase.SubTitleContainer>
      <AuthBase.Body>
        <PasswordStep
          entry={password}
          invalidText={t('signup.passwordError')}
          isBusy={isBusy}
          onSubmit={handleCreateAccountPress}
          field={{
            label: t('createPassword.createPassword'),
            helpText: t('createPassword.passwordCondition'),
            autoComplete: 'new-password',
            onFocus: trackFocus,
            // Reports expect this event without the field's name.
            onBlur: () => track('Form Details', 'Filled', SIGN_UP_FIELD),
            testID: testId('create-password-input'),
          }}
          button={{ children: t('createPassword.createAccount') }}
        >
          {mayHaveAccount ? <LoginPrompt track={track} /> : <View height={3} />}
        </PasswordStep>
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
