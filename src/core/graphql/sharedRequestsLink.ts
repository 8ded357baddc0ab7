import { ApolloLink } from '@apollo/client/link';
import { finalize, type Observable, shareReplay, tap } from 'rxjs';
import { nameRequest } from './nameRequest';

const underWay = new Map<string, Observable<ApolloLink.Result>>();

/**
 * Sends a query once when several screens ask it at the same time. Apollo's own deduplication
 * ignores the merchant, so after a switch a slow request for the old one would hold up the new
 * one's.
 */
export const sharedRequestsLink = new ApolloLink((operation, forward) => {
  if (operation.operationType === 'mutation') {
    // Whoever asks after a change wants to know of it, and what is under way may be older.
    const shareNothing = () => underWay.clear();
    return forward(operation).pipe(tap({ next: shareNothing, error: shareNothing }));
  }
  if (operation.getContext().asksAlone) return forward(operation);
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
