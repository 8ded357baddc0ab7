import type { PaymentRefund } from '#/graphql/Payment';

type Speed = PaymentRefund['speed'];

/** A refund whose speed is not known went, or goes, the normal way. */
export function getRefundSpeed(speed: Speed) {
  const isSlowed = speed?.requested === 'OPTIMUM' && speed.processed === 'NORMAL';
  return {
    label:
      speed?.processed === 'INSTANT'
        ? 'detailsView.refundSpeedInstant'
        : 'detailsView.refundSpeedNormal',
    note: isSlowed ? 'detailsView.refundSpeedInstantToNormalMessage' : undefined,
  } as const;
}
