import type { MerchantRecord, QrCodeRecord } from './records';

export const QR_CODES_PATH = '/qr-codes/';

/** A code for a single payment closes once it was paid. */
export function isClosed({ usage, paymentIds }: QrCodeRecord) {
  return usage === 'SINGLE_USE' && paymentIds.length > 0;
}

/** What every UPI app reads: whom to pay, how much and what for. */
export function writeUpiAddress({ id, amount, description }: QrCodeRecord, shop: MerchantRecord) {
  const details = {
    pa: `${id.toLowerCase()}@kesb`,
    pn: shop.name.display,
    am: amount && (amount / 100).toFixed(2),
    cu: 'INR',
    tn: description,
  };
  const given = Object.entries(details).filter(([, value]) => value);
  return `upi://pay?${given.map(([name, value]) => `${name}=${encodeURIComponent(value ?? '')}`).join('&')}`;
}
