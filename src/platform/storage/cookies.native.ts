import { type TurboModule, TurboModuleRegistry } from 'react-native';

interface Networking extends TurboModule {
  clearCookies(onCleared: (hadCookies: boolean) => void): void;
}

export function readSetCookie(headers: Headers) {
  return headers.get('set-cookie');
}

/** Without "omit", an iPhone would add the jar's cookies to these, and Android take the jar's alone. */
export function bringCookies(cookies: string) {
  return { credentials: 'omit', headers: { cookie: cookies } } as const;
}

export function clearCookies() {
  const networking = TurboModuleRegistry.getEnforcing<Networking>('Networking');
  return new Promise<void>((resolve) => networking.clearCookies(() => resolve()));
}
