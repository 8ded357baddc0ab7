/*
 * Verifies a mobile number in two stages. Submitting only puts the code into checkedOtp, which
 * mounts InvisibleCaptcha; the captcha's token then goes out with the number, the code and
 * code.token.current in one request. An accepted answer goes to takeIn, which identifies the user
 * to analytics, stores the account and returns the function that leads on. A resend hands its new
 * token to the same code object, from which the next verification reads it.
 */
import { useApolloClient } from '@apollo/client/react';
import { useState } from 'react';
import AnalyticsTracker from '#/core/analytics/AnalyticsTracker';
import { createTracker } from '#/core/analytics/createTracker';
import { AppScreenNames } from '#/core/analytics/screenNames';
import { captureError } from '#/core/errors/ErrorReporter';
import { makePhoneNumber } from '#/core/formats/phoneNumbers';
import { constructTranslatedSentence } from '#/core/formats/text';
import { ChangeableText } from '#/features/auth/components/ChangeableText';
import { CodePage } from '#/features/auth/components/CodePage';
import { useDeviceAnalytics } from '#/features/auth/session/useDeviceAnalytics';
import { useSignIn } from '#/features/auth/session/useSignIn';
import { isCodeUsedUp } from '#/features/auth/verificationErrors';
import {
  SEND_OTP_MOBILE_REGISTER_MUTATION,
  VERIFY_MOBILE_OTP_REGISTER_MUTATION,
} from '#/features/signUp/documents';
import { isValidOtp } from '#/features/signUp/isValidOtp';
import type { ResultOf } from '#/graphql/graphql';
import { useTranslation } from '#/i18n/i18n';
import { View } from '#/quarl/old/View';
import { useNavigationContext } from '#/routes/NavigationContext';
import RouteNames from '#/routes/RouteNames';
import { useAppNavigation, useAppRoute } from '#/routes/useAppNavigation';
import { ResendPrompt } from '#/shared/codes/ResendPrompt';
import { useSentCode } from '#/shared/codes/useSentCode';
import { WhatsAppCheckbox } from '#/shared/components/inputs/WhatsAppCheckbox';
import { useFailureSnackbar } from '#/shared/components/snackbar/useFailureSnackbar';
import { useSnackbar } from '#/shared/components/snackbar/useSnackbar';
import type { SuccessOf } from '#/shared/requests/sendRequest';
import { useRequest } from '#/shared/requests/useRequest';
import { testId } from '#/shared/theme/testIds';
import { allowWhatsApp } from './allowWhatsApp';
import { getFailureText } from './getFailureText';
import { InvisibleCaptcha } from './InvisibleCaptcha';
import { LoginPrompt } from './LoginPrompt';
import { pickSentCode } from './pickSentCode';
import { createFieldEvents, trackAccountResult } from './signUpEvents';
import { useNewAccount } from './useNewAccount';

const screen = AppScreenNames.VERIFY_PHONE_NUMBER;
const track = createTracker(screen);
const { trackFocus, trackBlur } = createFieldEvents(track, 'OTP');

type Verification = ResultOf<typeof VERIFY_MOBILE_OTP_REGISTER_MUTATION>;

/**
 * Reports one failure as two results, that of the code and that of the new account, because a
 * single request decides both.
 */
function trackFailure(errorMessage: string) {
  track('Sign Up Verify OTP', 'Result', { status: 'failure', errorMessage });
  trackAccountResult(track, 'Mobile Number', errorMessage);
}

