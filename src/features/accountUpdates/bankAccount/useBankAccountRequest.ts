import type { OperationVariables, TypedDocumentNode } from '@apollo/client';
import { useApolloClient } from '@apollo/client/react';
import { useEffect, useEffectEvent, useState } from 'react';
import { reloadAfterRequest } from '#/features/accountUpdates/reloadAfterRequest';
import { useIsInFront } from '#/routes/useIsInFront';
import type { Outcome } from '#/shared/requests/sendRequest';
import { useRequest } from '#/shared/requests/useRequest';

type Options<Data, Variables extends OperationVariables, Result> = Parameters<
  typeof useRequest<Data, Variables, Result>
>[1] & { onStart: () => void };

/**
 * Sends a change of the bank account for a screen that is there for nothing else, as it opens.
 * The answer leads on once the screen is in front, since another may lie over it by then.
 */
export function useBankAccountRequest<Data, Variables extends OperationVariables, Result>(
  mutation: TypedDocumentNode<Data, Variables>,
  variables: Variables,
  { onStart, onEnd, onSuccess, onFailure, ...options }: Options<Data, Variables, Result>,
) {
  const client = useApolloClient();
  const isInFront = useIsInFront();
  const [outcome, setOutcome] = useState<Outcome<Data, Result>>();

  const { send } = useRequest(mutation, {
    ...options,
    onEnd(ended, hasGone) {
      onEnd?.(ended, hasGone);
      reloadAfterRequest(client, ended);
    },
    onSuccess: (result) => setOutcome({ end: 'DONE', result }),
    onFailure: setOutcome,
  });

  const start = useEffectEvent(() => {
    onStart();
    send(variables);
  });
  useEffect(() => start(), []);

  const leadOn = useEffectEvent((ended: Outcome<Data, Result>) => {
    setOutcome(undefined);
    if (ended.end === 'DONE') onSuccess?.(ended.result, variables);
    else onFailure?.(ended, variables);
  });
  useEffect(() => {
    if (isInFront && outcome) leadOn(outcome);
  }, [isInFront, outcome]);
}
