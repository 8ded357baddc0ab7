import { type TurboModule, TurboModuleRegistry } from 'react-native';

interface Networking extends TurboModule {
  clearCookies(onCleared: (hadCookies: boolean) => void): void;
}

export function readSetCookie(headers: Headers) {
  return headers.get('set-cookie');
}

export function clearCookies() {
  const networking = TurboModuleRegistry.getEnforcing<Networking>('Networking');
  return new Promise<void>((resolve) => networking.clearCookies(() => resolve()));
}
