import { ServerError, ServerParseError } from '@apollo/client/errors';
import { ApolloLink } from '@apollo/client/link';
import { catchError, throwError } from 'rxjs';
import i18n from '#/i18n/i18n';

/**
 * Screens show a failed request's message. What the server says in its answer may stand
 * as it is; what browsers, phones and proxies say is put in words for a merchant.
 */
export const plainFailureLink = new ApolloLink((operation, forward) =>
  forward(operation).pipe(
    catchError((cause) => {
      const isAnswered = ServerError.is(cause) || ServerParseError.is(cause);
      const message = i18n.t(isAnswered ? 'common.somethingWentWrong' : 'snackbars.offline');
      return throwError(() => new Error(message, { cause }));
    }),
  ),
);
