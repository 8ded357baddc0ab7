import type { ApolloClient, OperationVariables, TypedDocumentNode } from '@apollo/client';
import { isSessionOver } from '#/core/graphql/unauthorisedResponse';
import { getAsker } from '#/core/store/asker';
import { wait } from '#/core/timeLimit';
import {
  type Outcome,
  type RequestOptions,
  type SuccessOf,
  sendRequest,
  unknownEnd,
} from './sendRequest';

/**
 * Looks in the server's record for what a change has done, and fails when it can't look. For
 * changes that can't be asked for twice: after a lost answer nothing is sent before that.
 */
export type Find<Variables, Result> = (variables: Variables) => Promise<Result | null | undefined>;

const SECOND_LOOK_MS = 2000;

/** When a connection breaks, the server may still be at work, and out of reach. */
async function lookTwice<Result>(look: () => Promise<Result | null | undefined>) {
  const result = await look().catch(() => undefined);
  if (result != null) return result;
  await wait(SECOND_LOOK_MS);
  return look().catch(() => undefined);
}

/** What was sent and got no answer. The screen may have closed before the user tries again. */
const unanswered = new Set<string>();

/** Sends a change, unless the record shows that it was made by an earlier try without an answer. */
export async function sendOnce<
  Data,
  Variables extends OperationVariables,
  Result = SuccessOf<Data>,
>(
  client: ApolloClient,
  mutation: TypedDocumentNode<Data, Variables>,
  variables: Variables,
  { find, ...options }: RequestOptions<Data, Result> & { find: Find<Variables, Result> },
): Promise<Outcome<Data, Result>> {
  const change = JSON.stringify([mutation, variables, getAsker()]);
  const endAs = (result: Result) => {
    unanswered.delete(change);
    return { end: 'DONE' as const, result };
  };

  if (unanswered.has(change)) {
    try {
      const result = await find(variables);
      if (result != null) return endAs(result);
    } catch (error) {
      return { ...unknownEnd(), isSignedOut: await isSessionOver(error) };
    }
  }
  const outcome = await sendRequest(client, mutation, variables, options);
  if (outcome.end === 'DONE') return endAs(outcome.result);
  if (outcome.end === 'UNKNOWN') unanswered.add(change);
  // After a lost answer a refusal may only say that the work is done.
  if (!unanswered.has(change)) return outcome;
  const result = await lookTwice(() => find(variables));
  return result == null ? outcome : endAs(result);
}
