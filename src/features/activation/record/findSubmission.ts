import type { ApolloClient } from '@apollo/client';
import type { ActivationData } from '#/graphql/ActivationData';
import { MERCHANT_ACTIVATION_QUERY } from '#/graphql/activationDocuments';

/**
 * The merchant's record, if the server has received the form. The form can't be submitted twice, so
 * after a lost answer the app has to look.
 */
export async function findSubmission(client: ApolloClient, record: ActivationData) {
  const { data } = await client.query({
    query: MERCHANT_ACTIVATION_QUERY,
    variables: { id: record?.id ?? '' },
    fetchPolicy: 'network-only',
  });
  return data?.merchantById?.activation?.isFormLocked ? data.merchantById : null;
}
