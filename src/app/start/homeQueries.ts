/*
 * Sends the home screen's queries through `askAhead` on the shared client. The functions hand no
 * data back; they settle with their requests, and a rejected one rejects the whole.
 */
import { askAhead } from '#/core/graphql/answersAhead';
import GraphQLClient from '#/core/graphql/client';
import { MERCHANT_ACTIVATION_QUERY } from '#/graphql/activationDocuments';
import { PAYMENTS_QUERY } from '#/graphql/paymentDocuments';
import { PAYMENTS_WIDGETS_QUERY } from '#/graphql/widgetDocuments';

/**
 * `prefetch.ts` has the same limit for the same query; if the two differ, so do the variables of
 * the requests.
 */
const RECENT_TRANSACTIONS_LIMIT = 20;

/** The home screen's widgets and the merchant's activation, asked for with the same variables. */
export async function queryHome(merchantId: string) {
  await Promise.all([
    askAhead(GraphQLClient, { query: PAYMENTS_WIDGETS_QUERY }),
    askAhead(GraphQLClient, {
      query: MERCHANT_ACTIVATION_QUERY,
      variables: { id: merchantId },
    }),
  ]);
}

export async function queryRecentPayments() {
  const variables = { offset: 0, limit: RECENT_TRANSACTIONS_LIMIT };
  await askAhead(GraphQLClient, { query: PAYMENTS_QUERY, variables });
}
