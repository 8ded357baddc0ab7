import type { OperationVariables, TypedDocumentNode } from '@apollo/client';
import { useApolloClient } from '@apollo/client/react';
import { useEffect, useEffectEvent, useState } from 'react';
import { reloadAfterRequest } from '#/features/accountUpdates/reloadAfterRequest';
import { useIsInFront } from '#/routes/useIsInFront';
import type { Outcome, SuccessOf } from '#/shared/requests/sendRequest';
import { useRequest } from '#/shared/requests/useRequest';
import type { OutcomeCallbacks } from '#/shared/requests/useWork';

type Callbacks<Data> = OutcomeCallbacks<Data, SuccessOf<Data>> & { onStart: () => void };

/**
 * Sends a change of the bank account for a screen that is there for nothing else, as it opens.
 * The answer leads on once the screen is in front, since another may lie over it by then, and
 * never after it has gone.
 */
export function useBankAccountRequest<Data, Variables extends OperationVariables>(
  mutation: TypedDocumentNode<Data, Variables>,
  variables: Variables,
  { onStart, onEnd, onSuccess, onFailure }: Callbacks<Data>,
) {
  const client = useApolloClient();
  const isInFront = useIsInFront();
  const [outcome, setOutcome] = useState<Outcome<Data>>();

  const { send } = useRequest(mutation, {
    onEnd(ended, hasGone) {
      onEnd?.(ended, hasGone);
      reloadAfterRequest(client, ended);
      if (!hasGone) setOutcome(ended);
    },
  });

  const start = useEffectEvent(() => {
    onStart();
    send(variables);
  });
  useEffect(() => start(), []);

  const leadOn = useEffectEvent((ended: Outcome<Data>) => {
    setOutcome(undefined);
    if (ended.end === 'DONE') onSuccess?.(ended.result);
    else onFailure?.(ended);
  });
  useEffect(() => {
    if (isInFront && outcome) leadOn(outcome);
  }, [isInFront, outcome]);
}
