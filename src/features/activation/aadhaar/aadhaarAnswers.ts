/*
 * Turns the error codes of the captcha and code checks into texts for the person and events for
 * analytics. Codes that mean an outage are told apart from refusals, so callers can test for an
 * outage first and look up a text for the rest.
 */
import { trackOnForm } from '#/features/activation/formEvents';
import type {
  AadhaarCaptchaVerifyErrorTypeEnum,
  AadhaarOtpVerifyErrorTypeEnum,
} from '#/graphql/generated/enums';
import type { TextKey } from '#/i18n/TextKey';

type CaptchaError = AadhaarCaptchaVerifyErrorTypeEnum;
type OtpError = AadhaarOtpVerifyErrorTypeEnum;
type ErrorCode = CaptchaError | OtpError | null | undefined;

/** Where an entry's refusal is shown, and what it says. */
type FieldError = { field: 'aadhaarNumber' | 'aadhaarCaptcha'; text: TextKey };

/**
 * Codes without an entry here get the general error from `getCaptchaError`.
 */
const CAPTCHA_ERRORS: { [code in CaptchaError]?: FieldError } = {
  INVALID_AADHAAR_NUMBER: { field: 'aadhaarNumber', text: 'activation.aadhaarNumberInvalid' },
  MOBILE_NOT_LINKED: { field: 'aadhaarNumber', text: 'activation.aadhaarNumberNotLinked' },
  INVALID_CAPTCHA: { field: 'aadhaarCaptcha', text: 'activation.aadhaarCaptchaInvalid' },
};

/**
 * INVALID_CAPTCHA is shown at the captcha field, for example, while null, undefined or an unlisted
 * code puts the general error at the number field.
 */
export const getCaptchaError = (code: CaptchaError | null | undefined): FieldError =>
  (code && CAPTCHA_ERRORS[code]) ?? {
    field: 'aadhaarNumber',
    text: 'activation.aadhaarGenericError',
  };

export const getOtpError = (code: OtpError | null | undefined): TextKey =>
  code === 'INCORRECT_OTP' ? 'activation.aadhaarOTPInvalid' : 'activation.aadhaarGenericError';

/** Whether nobody can be verified at the moment. */
export const isAadhaarServiceDown = (code: ErrorCode) =>
  code === 'NO_PROVIDER_ERROR' || code === 'UIDAI_DOWNTIME_ERROR' || code === 'TIME_OUT_ERROR';

type CheckOutcome =
  | { end: 'DONE' }
  | { end: 'NOT_DONE' | 'UNKNOWN'; message: string; answer?: { errorCode: ErrorCode } };

export function trackCheck(objectName: string, outcome: CheckOutcome) {
  if (outcome.end === 'DONE') return trackOnForm(objectName, 'Result', { status: 'success' });
  const { answer, message } = outcome;
  // An answer's code is reported even when it is null. The message is used only if no answer came
  // at all.
  const reason = answer ? { failure: answer.errorCode } : { failureReason: message };
  trackOnForm(objectName, 'Result', { status: 'failure', ...reason });
  // Downtime is reported twice: as a failed check above and as an event of its own here.
  if (answer?.errorCode === 'UIDAI_DOWNTIME_ERROR') {
    trackOnForm('Aadhaar EKYC Server Downtime', 'Result');
  }
}
