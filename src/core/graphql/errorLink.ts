import { ApolloLink } from '@apollo/client/link';
import { tap } from 'rxjs';
import { captureError } from '#/core/errors/ErrorReporter';
import { getSessionSignal } from './currentSession';
import { isSessionRefused, isUnauthorised, refusesSession } from './refusedSession';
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
  const isAboutSession = () => {
    const { isAhead, isFarewell, isVerification } = operation.getContext();
    return !session.aborted && !isAhead && !isFarewell && !isVerification;
  };

  const verify = (message?: string, extensions?: object) => {
    // Whoever asks about the session itself also reads the refusal.
    if (!isAboutSession() || operationName === 'userAuthentication') return;
    verifyRefusal(client, { operationName, message, extensions });
  };

  function handleError(error: unknown) {
    const message = readMessage(error);
    if (!isUnauthorised(error)) {
      if (message) captureError(message, { tags: { module: 'errorLink', operationName } });
    } else if (isAboutSession()) {
      const { extensions } = error as AnsweredError;
      handleUnauthorisedResponse(client, { operationName, message, extensions });
    }
  }

  return forward(operation).pipe(
    tap({
      next(answer) {
        const errors: readonly unknown[] = answer.errors ?? [];
        errors.forEach(handleError);
        if (errors.some(isUnauthorised) || !refusesSession(answer)) return;
        verify(readMessage(errors[0]), (errors[0] as AnsweredError | null)?.extensions);
      },
      error: (failure) => isSessionRefused(failure) && verify(failure.message),
    }),
  );
});
