/*
 * Sends the number and sorts the answer into three ways: a token leads to the code screen, an
 * unverified number to the password screen, and the rest is refused at the entry field. Each way
 * tracks 'Initiated' once, and only after the answer has come, because the event carries the
 * error.
 */
import type { Tracker } from '#/core/analytics/createTracker';
import type { Country } from '#/core/country/countries';
import { LOGIN_OTP_MUTATION } from '#/features/auth/landingDocuments';
import { describeSendingFailure, readErrorCode } from '#/features/auth/verificationErrors';
import { useTranslation } from '#/i18n/i18n';
import RouteNames from '#/routes/RouteNames';
import { useAppNavigation } from '#/routes/useAppNavigation';
import type { JudgedEntry } from '#/shared/components/inputs/useJudgedEntry';
import { useRequest } from '#/shared/requests/useRequest';

type PhoneLoginOptions = {
  track: Tracker;
  countrySelected: Country;
  /** The field that the number stands in. */
  entry: JudgedEntry;
};

/** Has a code sent to a mobile number, and goes on to where the user enters it. */
export function usePhoneLogin({ track, countrySelected, entry }: PhoneLoginOptions) {
  const { t } = useTranslation();
  const { navigate } = useAppNavigation();

  const { send, isSending } = useRequest(LOGIN_OTP_MUTATION, {
    subject: null,
    pick: (answer) => ('token' in answer ? answer : undefined),
    onSuccess({ token }, { phone }) {
      trackInitiated();
      const params = { phone: phone.number, token: token ?? '', countrySelected };
      navigate(RouteNames.LOGIN_PHONE, params);
    },
    onFailure(failure, { phone }) {
      const errorCode = readErrorCode(failure.answer);
      // Not a dead end: the user can go on with a password, so this is tracked without an error
      // and the field shows no refusal.
      if (errorCode === 'BAD_REQUEST_CONTACT_MOBILE_NOT_VERIFIED') {
        trackInitiated();
        navigate(RouteNames.LOGIN_PHONE_PASSWORD, { phone: phone.number, countrySelected });
        return;
      }
      // Only in this case is the shown reason also the one tracked, and the answer passed on to
      // the field. Otherwise analytics gets the failure's own message.
      const isWrongNumber = errorCode === 'BAD_REQUEST_MULTIPLE_ACCOUNTS_ASSOCIATED';
      const reason = describeSendingFailure(failure, t);
      trackInitiated(isWrongNumber ? reason : failure.message);
      entry.refuse({ message: reason, answer: isWrongNumber ? failure.answer : undefined });
    },
  });

  function trackInitiated(errorMessage?: string) {
    // Without a message the spread adds nothing, so the property is absent instead of undefined.
    track('Login', 'Initiated', { type: 'Mobile Number', ...(errorMessage && { errorMessage }) });
  }

  return {
    loginWithPhone: (phone: string) => send({ phone: { number: phone } }),
    isSendingOtp: isSending,
  };
}
