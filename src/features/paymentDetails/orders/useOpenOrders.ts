import { useApolloClient } from '@apollo/client/react';
import { useEffect, useEffectEvent } from 'react';
import { resumeOrder } from './moneyOrders';
import { listOpenOrders } from './openOrders';
import { useOrderNotice } from './useOrderNotice';

/** Tells the merchant how the orders ended that were under way when the app was closed. */
export function useOpenOrders() {
  const client = useApolloClient();
  const tellEnd = useOrderNotice();

  const resume = useEffectEvent(async () => {
    for (const order of await listOpenOrders()) {
      resumeOrder(client, order).then((ended) => ended && tellEnd(ended));
    }
  });
  useEffect(() => {
    resume();
  }, []);
}
