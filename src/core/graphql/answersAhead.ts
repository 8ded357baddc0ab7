import type { ApolloClient, OperationVariables } from '@apollo/client';
import { ApolloLink } from '@apollo/client/link';
import { catchError, firstValueFrom, from, type Observable, tap } from 'rxjs';
import { isUnauthorised } from './errorLink';
import { nameRequest } from './nameRequest';

const LONGEST_HOLD_MS = 10_000;

const AHEAD = { isAhead: true, asksAlone: true };

const answers = new Map<string, Promise<ApolloLink.Result>>();

function hold(name: string, answer: Promise<ApolloLink.Result>, holdMs: number) {
  const forget = () => {
    if (answers.get(name) === answer) answers.delete(name);
  };
  answers.set(name, answer);
  // An error enters no cache, and the next who asks has to learn of it.
  answer.then(({ errors }) => setTimeout(forget, errors ? LONGEST_HOLD_MS : holdMs), forget);
}

/** Whoever asks in earnest has to learn from the server itself that the session has ended. */
async function takeAhead(answer: Observable<ApolloLink.Result>) {
  const result = await firstValueFrom(answer);
  if (result.errors?.some(isUnauthorised)) throw new Error('The session has ended.');
  return result;
}

/** Hands an answer that came ahead to the first who asks for it. */
export const answersAheadLink = new ApolloLink((operation, forward) => {
  if (operation.operationType === 'mutation') {
    // What is asked until then would cross with the change anyway.
    const forgetAll = () => answers.clear();
    return forward(operation).pipe(tap({ next: forgetAll, error: forgetAll }));
  }
  const name = nameRequest(operation);
  const { isAhead, holdMs } = operation.getContext();
  if (isAhead) {
    const answer = takeAhead(forward(operation));
    hold(name, answer, holdMs);
    return from(answer);
  }
  const answer = answers.get(name);
  answers.delete(name);
  return answer ? from(answer).pipe(catchError(() => forward(operation))) : forward(operation);
});

/**
 * Sends a query that is about to be asked. The answer waits for that outside the cache, where
 * nobody would take it who has to hear it from the server.
 */
export function askAhead<Answer, Variables extends OperationVariables>(
  client: ApolloClient,
  options: ApolloClient.QueryOptions<Answer, Variables>,
) {
  const context = { ...AHEAD, holdMs: LONGEST_HOLD_MS };
  return client.query({ ...options, context, fetchPolicy: 'no-cache' });
}

/** Has in the cache what a screen is about to draw. Who asks after that gets a newer answer. */
export function loadAhead<Answer, Variables extends OperationVariables>(
  client: ApolloClient,
  options: ApolloClient.QueryOptions<Answer, Variables>,
) {
  const context = { ...AHEAD, holdMs: 0 };
  return client.query({ ...options, context, fetchPolicy: 'network-only' });
}
