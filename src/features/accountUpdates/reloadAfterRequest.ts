import type { ApolloClient } from '@apollo/client';
import { type Outcome, reloadQueries } from '#/shared/requests/sendRequest';

/**
 * Has every screen learn where a change stands once the server was asked for it. A refused one
 * may be under review already, asked for elsewhere; without an answer it may have been made.
 */
export function reloadAfterRequest<Data, Result>(
  client: ApolloClient,
  outcome: Outcome<Data, Result>,
) {
  const isLost = outcome.end === 'UNKNOWN';
  reloadQueries(client, [
    'merchantSelfServeWorkflowStatus',
    ...(isLost ? ['merchantById', 'merchantBankDetails'] : []),
  ]);
}
