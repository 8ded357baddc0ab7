import { useApolloClient } from '@apollo/client/react';
import { type OutcomeCallbacks, useWork } from '#/shared/requests/useWork';
import { type OrderKind, placeOrder } from './placeOrder';

/** Orders that a screen places, one at a time. */
export function useOrder<Variables, Result>(
  kind: OrderKind<Variables, Result>,
  callbacks: OutcomeCallbacks<unknown, Result>,
) {
  const client = useApolloClient();
  return useWork((variables: Variables) => placeOrder(client, kind, variables), {
    ...callbacks,
    // An order without an end is followed, and news tell of that once it is known.
    subject: (variables, end) => (end === 'UNKNOWN' ? null : kind.describe(variables)),
  });
}
