import { useApolloClient } from '@apollo/client/react';
import { useSyncExternalStore } from 'react';
import type { MoneyOrder } from './moneyOrder';
import { getOrderState, type OrderState, placeOrder, subscribeToOrders } from './moneyOrders';
import { useOrderNotice } from './useOrderNotice';

/** The one order that a payment can have at a time, whichever screen has placed it. */
export function useMoneyOrder(paymentId: string, onEnd: (ended: OrderState) => void) {
  const client = useApolloClient();
  const tellEnd = useOrderNotice();
  const state = useSyncExternalStore(subscribeToOrders, () => getOrderState(paymentId));

  return {
    state,
    async place(order: MoneyOrder) {
      const ended = await placeOrder(client, order);
      if (!ended) return;
      tellEnd(ended);
      onEnd(ended);
    },
  };
}
