/*
 * Builds a logo's URL; a merchant without a logo gets none.
 */
import type { MerchantRecord } from './records';

export const LOGOS_PATH = '/logos';

export const getLogoUrl = ({ logo }: MerchantRecord, origin: string) =>
  logo && `${origin}${LOGOS_PATH}/${logo}`;
