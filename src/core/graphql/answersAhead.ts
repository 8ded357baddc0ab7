import type { ApolloClient } from '@apollo/client';
import { ApolloLink } from '@apollo/client/link';
import { print } from '@apollo/client/utilities';
import { catchError, firstValueFrom, from, tap } from 'rxjs';
import { appStore } from '#/core/store/appStore';

const LONGEST_HOLD_MS = 10_000;

const answers = new Map<string, Promise<ApolloLink.Result>>();

/**
 * By user and merchant too: nobody gets what was asked for another. The whole query counts,
 * since several that ask for different fields share one operation's name.
 */
function nameRequest({ query, variables }: ApolloLink.Operation) {
  const session = [appStore.getString('USER_ID'), appStore.getString('MERCHANT_ID')];
  return JSON.stringify([...session, print(query), variables]);
}

function hold(name: string, answer: Promise<ApolloLink.Result>) {
  const forget = () => {
    if (answers.get(name) === answer) answers.delete(name);
  };
  answers.set(name, answer);
  answer.then(() => setTimeout(forget, LONGEST_HOLD_MS), forget);
}

/**
 * Hands an answer that came ahead to the first who asks for it, and only then does it
 * enter the cache: reading it in takes so long that it would hold up the start.
 */
export const answersAheadLink = new ApolloLink((operation, forward) => {
  if (operation.operationType === 'mutation') {
    // What is asked until then would cross with the change anyway.
    const forgetAll = () => answers.clear();
    return forward(operation).pipe(tap({ next: forgetAll, error: forgetAll }));
  }
  const name = nameRequest(operation);
  if (operation.getContext().isAhead) {
    const answer = firstValueFrom(forward(operation));
    hold(name, answer);
    return from(answer);
  }
  const answer = answers.get(name);
  answers.delete(name);
  return answer ? from(answer).pipe(catchError(() => forward(operation))) : forward(operation);
});

/** Sends a query that a screen is about to ask for. */
export function askAhead(client: ApolloClient, options: ApolloClient.QueryOptions) {
  const context = { isAhead: true, queryDeduplication: false };
  return client.query({ ...options, context, fetchPolicy: 'no-cache' });
}
