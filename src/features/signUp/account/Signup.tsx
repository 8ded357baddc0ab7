/*
 * Takes a mobile number, an e-mail address or a Google account and sends each down its own path. A
 * number has a code sent first and moves on only when that succeeds; an address goes on to the
 * password page without a request; Google is left to useGoogleSignup. The field's text and error
 * live in useContactEntry, and one isBusy spans the code request and Google so that neither starts
 * during the other. While onboarding is paused, a sheet comes up first.
 */
import { useEffect, useState } from 'react';
import { createTracker } from '#/core/analytics/createTracker';
import { AppScreenNames } from '#/core/analytics/screenNames';
import { useSheetView } from '#/core/analytics/useSheetView';
import { RemoteConfig } from '#/core/remoteConfig/RemoteConfig';
import { RemoteConfigKeys } from '#/core/remoteConfig/remoteConfigKeys';
import { AccountNotFoundModal } from '#/features/auth/components/AccountNotFoundModal';
import { AuthBase } from '#/features/auth/components/AuthBase';
import { GoogleSignInButton } from '#/features/auth/components/GoogleSignInButton';
import { LoginBlockModal } from '#/features/auth/components/LoginBlockModal';
import { OrDivider } from '#/features/auth/components/OrDivider';
import { TermsLine } from '#/features/auth/login/TermsLine';
import { useContactEntry } from '#/features/auth/login/useContactEntry';
import { isValidEmail, isValidPhone } from '#/features/auth/validators';
import { SEND_OTP_MOBILE_REGISTER_MUTATION } from '#/features/signUp/documents';
import { useTranslation } from '#/i18n/i18n';
import { dismissKeyboard } from '#/platform/input/keyboard';
import { Button } from '#/quarl/old/Button';
import { Text } from '#/quarl/old/Text';
import { TextInput } from '#/quarl/old/TextInput';
import RouteNames from '#/routes/RouteNames';
import { useAppNavigation } from '#/routes/useAppNavigation';
import { useRequest } from '#/shared/requests/useRequest';
import { testId } from '#/shared/theme/testIds';
import { getFailureText } from './getFailureText';
import { LoginPrompt } from './LoginPrompt';
import { OnboardingPausedBottomSheet } from './OnboardingPausedBottomSheet';
import { pickSentCode } from './pickSentCode';
import { createFieldEvents } from './signUpEvents';
import { useGoogleSignup } from './useGoogleSignup';

const track = createTracker(AppScreenNames.SIGNUP);
const { trackFocus, trackBlur } = createFieldEvents(track, 'Mobile number or email ID');

/** Begins a new account, by mobile number, e-mail address or Google account. */
export function Signup() {
  const { t } = useTranslation();
  const { navigate } = useAppNavigation();
  // The initialiser runs once per mount, so a later change of the remote value has no effect here.
  // With the value true, isPauseTold starts as false and the sheet shows; with false there is
  // nothing to tell.
  const [isPauseTold, setIsPauseTold] = useState(
    () => !RemoteConfig.getValue(RemoteConfigKeys.FEATURE_ENABLE_PAUSE_ACTIVATION),
  );
  const entry = useContactEntry({
    screen: AppScreenNames.SIGNUP,
    invalidText: t('signup.emailValidationError'),
  });
  const google = useGoogleSignup();
  const codeRequest = useRequest(SEND_OTP_MOBILE_REGISTER_MUTATION, {
    subject: null,
    pick: pickSentCode,
    // Uses the number that was sent rather than the field's present text, since token and number
    // have to belong together.
    onSuccess: ({ token }, { contact }) =>
      navigate(RouteNames.VERIFY_PHONE_NUMBER, { phoneNumber: contact.number, token: token ?? '' }),
    onFailure(failure) {
      // Told at the field, so a number that is already taken is reported where it was entered;
      // only the message is replaced in the failure.
      entry.refuse({ ...failure, message: getFailureText(failure, t('signup.tryAgain')) });
    },
  });
  const isBusy = codeRequest.isSending || google.isBusy;

  useEffect(() => track('Sign Up', 'Displayed'), []);
  // Counts a view under Signup's name while the sheet is open, besides the one the sheet reports
  // for itself.
  useSheetView({
    isVisible: !isPauseTold,
    screen: AppScreenNames.SIGNUP,
    title: t('onboardingPaused.headerTitle'),
  });

  function handleNext() {
    dismissKeyboard();
    // The field's submit key gets here past the disabled button, so these checks are repeated.
    if (!entry.value || isBusy) return;
    entry.clearError();
    // Trimmed after the check for emptiness: a lone space passes that check and is left to the
    // validators, while a number typed with a trailing space goes on without it.
    const contact = entry.value.trim();
    if (isValidPhone(contact)) codeRequest.send({ contact: { number: contact } });
    else if (isValidEmail(contact)) navigate(RouteNames.CREATE_PASSWORD, { email: contact });
    else entry.refuseText(t('signup.emailValidationError'));
  }

  return (
    <AuthBase>
      <AuthBase.Heading>{t('signup.heading')}</AuthBase.Heading>
      <AuthBase.SubTitleContainer>
        <Text>{t('signup.subHeading')}</Text>
      </AuthBase.SubTitleContainer>
      <AuthBase.Body>
        <TextInput
          {...entry.fieldProps}
          label={t('signup.mobileOrEmailInputLabel')}
          onFocus={() => {
            // These handlers come after the spread and replace the entry's own, so each has to
            // call the entry's as well.
            trackFocus();
            entry.fieldProps.onFocus();
          }}
          onBlur={() => {
            trackBlur();
            entry.fieldProps.onBlur();
          }}
          onSubmit={handleNext}
          returnKeyType="done"
          disabled={isBusy}
          testID={testId('signup-input')}
        />
        <LoginPrompt track={track} />
        <Button
          size="large"
          block
          disabled={!entry.value || isBusy || Boolean(entry.fieldProps.errorText)}
          onClick={handleNext}
          testID={testId('create-account-button')}
        >
          {t('signup.primaryButtonText')}
        </Button>
      </AuthBase.Body>
      <AuthBase.Footer>
        <OrDivider />
        <GoogleSignInButton
          title={t('signup.googleButtonText')}
          onClick={google.signUpWithGoogle}
          disabled={isBusy}
        />
        <TermsLine
          webView={RouteNames.WEBVIEW_SIGNUP}
          onOpen={(page) => track('WebViewSignup', page)}
        />
      </AuthBase.Footer>
      <AccountNotFoundModal
        visible={Boolean(google.unknownEmail)}
        email={google.unknownEmail}
        advice={t('login.errorAccountNotFoundVisitText')}
        onClose={google.forgetUnknownEmail}
      />
      <LoginBlockModal {...google.blockModal} />
      <OnboardingPausedBottomSheet
        visible={!isPauseTold}
        handleClose={() => setIsPauseTold(true)}
      />
    </AuthBase>
  );
}
