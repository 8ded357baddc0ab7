import { ApolloLink } from '@apollo/client/link';
import { mergeMap, of } from 'rxjs';
import AuthStorage from '#/core/store/AuthStorage';
import { MERCHANT_HEADER } from './sessionHeaders';

async function hasSwitchedSince(operation: ApolloLink.Operation) {
  const askedFor = operation.getContext().headers?.[MERCHANT_HEADER];
  // A store that can't be read names no merchant; it has reported its failure.
  const merchantId = await AuthStorage.getItem('MERCHANT_ID').catch(() => undefined);
  return Boolean(askedFor && merchantId && askedFor !== merchantId);
}

/**
 * Asks again when the user has turned to another merchant before the answer came:
 * it would show one merchant's money under the other's name.
 */
export const merchantGuardLink = new ApolloLink((operation, forward) => {
  if (operation.operationType !== 'query') return forward(operation);
  return forward(operation).pipe(
    mergeMap(async (result) =>
      (await hasSwitchedSince(operation)) ? forward(operation) : of(result),
    ),
    mergeMap((answer) => answer),
  );
});
