import type { OperationVariables, TypedDocumentNode } from '@apollo/client';
import { useApolloClient } from '@apollo/client/react';
import { useRef } from 'react';
import { wait } from '#/core/timeLimit';
import {
  type Outcome,
  type RequestOptions,
  type SuccessOf,
  sendRequest,
  unknownEnd,
} from './sendRequest';
import { type OutcomeCallbacks, type Subject, useWork } from './useWork';

type Find<Variables, Result> = (variables: Variables) => Promise<Result | null | undefined>;

type ScreenRequestOptions<Data, Variables, Result> = RequestOptions<Data, Result> &
  OutcomeCallbacks<Data, Result, [Variables]> &
  Subject<Variables> & {
    /**
     * Looks in the server's record for what the change has done, and fails when it can't look.
     * For changes that can't be asked for twice: after a lost answer nothing is sent before that.
     */
    find?: Find<Variables, Result>;
  };

const SECOND_LOOK_MS = 2000;

/** The server may still be at work when the connection breaks. */
async function lookTwice<Result>(look: () => Promise<Result | null | undefined>) {
  const result = await look();
  if (result != null) return result;
  await wait(SECOND_LOOK_MS);
  return look();
}

const isSame = (one: unknown, other: unknown) => JSON.stringify(one) === JSON.stringify(other);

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
  const client = useApolloClient();
  /** Sent without an answer, and nobody could look since what came of it. */
  const doubtful = useRef<Variables>(undefined);

  async function settle(
    lookFor: Find<Variables, Result>,
    variables: Variables,
  ): Promise<Outcome<Data, Result>> {
    doubtful.current = variables;
    try {
      const result = await lookTwice(() => lookFor(variables));
      doubtful.current = undefined;
      if (result != null) return { end: 'DONE', result };
    } catch {
      // It stays doubtful until the record can be read.
    }
    return unknownEnd();
  }

  async function ask(variables: Variables): Promise<Outcome<Data, Result>> {
    const earlier = doubtful.current;
    if (find && earlier) {
      const outcome = await settle(find, earlier);
      const isAnswer = outcome.end === 'DONE' && isSame(earlier, variables);
      if (doubtful.current || isAnswer) return outcome;
    }
    const outcome = await sendRequest(client, mutation, variables, options);
    return find && outcome.end === 'UNKNOWN' ? settle(find, variables) : outcome;
  }

  const { start, isUnderWay } = useWork(ask, { subject, onEnd, onSuccess, onFailure });
  return { send: start, isSending: isUnderWay };
}
