import type { Payment } from '#/graphql/Payment';

type SectionFacts = Pick<Payment, 'status' | 'refunds' | 'error'>;

/** What the details of a payment tell beside its id, which depends on how it stands. */
export function getPaymentSections({ status, refunds, error }: SectionFacts) {
  return {
    hasFees: status === 'CAPTURED' || status === 'REFUNDED',
    hasMethodAndNotes: status !== 'PENDING',
    hasError: status === 'FAILED' && Boolean(error),
    hasPartialRefunds: status === 'CAPTURED' && refunds.length > 0,
    hasWholeRefund: status === 'REFUNDED' && refunds.length > 0,
    hasCustomer: status !== 'PENDING' && status !== 'CREATED',
  };
}
