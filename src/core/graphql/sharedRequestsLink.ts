import { ApolloLink } from '@apollo/client/link';
import { finalize, type Observable, shareReplay } from 'rxjs';
import { nameRequest } from './nameRequest';

const underWay = new Map<string, Observable<ApolloLink.Result>>();

/**
 * Sends once what several screens ask at the same time. The library's own way to do so would
 * have a merchant wait for what hangs for the one that was left.
 */
export const sharedRequestsLink = new ApolloLink((operation, forward) => {
  const { asksAlone } = operation.getContext();
  if (operation.operationType !== 'query' || asksAlone) return forward(operation);
  const name = nameRequest(operation);
  const shared =
    underWay.get(name) ??
    forward(operation).pipe(
      finalize(() => underWay.delete(name)),
      shareReplay({ refCount: true }),
    );
  underWay.set(name, shared);
  return shared;
});
