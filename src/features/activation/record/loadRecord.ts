import type { ApolloClient } from '@apollo/client';
import AuthStorage from '#/core/store/AuthStorage';
import { MERCHANT_ACTIVATION_QUERY } from '#/graphql/activationDocuments';
import { reloadQueries } from '#/shared/requests/reloadQueries';

/** The merchant's record as the server has it now. */
export async function loadRecord(client: ApolloClient) {
  const id = await AuthStorage.getItem('MERCHANT_ID');
  const { data } = await client.query({
    query: MERCHANT_ACTIVATION_QUERY,
    variables: { id: id ?? '' },
    fetchPolicy: 'network-only',
  });
  if (!data?.merchantById) throw new Error('The merchant has no record.');
  return data.merchantById;
}

/**
 * The record may have changed without this device: it was handed in on another one, or a code has
 * proved the Aadhaar that the refused update was about. The forms then show how it stands.
 */
export function reloadAfterRefusal(client: ApolloClient, { end }: { end: string }) {
  if (end === 'NOT_DONE') reloadQueries(client, [MERCHANT_ACTIVATION_QUERY]);
}
