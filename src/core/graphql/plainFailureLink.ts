import { ServerError } from '@apollo/client/errors';
import { ApolloLink } from '@apollo/client/link';
import { catchError, tap, throwError } from 'rxjs';
import i18n from '#/i18n/i18n';
import { isOffline } from '#/platform/device/connectivity';

/**
 * A request that failed without any effect: it never reached the server, or the server turned it
 * away.
 */
export class NothingDoneError extends Error {}

/** With these a server says that it has failed or was too slow: at work that it may have done. */
export const isServerFailure = (status: number) => status >= 500 || status === 408;

/**
 * Screens show the message of a failed request, so technical messages are replaced by ones for
 * merchants. A change without an answer may have been made all the same, and its message says so.
 */
export const plainFailureLink = new ApolloLink((operation, forward) => {
  const isChange = operation.operationType === 'mutation';
  const wasOffline = isOffline();
  return forward(operation).pipe(
    tap(({ data, errors }) => {
      if (!data && !errors?.length) throw new Error('An empty answer');
    }),
    catchError((cause) => {
      // Browsers and phones report a `TypeError` when a request can't reach the server or its
      // connection breaks.
      const isBroken = cause instanceof TypeError;
      const isTurnedAway = ServerError.is(cause) && !isServerFailure(cause.statusCode);
      const mayBeDone = isChange && !isTurnedAway && !(isBroken && wasOffline);
      if (mayBeDone) return throwError(() => new Error(i18n.t('common.noAnswer'), { cause }));
      const message = i18n.t(isBroken ? 'snackbars.offline' : 'common.somethingWentWrong');
      return throwError(() => new NothingDoneError(message, { cause }));
    }),
  );
});
