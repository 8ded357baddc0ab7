/*
 * Signs in with a code that was sent to a phone. The number and the code's first token come as
 * route params, and useSentCode keeps the current token in a ref. Signing in and resending both
 * read that ref when they are sent, so a token replaced after the screen opened is the one that
 * counts. PhoneCodePage draws the step, while this component supplies the two requests, words
 * their failures and reports the results.
 */
import { addAnalyticsTraces } from '#/core/analytics/AnalyticsTracker';
import { createTracker } from '#/core/analytics/createTracker';
import { AppScreenNames } from '#/core/analytics/screenNames';
import { India } from '#/core/country/countries';
import { constructTranslatedSentence } from '#/core/formats/text';
import { type LoginAttempt, trackLoginResult } from '#/features/auth/loginEvents';
import { useLogin } from '#/features/auth/session/useLogin';
import {
  LOGIN_OTP_RESEND_MUTATION,
  LOGIN_OTP_VERIFY_MUTATION,
} from '#/features/auth/signInDocuments';
import { describeSendingFailure, isCodeUsedUp } from '#/features/auth/verificationErrors';
import { useTranslation } from '#/i18n/i18n';
import { useAppRoute } from '#/routes/useAppNavigation';
import { useSentCode } from '#/shared/codes/useSentCode';
import { useSnackbar } from '#/shared/components/snackbar/useSnackbar';
import { pickSuccess } from '#/shared/requests/sendRequest';
import { useRequest } from '#/shared/requests/useRequest';
import { PhoneCodePage } from './PhoneCodePage';

const track = createTracker(AppScreenNames.LOGIN_PHONE);
const ATTEMPT: LoginAttempt = { credential: 'Login Verify OTP', type: 'Mobile Number' };

export function LoginPhone() {
  const { t } = useTranslation();
  // The default covers only an undefined param; a null would pass through unchanged.
  const { phone, token, countrySelected = India } = useAppRoute<'LoginPhone'>().params;
  const { show } = useSnackbar();
  const code = useSentCode(token);

  const { signIn, isSigningIn, blockModal } = useLogin(LOGIN_OTP_VERIFY_MUTATION, {
    track,
    details: { countrySelected },
    onAccepted() {
      trackLoginResult(track, ATTEMPT);
      addAnalyticsTraces('Login', 'Login Phone Successful', 'info');
    },
    onFailure(failure) {
      // Once the failure says that the code is used up, its token is dropped, so that the next
      // resend doesn't send it again.
      if (isCodeUsedUp(failure.answer)) code.token.current = '';
      trackLoginResult(track, { ...ATTEMPT, errorMessage: failure.message });
      code.refuse(failure);
    },
  });

  const resending = useRequest(LOGIN_OTP_RESEND_MUTATION, {
    subject: null,
    // An answer without a token field gives undefined instead of a success, so onSuccess can read
    // answer.token without checking for the field.
    pick: (answer) => ('token' in answer ? pickSuccess(answer) : undefined),
    onSuccess(answer) {
      code.handleSent(answer.token);
      show({ title: constructTranslatedSentence(t('login.otpResendSuccessful'), [phone]) });
    },
    onFailure: (failure) => code.handleNotSent(failure, describeSendingFailure(failure, t)),
  });

  function handleLoginClick(otp: string) {
    track('Login Verify OTP', 'Entered');
    track('Login', 'Request', { type: 'Mobile Number', isReferral: false });
    // Takes the token from the ref, not from the route params, which still hold the one that the
    // screen was opened with.
    signIn({ phone: { number: phone }, token: code.token.current, otp });
  }

  return (
    <PhoneCodePage
      phone={phone}
      code={code}
      buttonText={isSigningIn ? t('login.loadingLoginButton') : t('login.login')}
      isBusy={isSigningIn || resending.isSending}
      onSubmit={handleLoginClick}
      onResend={() =>
        resending.send({ phone: { number: phone }, token: code.token.current || undefined })
      }
      blockModal={blockModal}
      track={track}
    />
  );
}
