import type { OperationVariables, TypedDocumentNode } from '@apollo/client';
import { useApolloClient } from '@apollo/client/react';
import { useEffect, useRef, useState } from 'react';
import { useSnackbar } from '#/shared/components/snackbar/useSnackbar';
import {
  type Failure,
  type Outcome,
  type RequestOptions,
  type SuccessOf,
  sendRequest,
} from './sendRequest';

type Callbacks<Data, Result> = {
  /** Runs first, and also when the screen has gone: for the cache and for events. */
  onEnd?: (outcome: Outcome<Data, Result>) => void;
  onSuccess?: (result: Result) => void;
  onFailure?: (failure: Failure<Data>) => void;
};

/** A mutation that a screen sends, one at a time. Each callback is that of the render that sent it. */
export function useRequest<Data, Variables extends OperationVariables, Result = SuccessOf<Data>>(
  mutation: TypedDocumentNode<Data, Variables>,
  {
    onEnd,
    onSuccess,
    onFailure,
    ...options
  }: RequestOptions<Data, Result> & Callbacks<Data, Result>,
) {
  const client = useApolloClient();
  const { closeFailure } = useSnackbar();
  const [isSending, setIsSending] = useState(false);
  // A second press can come before the button is drawn disabled.
  const isUnderWay = useRef(false);
  const hasGone = useRef(false);

  useEffect(() => {
    hasGone.current = false;
    return () => {
      hasGone.current = true;
    };
  }, []);

  async function send(variables: Variables) {
    if (isUnderWay.current) return;
    isUnderWay.current = true;
    setIsSending(true);
    closeFailure();
    const outcome = await sendRequest(client, mutation, variables, options);
    isUnderWay.current = false;
    onEnd?.(outcome);
    if (hasGone.current) return;
    setIsSending(false);
    if (outcome.isSuccess) onSuccess?.(outcome.result);
    else onFailure?.(outcome);
  }

  return { send, isSending };
}
