import { useSyncExternalStore } from 'react';
import { appStore } from '#/core/store/appStore';
import type { Asker } from '#/core/store/asker';
import { openStoredList } from '#/core/store/storedList';

/** Something that moves money or asks for it, and must not be done twice. */
export type Order<Variables = unknown> = {
  id: string;
  kind: string;
  variables: Variables;
  asker: Asker;
  /**
   * Ids of the records that existed right before the order was sent, and so can't be its result.
   */
  earlier: string[];
  /** True after a lost answer, until the order's result is known. */
  isLost?: boolean;
};

/** Orders whose end isn't known. The device keeps them, since the app may be closed meanwhile. */
export const openOrders = openStoredList<Order>('OPEN_MONEY_ORDERS', [
  'kind',
  'variables',
  'asker',
  'earlier',
]);

export function useOpenOrders() {
  return useSyncExternalStore(appStore.subscribe, openOrders.read);
}
