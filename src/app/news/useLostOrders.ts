import { useApolloClient } from '@apollo/client/react';
import { useEffect } from 'react';
import { isSameMerchant } from '#/core/store/asker';
import { useStorageString } from '#/core/store/storageHooks';
import { openOrders } from '#/shared/orders/openOrders';

/**
 * Finds out how orders ended that were open when the app was closed, or when their merchant was
 * left, also those of colleagues: a payment stays closed until its order has an end.
 */
export function useLostOrders() {
  const client = useApolloClient();
  const [merchantId] = useStorageString('MERCHANT_ID');

  useEffect(() => {
    const orders = openOrders.read().filter(({ asker }) => isSameMerchant(asker));
    if (!merchantId || orders.length === 0) return;
    // Loaded only when needed, since nearly every start finds no open order.
    Promise.all([import('./orderKinds'), import('#/shared/orders/followOrder')]).then(
      ([{ orderKinds }, { followOrder }]) => {
        for (const order of orders) {
          const kind = orderKinds[order.kind];
          if (kind) followOrder(client, kind, order);
        }
      },
    );
  }, [client, merchantId]);
}