/** Creates the account of whoever proves the mobile number, and goes on with their business. */
export function VerifyPhoneNumber() {
  const { t } = useTranslation();
  const client = useApolloClient();
  const { phoneNumber, token } = useAppRoute<'VerifyPhoneNumber'>().params;
  const { goBack, navigate } = useAppNavigation();
  const { setStack } = useNavigationContext();
  const { show } = useSnackbar();
  const showFailure = useFailureSnackbar();
  const { sendDeviceId } = useDeviceAnalytics({ screen });
  const { storeAccount, introduce, openApp } = useNewAccount(screen);
  // Starts with the token from the route. Requests read code.token.current at the moment they are
  // sent, so they use the latest one.
  const code = useSentCode(token);
  const [wantsWhatsApp, setWantsWhatsApp] = useState(true);
  // The submitted code while it waits for the captcha. Undefined means that no captcha is mounted.
  const [checkedOtp, setCheckedOtp] = useState<string>();
  // Stays true once it is set, so the login prompt remains for as long as this screen does.
  const [mayHaveAccount, setMayHaveAccount] = useState(false);

  const { signIn, isSigningIn } = useSignIn(VERIFY_MOBILE_OTP_REGISTER_MUTATION, {
    accept: takeIn,
    onFailure(failure) {
      // With the token cleared, the next resend passes undefined for it and so asks for a code
      // without referring to the used one.
      if (isCodeUsedUp(failure.answer)) code.token.current = '';
      if (failure.end === 'UNKNOWN') setMayHaveAccount(true);
      // Analytics get the message as it came, while the user gets the text from getFailureText. An
      // empty message from the server is tracked as empty but shown as signup.tryAgain.
      trackFailure(failure.message);
      code.refuse({ ...failure, message: getFailureText(failure, t('signup.tryAgain')) });
    },
  });
  // pickSentCode lets through only an answer that has a token field, which is what onSuccess
  // reads.
  const resending = useRequest(SEND_OTP_MOBILE_REGISTER_MUTATION, {
    subject: null,
    pick: pickSentCode,
    onSuccess(answer) {
      code.handleSent(answer.token ?? '');
      const sent = constructTranslatedSentence(t('login.otpResendSuccessful'), [phoneNumber]);
      show({ title: answer.message || sent });
    },
    onFailure(failure) {
      // A code whose answer was lost may have created the account: then the number is taken.
      if (failure.answer) code.entry.refuseText(getFailureText(failure, t('signup.tryAgain')));
      else code.handleNotSent(failure, failure.message);
    },
  });
  // checkedOtp is part of this because no request is running yet between the submit and the
  // captcha's token.
  const isBusy = checkedOtp !== undefined || resending.isSending || isSigningIn;

  function handleVerifyCaptcha(captcha: string) {
    // Takes the captcha away, but only with the next render. The signIn below still sees the value
    // of this render: if '123456' was submitted, checkedOtp is still '123456' there.
    setCheckedOtp(undefined);
    track('Sign Up Create Account', 'Request', { type: 'Mobile Number' });
    signIn({
      contact: { number: phoneNumber },
      otp: checkedOtp ?? '',
      token: code.token.current,
      captcha,
      captchaMode: 'INVISIBLE',
      signupCampaign: 'EASY_ONBOARDING',
    });
  }

  function handleCaptchaError() {
    // Nothing has been sent to the server yet. Dropping the code unmounts the captcha, so another
    // submit mounts a new one.
    setCheckedOtp(undefined);
    showFailure(t('signup.captchaError'));
    trackAccountResult(track, 'Mobile Number', t('signup.captchaError'));
  }

  // Returns a function in either case: one that opens the app, or one that sets the stack to login
  // when the account can't be used on this device.
  async function takeIn({ user, message }: SuccessOf<Verification>) {
    track('Dev-Signup Verify Otp', 'Success');
    const merchantId = user?.roles[0]?.merchant.id;
    try {
      // Thrown inside the try so that a missing merchant ends like a failed storage. As the catch
      // returns, user and merchantId are known to be set after it.
      if (!user || !merchantId) throw new Error('The new user has no merchant.');
      const number = user.phone?.number;
      // Without a number in the answer, analytics fall back to the one from the route. The contact
      // below stays undefined then, and storeAccount writes '-' for it.
      const phone = number ? makePhoneNumber({ number }) : phoneNumber;
      AnalyticsTracker.identify({ id: user.id, properties: { merchantId, phone } });
      sendDeviceId();
      await storeAccount({ user, merchantId, source: 'PHONE', contact: number });
    } catch (error) {
      // Tracks the message of the accepted answer. The error itself goes to captureError.
      trackFailure(message ?? '');
      showFailure(t('signup.registerSuccessClientErrorMessage'));
      captureError(error, { tags: { from: 'VerifyPhoneNumber' } });
      return () => setStack('login');
    }
    track('Sign Up Verify OTP', 'Result', { status: 'success' });
    trackAccountResult(track, 'Mobile Number');
    // Comes after storeAccount, so the request is made only for an account that this device has
    // stored.
    if (wantsWhatsApp) allowWhatsApp(client);
    await introduce({ user, merchantId });
    return async () => {
      await openApp();
      navigate(RouteNames.ONBOARDING_WEBVIEW);
    };
  }

  // The captcha stands beside the page and is mounted only while a code waits in checkedOtp.
  // Closing it drops the code without a message, which frees the page for another submit.
  return (
    <>
      <CodePage
        heading={t('verifyNumber.heading')}
        subtitle={
          <ChangeableText
            text={`${t('verifyNumber.subHeading')}${phoneNumber}`}
            onChange={goBack}
          />
        }
        code={code}
        isComplete={isValidOtp}
        isBusy={isBusy}
        onSubmit={setCheckedOtp}
        field={{
          onFocus: trackFocus,
          onBlur: trackBlur,
          testID: testId('verify-phone-number-otp-input'),
        }}
        button={{
          children: t('verifyNumber.verify'),
          loading: isSigningIn,
          loadingLabel: t('verifyNumber.verifying'),
        }}
      >
        <ResendPrompt
          question={t('verifyNumber.didNotReceiveOtp')}
          onClick={() =>
            resending.send({
              contact: { number: phoneNumber },
              token: code.token.current || undefined,
            })
          }
          isResending={resending.isSending}
          disabled={isBusy}
        />
        {mayHaveAccount && <LoginPrompt track={track} />}
        <View margin={[3, 0, 2]}>
          <WhatsAppCheckbox checked={wantsWhatsApp} onChange={setWantsWhatsApp} />
        </View>
      </CodePage>
      {checkedOtp !== undefined && (
        <InvisibleCaptcha
          onToken={handleVerifyCaptcha}
          onError={handleCaptchaError}
          onClose={() => setCheckedOtp(undefined)}
        />
      )}
    </>
  );
}
