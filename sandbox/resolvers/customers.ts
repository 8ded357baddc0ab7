import type { Visit } from '../visit';
import { getMerchantOf } from '../world/merchants';

const DIALLING_CODES = { IN: '91', MY: '60' };

type Order = { merchantId: string; customer: { email: string | null; phone: string | null } };

/** Who pays. Customers live where the shop is, whatever currency they pay in. */
export function showCustomer(order: Order, _args: unknown, { world }: Visit) {
  const { email, phone } = order.customer;
  const countryCode = DIALLING_CODES[getMerchantOf(world, order).country];
  return { email, phone: phone && { number: phone, countryCode } };
}
