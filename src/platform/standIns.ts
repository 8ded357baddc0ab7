import { resolveAddress } from './addresses';

const STAND_INS_URL = resolveAddress(process.env.EXPO_PUBLIC_DEVICE_STAND_INS_URL);

/**
 * Answers for a device ability that browsers lack, with what a person or a test has set at the
 * sandbox. Without a sandbox the ability is absent.
 */
export async function askStandIn<Answer>(ability: string, absent: Answer): Promise<Answer> {
  if (!STAND_INS_URL) return absent;
  const response = await fetch(`${STAND_INS_URL}/${ability}`);
  // "No content" says that nobody has set an answer.
  return response.status === 200 ? ((await response.json()) as Answer) : absent;
}
