import { resolveAddress } from './addresses';

const STAND_INS_URL = resolveAddress(process.env.EXPO_PUBLIC_DEVICE_STAND_INS_URL);

/**
 * What a browser's missing device ability answers. The answer is whatever a
 * person or a test has set for it; with nobody to ask, the ability is absent.
 */
export async function askStandIn<Answer>(ability: string, absent: Answer): Promise<Answer> {
  if (!STAND_INS_URL) return absent;
  const response = await fetch(`${STAND_INS_URL}/${ability}`);
  // "No content" says that nobody has set an answer.
  return response.status === 200 ? ((await response.json()) as Answer) : absent;
}
