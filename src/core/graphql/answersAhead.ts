import type { ApolloClient, OperationVariables } from '@apollo/client';
import { ApolloLink } from '@apollo/client/link';
import { print } from '@apollo/client/utilities';
import { catchError, firstValueFrom, from, type Observable, tap } from 'rxjs';
import { appStore } from '#/core/store/appStore';
import type { StorageKey } from '#/core/store/storageKeys';
import { isUnauthorised } from './errorLink';

const LONGEST_HOLD_MS = 10_000;

const answers = new Map<string, Promise<ApolloLink.Result>>();

const SESSION_KEYS: StorageKey[] = ['ORG_ID', 'USER_ID', 'MERCHANT_ID'];

/**
 * By user and merchant too: nobody gets what was asked for another. The whole query counts,
 * since several that ask for different fields share one operation's name.
 */
function nameRequest({ query, variables }: ApolloLink.Operation) {
  const session = SESSION_KEYS.map((key) => appStore.getString(key));
  return JSON.stringify([...session, print(query), variables]);
}

function hold(name: string, answer: Promise<ApolloLink.Result>) {
  const forget = () => {
    if (answers.get(name) === answer) answers.delete(name);
  };
  answers.set(name, answer);
  answer.then(() => setTimeout(forget, LONGEST_HOLD_MS), forget);
}

/** Whoever asks in earnest has to learn from the server itself that the session has ended. */
async function takeAhead(answer: Observable<ApolloLink.Result>) {
  const result = await firstValueFrom(answer);
  if (result.errors?.some(isUnauthorised)) throw new Error('The session has ended.');
  return result;
}

/**
 * Hands an answer that came ahead to the first who asks for it. Only then does it enter the
 * cache: nobody who looks there would take it, and it would be old news to the next who asks.
 */
export const answersAheadLink = new ApolloLink((operation, forward) => {
  if (operation.operationType === 'mutation') {
    // What is asked until then would cross with the change anyway.
    const forgetAll = () => answers.clear();
    return forward(operation).pipe(tap({ next: forgetAll, error: forgetAll }));
  }
  const name = nameRequest(operation);
  if (operation.getContext().isAhead) {
    const answer = takeAhead(forward(operation));
    hold(name, answer);
    return from(answer);
  }
  const answer = answers.get(name);
  answers.delete(name);
  return answer ? from(answer).pipe(catchError(() => forward(operation))) : forward(operation);
});

/** Sends a query that a screen is about to ask for. */
export function askAhead<Answer, Variables extends OperationVariables>(
  client: ApolloClient,
  options: ApolloClient.QueryOptions<Answer, Variables>,
) {
  const context = { isAhead: true, queryDeduplication: false };
  return client.query({ ...options, context, fetchPolicy: 'no-cache' });
}
