import { resolveAddress } from './addresses';

const COLLECTOR_URL = resolveAddress(process.env.EXPO_PUBLIC_FIREBASE_COLLECTOR_URL);

/** In a browser, hands over what the phones give to their vendor's own kit. */
export async function collect(kind: string, content: Record<string, unknown>) {
  if (!COLLECTOR_URL) return;
  const headers = { 'content-type': 'application/json' };
  const body = JSON.stringify({ kind, ...content });
  try {
    await fetch(COLLECTOR_URL, { method: 'POST', headers, body, keepalive: true });
  } catch {
    // What the service misses costs the user nothing.
  }
}
