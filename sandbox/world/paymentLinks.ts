/*
 * Works out what a payment link has collected, its status and its address. The status isn't
 * stored: it follows from the listed payments, the link's dates and the world's clock at each
 * call.
 */
import type { SchemaType } from '../schemaTypes';
import type { PaymentLinkRecord } from './records';
import type { World } from './world';

type Moment = Pick<World, 'payments' | 'now'>;

/** A payment link, or a QR code. */
type Request = Pick<PaymentLinkRecord, 'paymentIds'>;

export function getPayments({ payments }: Moment, { paymentIds }: Request) {
  return payments.filter(({ id }) => paymentIds.includes(id));
}

export function getPaidAmount(world: Moment, request: Request): number {
  return getPayments(world, request).reduce((total, { amount }) => total + amount, 0);
}

export function getStatus(
  world: Moment,
  link: PaymentLinkRecord,
): SchemaType<'PaymentLinkStatusEnum'> {
  const paid = getPaidAmount(world, link);
  // The first match wins, so deletion and cancellation hide even a full payment, and a full
  // payment outlasts the expiry. With 200 paid of 500, the link is PARTIALLY_PAID until
  // `expireBy`, and EXPIRED from that moment on.
  if (link.deletedAt) return 'DELETED';
  if (link.cancelledAt) return 'CANCELLED';
  if (paid >= link.amount) return 'PAID';
  if (link.expireBy && link.expireBy <= world.now()) return 'EXPIRED';
  return paid > 0 ? 'PARTIALLY_PAID' : 'CREATED';
}

export function getUrl({ id }: PaymentLinkRecord, country: 'IN' | 'MY') {
  const brand = country === 'MY' ? 'ondrel' : 'kestrane';
  return `https://pay.${brand}.test/l/${id.replace('plink_', '')}`;
}
