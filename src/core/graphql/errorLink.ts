import { ApolloLink } from '@apollo/client/link';
import { tap } from 'rxjs';
import { captureError } from '#/core/errors/ErrorReporter';
import { getSessionSignal } from './currentSession';
import { isSessionRefused, isUnauthorised, mayRefuseSession } from './refusedSession';
import { handleUnauthorisedResponse, verifyRefusal } from './unauthorisedResponse';

/** Errors as servers really send them, which may lack fields that the GraphQL standard requires. */
type AnsweredError = { message?: string; extensions?: object };

function readMessage(error: unknown) {
  if (typeof error === 'string') return error;
  if (typeof error !== 'object' || error === null) return 'GQL<>Sentry: Unknown error';
  return (error as AnsweredError).message;
}

/** Reports the errors of an answer, and passes it on to whoever asked. */
export const errorLink = new ApolloLink((operation, forward) => {
  const { client, operationName } = operation;
  const session = getSessionSignal();

  /** A request sent ahead signs nobody out: the screen's own request gets the same error. */
  const endsSession = () => {
    const { isAhead, isFarewell, isVerification } = operation.getContext();
    return !session.aborted && !isAhead && !isFarewell && !isVerification;
  };

  const verify = (message: string | undefined, extensions?: object) => {
    // Whoever asks about the session itself also reads the refusal.
    if (!endsSession() || operationName === 'userAuthentication') return;
    verifyRefusal(client, { operationName, message, extensions });
  };

  function handleError(error: unknown) {
    const message = readMessage(error);
    const extensions = (error as AnsweredError | null)?.extensions;
    if (isUnauthorised(error)) {
      if (endsSession()) handleUnauthorisedResponse(client, { operationName, message, extensions });
      return;
    }
    if (mayRefuseSession(error)) verify(message, extensions);
    if (message) captureError(message, { tags: { module: 'errorLink', operationName } });
  }

  return forward(operation).pipe(
    tap({
      next: ({ errors }) => errors?.forEach(handleError),
      error: (failure) => isSessionRefused(failure) && verify(failure.message),
    }),
  );
});
