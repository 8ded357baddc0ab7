import { ApolloLink } from '@apollo/client/link';
import { catchError, tap, throwError } from 'rxjs';
import i18n from '#/i18n/i18n';

/**
 * Screens show a failed request's message. What the server says in its answer may stand
 * as it is; what browsers, phones and proxies say is put in words for a merchant.
 */
export const plainFailureLink = new ApolloLink((operation, forward) =>
  forward(operation).pipe(
    tap(({ data, errors }) => {
      // Else whoever has sent a mutation would hear neither that it worked nor that it didn't.
      const isEmpty = !data && !errors?.length;
      if (isEmpty && operation.operationType === 'mutation') throw new Error('An empty answer');
    }),
    catchError((cause) => {
      // This is how browsers and phones say that nothing was reached.
      const isOffline = cause instanceof TypeError;
      const message = i18n.t(isOffline ? 'snackbars.offline' : 'common.somethingWentWrong');
      return throwError(() => new Error(message, { cause }));
    }),
  ),
);
