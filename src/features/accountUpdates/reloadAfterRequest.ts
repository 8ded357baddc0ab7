import type { ApolloClient } from '@apollo/client';
import { reloadQueries } from '#/shared/requests/reloadQueries';
import type { Outcome } from '#/shared/requests/sendRequest';

/**
 * Has every screen learn where a change stands once the server has decided. A refused one may be
 * under review already, asked for elsewhere.
 */
export function reloadAfterRequest<Data, Result>(
  client: ApolloClient,
  outcome: Outcome<Data, Result>,
) {
  if (outcome.end !== 'DONE' && !outcome.answer) return;
  reloadQueries(client, ['merchantSelfServeWorkflowStatus', 'merchantBankDetails']);
}
