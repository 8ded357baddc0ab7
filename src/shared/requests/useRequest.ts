import type { OperationVariables, TypedDocumentNode } from '@apollo/client';
import { useApolloClient } from '@apollo/client/react';
import { type RequestOptions, type SuccessOf, sendRequest } from './sendRequest';
import { type OutcomeCallbacks, useWork } from './useWork';

/** A mutation that a screen sends, one at a time. Each callback is that of the render that sent it. */
export function useRequest<Data, Variables extends OperationVariables, Result = SuccessOf<Data>>(
  mutation: TypedDocumentNode<Data, Variables>,
  {
    onEnd,
    onSuccess,
    onFailure,
    ...options
  }: RequestOptions<Data, Result> & OutcomeCallbacks<Data, Result>,
) {
  const client = useApolloClient();
  const { start, isUnderWay } = useWork(
    (variables: Variables) => sendRequest(client, mutation, variables, options),
    { onEnd, onSuccess, onFailure },
  );
  return { send: start, isSending: isUnderWay };
}
