import { ApolloLink } from '@apollo/client/link';
import { tap } from 'rxjs';
import { captureError } from '#/core/errors/ErrorReporter';
import { getSessionSignal } from './currentSession';
import { handleUnauthorisedResponse } from './unauthorisedResponse';

/** Errors as servers really send them, which may lack fields that the GraphQL standard requires. */
type AnsweredError = { message?: string; extensions?: { status?: number } };

function readMessage(error: unknown) {
  if (typeof error === 'string') return error;
  if (typeof error !== 'object' || error === null) return 'GQL<>Sentry: Unknown error';
  return (error as AnsweredError).message;
}

const readExtensions = (error: unknown) => (error as AnsweredError | null)?.extensions;

/** Whether the server no longer knows the session. */
export const isUnauthorised = (error: unknown) => readExtensions(error)?.status === 401;

function handleError(error: unknown, operation: ApolloLink.Operation, session: AbortSignal) {
  const { client, operationName } = operation;
  const message = readMessage(error);
  if (isUnauthorised(error)) {
    // Requests sent ahead don't sign the user out: the screen's own request gets the same error.
    if (session.aborted || operation.getContext().isAhead) return;
    const extensions = readExtensions(error);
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
