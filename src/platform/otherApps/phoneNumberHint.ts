import { askStandIn } from '../standIns';

/** `code` tells why no number came; a person may just not want to give one. */
export type PhoneNumberHint = { phoneNumber?: string; code?: string };

/** Shows the phone's own sheet of known numbers, and waits for the choice. */
export function askForPhoneNumber() {
  return askStandIn<PhoneNumberHint>('phoneNumberHint', { code: 'NO_PHONE_NUMBER_AVAILABLE' });
}
