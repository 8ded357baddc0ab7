import {
  AuthenticationType,
  authenticateAsync,
  isEnrolledAsync,
  supportedAuthenticationTypesAsync,
} from 'expo-local-authentication';
import { os } from '../os';
import type { BiometryKind } from './biometrics';

export async function getBiometryKind(): Promise<BiometryKind> {
  if (!(await isEnrolledAsync())) return 'none';
  if (os === 'android') return 'device';
  const types = await supportedAuthenticationTypesAsync();
  return types.includes(AuthenticationType.FACIAL_RECOGNITION) ? 'face' : 'touch';
}

/** Whether the person proved who they are, by biometrics or the device's own code. */
export async function askForPresence(message: string) {
  const { success } = await authenticateAsync({ promptMessage: message });
  return success;
}
