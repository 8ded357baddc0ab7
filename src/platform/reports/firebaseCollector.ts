import { resolveAddress } from '../addresses';
import { postBeyondPage } from './postBeyondPage';

const COLLECTOR_URL = resolveAddress(process.env.EXPO_PUBLIC_FIREBASE_COLLECTOR_URL);

/** In a browser, hands over what the phones give to their vendor's own kit. */
export async function collect(kind: string, content: Record<string, unknown>) {
  if (!COLLECTOR_URL) return;
  try {
    await postBeyondPage(COLLECTOR_URL, JSON.stringify({ kind, ...content }));
  } catch {
    // What the service misses costs the user nothing.
  }
}
