import type { ApolloClient } from '@apollo/client';
import { appStore } from '#/core/store/appStore';
import type { VariablesOf } from '#/graphql/graphql';
import { MERCHANT_DETAILS_QUERY } from '#/graphql/merchantDocuments';
import { MERCHANT_SELF_SERVE_WORKFLOW_QUERY } from './documents';

/** Loads the merchant's record from the server after a lost answer, and so updates every screen. */
export async function readMerchant(client: ApolloClient) {
  const { data } = await client.query({
    query: MERCHANT_DETAILS_QUERY,
    variables: { id: appStore.getString('MERCHANT_ID') ?? '' },
    fetchPolicy: 'network-only',
  });
  return data?.merchantById;
}

/** Where the merchant's latest request of this kind stands by now. */
export async function readWorkflow(
  client: ApolloClient,
  workflow: VariablesOf<typeof MERCHANT_SELF_SERVE_WORKFLOW_QUERY>['workflow'],
) {
  const { data } = await client.query({
    query: MERCHANT_SELF_SERVE_WORKFLOW_QUERY,
    variables: { workflow },
    fetchPolicy: 'network-only',
  });
  const answer = data?.merchantSelfServeWorkflowStatus;
  if (answer?.__typename !== 'MerchantSelfServeWorkflowStatusSuccessResponse') {
    throw new Error('Nobody can tell where the request stands');
  }
  return answer.selfServeWorkflow ?? null;
}
