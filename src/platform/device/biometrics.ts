import { askStandIn } from '../standIns';

export type BiometryKind = 'device' | 'face' | 'touch' | 'none';

export function getBiometryKind() {
  return askStandIn<BiometryKind>('biometryKind', 'none');
}

/** Whether the person proved who they are, by biometrics or the device's own code. */
export function askForPresence(_message: string) {
  return askStandIn('biometricPrompt', false);
}
