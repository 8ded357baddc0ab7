import type { SchemaType } from '../schemaTypes';
import type { PaymentLinkRecord, PaymentRecord } from './records';
import type { World } from './world';

type Moment = Pick<World, 'payments' | 'now'>;

export function getPayments(
  { payments }: Moment,
  { paymentIds }: Pick<PaymentLinkRecord, 'paymentIds'>,
) {
  return payments.filter(({ id }) => paymentIds.includes(id));
}

export function getPaidAmount(world: Moment, link: PaymentLinkRecord): number {
  return getPayments(world, link).reduce(
    (total: number, { amount }: PaymentRecord) => total + amount,
    0,
  );
}

export function getStatus(
  world: Moment,
  link: PaymentLinkRecord,
): SchemaType<'PaymentLinkStatusEnum'> {
  const paid = getPaidAmount(world, link);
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
