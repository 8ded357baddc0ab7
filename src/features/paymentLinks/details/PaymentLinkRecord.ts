import type { PAYMENT_LINK_BY_ID } from '#/features/paymentLinks/documents';
import type { ResultOf } from '#/graphql/graphql';

/** A link with all that its details tell. */
export type PaymentLinkRecord = NonNullable<ResultOf<typeof PAYMENT_LINK_BY_ID>['paymentLinkById']>;
