import type { MerchantRecord } from './records';
import type { WorldData } from './world';

/** The merchant whose payment, link or settlement it is. */
export function getMerchantOf(
  { merchants }: Pick<WorldData, 'merchants'>,
  { merchantId }: { merchantId: string },
): MerchantRecord {
  const merchant = merchants.find(({ id }) => id === merchantId);
  if (!merchant) throw new Error(`There is no merchant ${merchantId}.`);
  return merchant;
}
