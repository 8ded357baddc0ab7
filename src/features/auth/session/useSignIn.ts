import type { OperationVariables, TypedDocumentNode } from '@apollo/client';
import { useApolloClient } from '@apollo/client/react';
import { useEffect, useEffectEvent, useRef } from 'react';
import { beginSession, beginSignIn } from '#/core/graphql/currentSession';
import {
  type Failure,
  type Outcome,
  type SuccessOf,
  sendRequest,
  unknownEnd,
} from '#/shared/requests/sendRequest';
import { useWork } from '#/shared/requests/useWork';
import { settleSignOuts } from './signOutAtServer';
import { useLogout } from './useLogout';

/** Leads from the page that has signed somebody in to the next one. */
export type GoOn = () => void;

type SignInOptions<Data, Variables> = {
  /**
   * Stores the user, and returns the way to the next page; nothing if it has shown why there is
   * none.
   */
  accept: (
    answer: SuccessOf<Data>,
    variables: Variables,
  ) => Promise<GoOn | undefined> | GoOn | undefined;
  onFailure: (failure: Failure<Data>, variables: Variables) => void;
};

/**
 * Sends a mutation that opens a new session. Leaving the page or signing out cancels it, so that a
 * late answer signs nobody in.
 */
export function useSignIn<Data, Variables extends OperationVariables>(
  mutation: TypedDocumentNode<Data, Variables>,
  { accept, onFailure }: SignInOptions<Data, Variables>,
) {
  const client = useApolloClient();
  const logout = useLogout();
  const session = useRef<AbortSignal>(undefined);
  const hasLeft = useRef(false);

  async function work(variables: Variables): Promise<Outcome<Data, GoOn | null>> {
    const signal = beginSignIn();
    session.current = signal;
    // Once somebody else has signed in, the last user's alerts on this device can't be ended.
    await settleSignOuts(client);
    const context = { fetchOptions: { signal } };
    const outcome = await sendRequest(client, mutation, variables, { context });
    if (outcome.end !== 'DONE') return outcome;
    if (signal.aborted) return unknownEnd();
    // What was asked for meanwhile travelled without this session. That it's refused means nothing.
    session.current = beginSession();
    return { end: 'DONE', result: (await accept(outcome.result, variables)) ?? null };
  }

  /** Ends the sign-in, and tells whether it was still wanted. */
  function finish() {
    const isWanted = !session.current?.aborted;
    session.current = undefined;
    return isWanted;
  }

  const { start, isUnderWay } = useWork(work, {
    subject: null,
    onSuccess: (goOn) => finish() && goOn?.(),
    onFailure: (failure, variables) => finish() && onFailure(failure, variables),
  });

  const leave = useEffectEvent(() => {
    hasLeft.current = true;
    // The server may have opened the session by now, so it is closed again.
    if (session.current && finish()) logout({ isBestEffort: true });
  });
  useEffect(() => {
    hasLeft.current = false;
    return () => leave();
  }, []);

  /** Does nothing if the user left the page while choosing a Google account. */
  async function signIn(variables: Variables) {
    if (!hasLeft.current) await start(variables);
  }

  return { signIn, isSigningIn: isUnderWay };
}
