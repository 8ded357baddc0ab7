import type { ApolloClient, OperationVariables } from '@apollo/client';
import { ApolloLink } from '@apollo/client/link';
import { catchError, firstValueFrom, from, type Observable, tap } from 'rxjs';
import { nameRequest } from './nameRequest';
import { refusesSession } from './refusedSession';

const LONGEST_HOLD_MS = 10_000;

const AHEAD = { isAhead: true, asksAlone: true };

const answers = new Map<string, Promise<ApolloLink.Result>>();

function hold(name: string, answer: Promise<ApolloLink.Result>, holdMs: number) {
  const forget = () => {
    if (answers.get(name) === answer) answers.delete(name);
  };
  answers.set(name, answer);
  // An answer with errors isn't in the cache, so it is held until a screen asks for it and can show
  // the error.
  answer.then(({ errors }) => setTimeout(forget, errors ? LONGEST_HOLD_MS : holdMs), forget);
}

/**
 * A request sent ahead can't sign the user out, so the screen has to ask again and get the refusal
 * itself.
 */
async function takeAhead(answer: Observable<ApolloLink.Result>) {
  const result = await firstValueFrom(answer);
  if (refusesSession(result)) throw new Error('The session has ended.');
  return result;
}

/** Gives the answer of a request that was sent ahead to the first screen that asks the same. */
export const answersAheadLink = new ApolloLink((operation, forward) => {
  if (operation.operationType === 'mutation') {
    // Answers from before a change are outdated, as are those that arrive while it is under way.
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
 * Sends a query that a screen will ask soon. The answer is held apart from the cache, for callers
 * that only accept an answer from the server.
 */
export function askAhead<Answer, Variables extends OperationVariables>(
  client: ApolloClient,
  options: ApolloClient.QueryOptions<Answer, Variables>,
) {
  const context = { ...AHEAD, holdMs: LONGEST_HOLD_MS };
  return client.query({ ...options, context, fetchPolicy: 'no-cache' });
}

/**
 * Loads into the cache what a screen will draw next. Later requests for the same go to the server
 * again.
 */
export function loadAhead<Answer, Variables extends OperationVariables>(
  client: ApolloClient,
  options: ApolloClient.QueryOptions<Answer, Variables>,
) {
  const context = { ...AHEAD, holdMs: 0 };
  return client.query({ ...options, context, fetchPolicy: 'network-only' });
}
