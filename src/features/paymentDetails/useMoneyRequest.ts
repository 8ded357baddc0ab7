import { useApolloClient } from '@apollo/client/react';
import { useRef, useState } from 'react';
import { LayoutAnimation } from 'react-native';
import { forgetMoneyAnswers } from '#/core/graphql/forgetMoneyAnswers';

/** How the last request ended. */
export type MoneyRequestStatus = 'SUCCESS' | 'FAILURE';

type Answer = { success?: boolean | null } | null | undefined;

/** Moves money by one request at a time. `onEnd` hears of every attempt, whatever came of it. */
export function useMoneyRequest<Order>(
  ask: (order: Order) => Promise<Answer>,
  onEnd: (status: MoneyRequestStatus) => void,
) {
  const { cache } = useApolloClient();
  const [status, setStatus] = useState<MoneyRequestStatus>();
  const [isSending, setIsSending] = useState(false);
  // A second press can come before the button is drawn disabled, and would move the money twice.
  const isUnderWay = useRef(false);

  const send = async (order: Order) => {
    if (isUnderWay.current) return;
    isUnderWay.current = true;
    setIsSending(true);
    const ending = await ask(order).then(
      (answer) => (answer?.success === false ? 'FAILURE' : 'SUCCESS'),
      () => 'FAILURE' as const,
    );
    isUnderWay.current = false;
    LayoutAnimation.configureNext(LayoutAnimation.Presets.easeInEaseOut);
    setIsSending(false);
    setStatus(ending);
    onEnd(ending);
    // Also after a failure: the money may have moved although the answer was lost.
    forgetMoneyAnswers(cache);
  };

  return { status, isSending, send, forgetStatus: () => setStatus(undefined) };
}
