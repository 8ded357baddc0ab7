import { HOUR } from '../world/days';
import type { MerchantRecord, PaymentRecord, QrCodeRecord } from '../world/records';

/**
 * A code for the till, by which some customers paid, and two codes for a single payment, of which
 * one was paid. The newest stands first.
 */
export function createQrCodes(merchant: MerchantRecord, payments: PaymentRecord[]): QrCodeRecord[] {
  const byUpi = payments.filter(
    ({ merchantId, method, status }) =>
      merchantId === merchant.id &&
      method.__typename === 'PaymentMethodUPITransfer' &&
      status === 'CAPTURED',
  );
  const [latest, ...others] = byUpi.slice(0, 6);
  const first = others.at(-1);
  if (!latest || !first) return [];

  const createCode = (number: number, details: Partial<QrCodeRecord>): QrCodeRecord => ({
    id: `qr_${merchant.id.slice(0, 6)}${String(number).padStart(8, '0')}`,
    merchantId: merchant.id,
    name: null,
    description: null,
    type: 'UPI_QR',
    usage: 'SINGLE_USE',
    amount: latest.amount,
    createdAt: new Date(latest.createdAt.getTime() - HOUR),
    paymentIds: [],
    ...details,
  });
  return [
    createCode(3, { description: 'Repair' }),
    createCode(2, { description: 'Two silk stoles', paymentIds: [latest.id] }),
    createCode(1, {
      usage: 'MULTIPLE_USE',
      amount: null,
      createdAt: new Date(first.createdAt.getTime() - HOUR),
      paymentIds: others.map(({ id }) => id),
    }),
  ];
}
