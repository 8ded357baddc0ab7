import { ServerError } from '@apollo/client/errors';
import { ApolloLink } from '@apollo/client/link';
import { catchError, tap, throwError } from 'rxjs';
import i18n from '#/i18n/i18n';
import { isOffline } from '#/platform/device/connectivity';

/** Why a change got no answer, although the server can't have made it. */
export class NothingDoneError extends Error {}

/**
 * Screens show a failed request's message. What the server says in its answer may stand
 * as it is; what browsers, phones and proxies say is put in words for a merchant. Whoever has
 * asked for a change must not take a lost answer for a no: the work may be done.
 */
export const plainFailureLink = new ApolloLink((operation, forward) => {
  const isChange = operation.operationType === 'mutation';
  const wasOffline = isOffline();
  return forward(operation).pipe(
    tap(({ data, errors }) => {
      if (!data && !errors?.length) throw new Error('An empty answer');
    }),
    catchError((cause) => {
      // This is how browsers and phones say that nothing was reached, or that it broke on the way.
      const isBroken = cause instanceof TypeError;
      const isTurnedAway = ServerError.is(cause) && cause.statusCode < 500;
      const mayBeDone = isChange && !isTurnedAway && !(isBroken && wasOffline);
      if (mayBeDone) return throwError(() => new Error(i18n.t('common.noAnswer'), { cause }));
      const message = i18n.t(isBroken ? 'snackbars.offline' : 'common.somethingWentWrong');
      return throwError(() => new NothingDoneError(message, { cause }));
    }),
  );
});
