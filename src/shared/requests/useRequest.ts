/*
 * Joins the two ways of sending a mutation to useWork, which keeps it to one at a time and runs
 * the callbacks. With `find` the change goes through sendOnce, which looks in the record after a
 * lost answer; without it, straight to sendRequest.
 */
import type { OperationVariables, TypedDocumentNode } from '@apollo/client';
import { useApolloClient } from '@apollo/client/react';
import { type Find, sendOnce } from './sendOnce';
import { type RequestOptions, type SuccessOf, sendRequest } from './sendRequest';
import { type OutcomeCallbacks, type Subject, useWork } from './useWork';

type ScreenRequestOptions<Data, Variables, Result> = RequestOptions<Data, Result> &
  OutcomeCallbacks<Data, Result, [Variables]> &
  Subject<Variables> & { find?: Find<Variables, Result> };

/** A mutation that a screen sends, one at a time. Each callback is that of the render that sent it. */
export function useRequest<Data, Variables extends OperationVariables, Result = SuccessOf<Data>>(
  mutation: TypedDocumentNode<Data, Variables>,
  {
    subject,
    onEnd,
    onSuccess,
    onFailure,
    find,
    ...options
  }: ScreenRequestOptions<Data, Variables, Result>,
) {
  // `subject` and the callbacks are taken out above, so `options` holds just what sendRequest
  // takes: pick, reload, fetchPolicy and context.
  const client = useApolloClient();
  const { start, isUnderWay } = useWork(
    (variables: Variables) =>
      find
        ? sendOnce(client, mutation, variables, { find, ...options })
        : sendRequest(client, mutation, variables, options),
    { subject, onEnd, onSuccess, onFailure },
  );
  return { send: start, isSending: isUnderWay };
}
