import { ApolloLink } from '@apollo/client/link';
import { mergeMap, type Observable, of } from 'rxjs';
import AuthStorage from '#/core/store/AuthStorage';
import { MERCHANT_HEADER } from './sessionHeaders';

async function hasSwitchedSince(operation: ApolloLink.Operation) {
  const askedFor = operation.getContext().headers?.[MERCHANT_HEADER];
  // A store that can't be read names no merchant; it has reported its failure.
  const merchantId = await AuthStorage.getItem('MERCHANT_ID').catch(() => undefined);
  return Boolean(askedFor && merchantId && askedFor !== merchantId);
}

/**
 * Asks again when the user has turned to another merchant before the answer came, and as often
 * as that happens: it would show one merchant's money under the other's name.
 */
export const merchantGuardLink = new ApolloLink((operation, forward) => {
  const ask = (): Observable<ApolloLink.Result> =>
    forward(operation).pipe(
      mergeMap(async (result) => ((await hasSwitchedSince(operation)) ? ask() : of(result))),
      mergeMap((answer) => answer),
    );
  return operation.operationType === 'query' ? ask() : forward(operation);
});
