import { ApolloLink } from '@apollo/client/link';
import { mergeMap, type Observable, of } from 'rxjs';
import AuthStorage from '#/core/store/AuthStorage';
import { MERCHANT_HEADER } from './sessionHeaders';

async function hasSwitchedSince(operation: ApolloLink.Operation) {
  const askedFor = operation.getContext().headers?.[MERCHANT_HEADER];
  // If the store can't be read, the answer is accepted; the store has reported its failure.
  const merchantId = await AuthStorage.getItem('MERCHANT_ID').catch(() => undefined);
  return Boolean(askedFor && merchantId && askedFor !== merchantId);
}

/**
 * Repeats a query if the user has switched merchants before its answer came, since one merchant's
 * money would appear under the other's name.
 */
export const merchantGuardLink = new ApolloLink((operation, forward) => {
  const ask = (): Observable<ApolloLink.Result> =>
    forward(operation).pipe(
      mergeMap(async (result) => ((await hasSwitchedSince(operation)) ? ask() : of(result))),
      mergeMap((answer) => answer),
    );
  return operation.operationType === 'query' ? ask() : forward(operation);
});
