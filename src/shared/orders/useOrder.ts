/*
 * Ties the placing of an order to the life of a screen. useWork runs `place` one call at a time
 * and hands its outcome to the callbacks. An UNKNOWN end goes to tellOfOpen, so `subject` gives
 * null for that end and useWork leaves no second news of it.
 */
import { useApolloClient } from '@apollo/client/react';
import type { OldIcon } from '#/quarl/icons/drawIcon';
import { useFailureSnackbar } from '#/shared/components/snackbar/useFailureSnackbar';
import { type OutcomeCallbacks, useWork } from '#/shared/requests/useWork';
import type { AnyAnswer, OrderKind } from './OrderKind';
import { placeOrder, tellOfOpen } from './placeOrder';

export type OrderCallbacks<Result> = OutcomeCallbacks<AnyAnswer, Result> & {
  failureIcon?: OldIcon;
};

/** Orders that a screen places, one at a time. The user is told why one has failed. */
export function useOrder<Variables, Result>(
  kind: OrderKind<Variables, Result>,
  { failureIcon, onFailure, ...callbacks }: OrderCallbacks<Result>,
) {
  const client = useApolloClient();
  const showFailure = useFailureSnackbar(failureIcon);
  const place = async (variables: Variables) => {
    const outcome = await placeOrder(client, kind, variables);
    if (outcome.end === 'UNKNOWN') tellOfOpen(kind, variables);
    return outcome;
  };
  return useWork(place, {
    ...callbacks,
    subject: (variables, end) => (end === 'UNKNOWN' ? null : kind.describe(variables)),
    onFailure(failure) {
      // Only a clear no brings up the snackbar, while the caller's onFailure hears of UNKNOWN too.
      if (failure.end === 'NOT_DONE') showFailure(failure.message);
      onFailure?.(failure);
    },
  });
}
