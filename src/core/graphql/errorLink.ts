import { ApolloLink } from '@apollo/client/link';
import { tap } from 'rxjs';
import { captureError } from '#/core/errors/ErrorReporter';
import { getSessionSignal } from './currentSession';
import { handleUnauthorisedResponse } from './unauthorisedResponse';

/** What servers send, whatever the standard says an error has to hold. */
type AnsweredError = { message?: string; extensions?: { status?: number } };

function readMessage(error: unknown) {
  if (typeof error === 'string') return error;
  if (typeof error !== 'object' || error === null) return 'GQL<>Sentry: Unknown error';
  return (error as AnsweredError).message;
}

function handleError(
  error: unknown,
  { client, operationName }: ApolloLink.Operation,
  session: AbortSignal,
) {
  const message = readMessage(error);
  const extensions = (error as AnsweredError | null)?.extensions;
  if (extensions?.status === 401) {
    if (session.aborted) return;
    handleUnauthorisedResponse(client, { operationName, message, extensions });
  } else if (message) {
    captureError(message, { tags: { module: 'errorLink', operationName } });
  }
}

/** Reports the errors of an answer, and passes it on to whoever asked. */
export const errorLink = new ApolloLink((operation, forward) => {
  const session = getSessionSignal();
  return forward(operation).pipe(
    tap(({ errors }) => {
      for (const error of errors ?? []) handleError(error, operation, session);
    }),
  );
});
