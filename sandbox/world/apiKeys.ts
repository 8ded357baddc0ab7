import type { MerchantRecord } from './records';

/** Keys are for those who take payments, once the company knows on which website. */
export function hasKeyAccess({ activation, business }: MerchantRecord) {
  return activation.isActivated && business.websites.some(({ value }) => value);
}
