import type { ApolloClient } from '@apollo/client';
import { PAYMENT_BY_ID_QUERY } from '#/graphql/paymentDocuments';
import i18n from '#/i18n/i18n';

/** The payment as the server has it now, which all that shows it then show, too. */
export async function loadPayment(client: ApolloClient, id: string) {
  const { data, error } = await client.query({
    query: PAYMENT_BY_ID_QUERY,
    variables: { id },
    fetchPolicy: 'network-only',
    // The details show a payment of which some part has failed, so it can also be given back.
    errorPolicy: 'all',
  });
  if (data?.paymentById) return data.paymentById;
  throw error ?? new Error(i18n.t('common.somethingWentWrong'));
}
