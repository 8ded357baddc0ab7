import type { ResultOf } from './graphql';
import type { PAYMENT_BY_ID_QUERY } from './paymentDocuments';

/** A payment with all that its details show. */
export type Payment = NonNullable<ResultOf<typeof PAYMENT_BY_ID_QUERY>['paymentById']>;
export type PaymentRefund = Payment['refunds'][number];
export type PaymentMethod = NonNullable<Payment['method']>;
