import { NativeModules } from 'react-native';
import type { PhoneNumberHint } from './phoneNumberHint';

/** Shows the phone's own sheet of known numbers, and waits for the choice. */
export async function askForPhoneNumber(): Promise<PhoneNumberHint> {
  try {
    return await NativeModules.PhoneNumberHintPicker.getPhoneNumbers();
  } catch (error) {
    return { code: (error as { code?: string }).code };
  }
}
