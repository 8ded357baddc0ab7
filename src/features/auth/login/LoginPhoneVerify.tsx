/*
 * Takes the code for an unverified number, and a correct one both verifies the number and signs
 * the user in through useLogin. It works like LoginPhone, with the token kept in a ref by
 * useSentCode and the page drawn by PhoneCodePage, but uses other mutations and words its own
 * resend failures. The password from the route serves only the resend; signing in sends the
 * number, the token and the code.
 */
import { createTracker } from '#/core/analytics/createTracker';
import { AppScreenNames } from '#/core/analytics/screenNames';
import { India } from '#/core/country/countries';
import { constructTranslatedSentence } from '#/core/formats/text';
import { type LoginAttempt, trackLoginResult } from '#/features/auth/loginEvents';
import { useLogin } from '#/features/auth/session/useLogin';
import {
  RESEND_ACCOUNT_VERIFICATION_MUTATION,
  VERIFY_ACCOUNT_VERIFICATION_MUTATION,
} from '#/features/auth/signInDocuments';
import { TOO_MANY_CODES } from '#/features/auth/verificationErrors';
import { useTranslation } from '#/i18n/i18n';
import { useAppRoute } from '#/routes/useAppNavigation';
import { useSentCode } from '#/shared/codes/useSentCode';
import { useSnackbar } from '#/shared/components/snackbar/useSnackbar';
import { pickSuccess } from '#/shared/requests/sendRequest';
import { useRequest } from '#/shared/requests/useRequest';
import { PhoneCodePage } from './PhoneCodePage';

const track = createTracker(AppScreenNames.LOGIN_PHONE_VERIFY);
const ATTEMPT: LoginAttempt = { credential: 'Login Verify OTP', type: 'Mobile Number' };

/** Proves a number that nobody has verified yet, and signs in by it. */
export function LoginPhoneVerify() {
  const { t } = useTranslation();
  const {
    phone,
    password,
    token,
    countrySelected = India,
  } = useAppRoute<'LoginPhoneVerify'>().params;
  const { show } = useSnackbar();
  const code = useSentCode(token);

  const { signIn, isSigningIn, blockModal } = useLogin(VERIFY_ACCOUNT_VERIFICATION_MUTATION, {
    track,
    details: { countrySelected },
    onAccepted: () => trackLoginResult(track, ATTEMPT),
    onFailure(failure) {
      // The shared ATTEMPT is copied, not changed, so an error message from one try can't end up
      // in the report of a later one.
      trackLoginResult(track, { ...ATTEMPT, errorMessage: failure.message });
      code.refuse(failure);
    },
  });

  const resending = useRequest(RESEND_ACCOUNT_VERIFICATION_MUTATION, {
    subject: null,
    pick: pickSuccess,
    onSuccess(answer) {
      // A null or empty token is passed on as undefined, which is the same as calling handleSent
      // without a token, as LoginTwoFactorEmail does.
      code.handleSent(answer.token || undefined);
      show({ title: constructTranslatedSentence(t('login.otpResendSuccessful'), [phone]) });
    },
    onFailure(failure) {
      const { answer, message } = failure;
      // Only a resend that got no answer is reported; one that the server turned down sends no
      // event from here.
      if (!answer) track('Login', 'Result', { status: 'failure', failureMessage: message });
      const isTooOften = answer?.errorCode === TOO_MANY_CODES;
      const refusal = t(
        isTooOften ? 'login.accountVerificationMaxAttempts' : 'login.loginErrorMessage',
      );
      // With an answer, the server's own message is never shown: TOO_MANY_CODES gives the text
      // about attempts, any other code the general one. Without an answer, the failure's message
      // is kept.
      code.handleNotSent(failure, answer ? refusal : message);
    },
  });

  function handleVerifyClick(otp: string) {
    track('Login Verify OTP', 'Entered');
    track('Login', 'Request', { type: 'Mobile Number', isReferral: false });
    signIn({ phone: { number: phone }, token: code.token.current, otp });
  }

  return (
    <PhoneCodePage
      phone={phone}
      code={code}
      buttonText={t('login.verificationButtonPhone')}
      isBusy={isSigningIn || resending.isSending}
      onSubmit={handleVerifyClick}
      onResend={() =>
        resending.send({ phone: { number: phone }, password, token: code.token.current })
      }
      blockModal={blockModal}
      track={track}
    />
  );
}
