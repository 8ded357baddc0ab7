import { NativeModules } from 'react-native';

/** In development, one that begins with "/" lies on the server that has sent the app to the phone. */
export function resolveAddress(address: string | undefined): string {
  if (!address?.startsWith('/')) return address ?? '';
  const { scriptURL } = NativeModules.SourceCode.getConstants();
  return new URL(address, scriptURL).href;
}
