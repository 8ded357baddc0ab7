import type { ApolloClient } from '@apollo/client';
import { useQuery } from '@apollo/client/react';
import { isSameMerchant } from '#/core/store/asker';
import type { ResultOf } from '#/graphql/graphql';
import { MERCHANT_PAYMENT_HANDLE_QUERY } from '#/graphql/merchantDocuments';
import i18n from '#/i18n/i18n';
import { useOpenOrders } from '#/shared/orders/openOrders';
import { removePaymentHandleSlugPrefix } from './paymentHandle';

export function findHandle(data?: ResultOf<typeof MERCHANT_PAYMENT_HANDLE_QUERY>) {
  const answer = data?.merchantPaymentHandle;
  return answer && 'paymentHandle' in answer ? answer.paymentHandle : undefined;
}

/** Asks the server, since another device may have changed the handle. */
export async function loadHandle(client: ApolloClient) {
  const { data } = await client.query({
    query: MERCHANT_PAYMENT_HANDLE_QUERY,
    fetchPolicy: 'network-only',
  });
  const handle = findHandle(data);
  if (!handle) throw new Error(i18n.t('common.somethingWentWrong'));
  return handle;
}

/** The handle that the server has named last, if it was asked. */
export function useKnownHandle() {
  const { data } = useQuery(MERCHANT_PAYMENT_HANDLE_QUERY, { fetchPolicy: 'cache-only' });
  return findHandle(data);
}

/** For a screen that was opened with a slug, which may have got a new one since. */
export function useCurrentSlug(given?: string) {
  return removePaymentHandleSlugPrefix(useKnownHandle()?.paymentHandleSlug ?? given);
}

export const ADDRESS_ORDER = 'paymentHandle';

/**
 * Whether a change of the payment handle is still unconfirmed. The old address must not be shared
 * then, because it may belong to another merchant by now.
 */
export function useIsAddressInDoubt() {
  return useOpenOrders().some(({ kind, asker }) => kind === ADDRESS_ORDER && isSameMerchant(asker));
}
