import type { ApolloCache } from '@apollo/client/cache';
import { changeWidgets } from '#/features/products/catalogue/changeWidgets';
import { MERCHANT_PAYMENT_HANDLE_QUERY } from '#/graphql/merchantDocuments';

/** As the server answers a handle that was made or changed. */
export type PaymentHandle = {
  title: string | null;
  paymentHandleSlug: string | null;
  url: string | null;
};

/** Puts a new or changed handle in the place of what the cache knows, so that every screen shows it. */
export function rememberPaymentHandle(cache: ApolloCache, handle: PaymentHandle) {
  const paymentHandle = { ...handle, __typename: 'PaymentHandle' as const };

  changeWidgets(cache, (widget) =>
    widget.__typename === 'PaymentHandleWidget'
      ? {
          ...widget,
          paymentHandle: { paymentPageId: null, ...widget.paymentHandle, ...paymentHandle },
        }
      : widget,
  );
  cache.writeQuery({
    query: MERCHANT_PAYMENT_HANDLE_QUERY,
    data: {
      merchantPaymentHandle: {
        __typename: 'MerchantPaymentHandleSuccessResponse',
        paymentHandle,
        code: null,
        success: true,
        message: null,
      },
    },
  });
}
