import { isValidEmail as isEmailAddress } from '#/core/formats/text';

/** Ignores blanks around the address, which keyboards like to add. */
export function isValidEmail(text: string) {
  return isEmailAddress(text.trim());
}

/** At least eight characters on one line, with a digit and a letter among them. */
export function isValidPassword(text: string) {
  return /^(?=.*\d)(?=.*[a-zA-Z]).{8,}$/.test(text);
}

/** An Indian mobile number without its country code. */
export function isValidPhone(text: string | undefined) {
  return /^[1-9]\d{9}$/.test(text ?? '');
}

/** Whether an entry is far enough along to be called wrong while it is being typed. */
export function isValidEmailOrPhone(text: string) {
  return text.length > 10 || text.includes('@');
}

/** Codes are judged by the server; here only a complete one is told from a half-typed one. */
export function isValidOtp(text: string) {
  return text.length === 6;
}
