import { removeSeparators } from './removeSeparators';

/** A number as people copy it: in groups, and with the code of the merchant's own country. */
export function readPhoneNumber(text: string, callingCode: string) {
  const number = removeSeparators('', text);
  return number.startsWith(callingCode) ? number.slice(callingCode.length) : number;
}
