/*
 * Sends one mutation when the calling screen mounts and hands its outcome to `reloadAfterRequest`.
 * `onStart` runs before the request is sent, and the caller's `onEnd` runs before the reload.
 */
import type { OperationVariables, TypedDocumentNode } from '@apollo/client';
import { useApolloClient } from '@apollo/client/react';
import { useEffect, useEffectEvent } from 'react';
import { reloadAfterRequest } from '#/features/accountUpdates/reloadAfterRequest';
import { useRequest } from '#/shared/requests/useRequest';

type Options<Data, Variables extends OperationVariables, Result> = Parameters<
  typeof useRequest<Data, Variables, Result>
>[1] & { onStart: () => void };

/** Sends a change of the bank account for a screen that is there for nothing else, as it opens. */
export function useBankAccountRequest<Data, Variables extends OperationVariables, Result>(
  mutation: TypedDocumentNode<Data, Variables>,
  variables: Variables,
  { onStart, onEnd, ...options }: Options<Data, Variables, Result>,
) {
  const client = useApolloClient();
  const { send } = useRequest(mutation, {
    ...options,
    onEnd(outcome) {
      onEnd?.(outcome);
      reloadAfterRequest(client, outcome);
    },
  });

  // An effect event sees the latest props without being a dependency, so the effect can keep its
  // empty list and a rerender doesn't send again.
  const start = useEffectEvent(() => {
    onStart();
    send(variables);
  });
  useEffect(() => start(), []);
}
