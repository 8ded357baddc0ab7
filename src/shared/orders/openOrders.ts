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
   * Ids of the records that can't be its result: they existed right before the order was sent, or
   * came of another one.
   */
  earlier: string[];
  /**
   * How far it has come without an end. LOST: its answer is. GIVEN_UP: the server's record has shown
   * nothing of it for long. What an earlier version has kept without a stage was sent.
   */
  stage?: 'UNSENT' | 'SENT' | 'LOST' | 'GIVEN_UP';
};

/** Orders without an end. The device keeps them, since the app may be closed meanwhile. */
export const openOrders = openStoredList<Order>('OPEN_MONEY_ORDERS', [
  'kind',
  'variables',
  'asker',
  'earlier',
]);

/** The order as it's kept by now, unless it has an end. */
export const findKept = <Variables>({ id }: Order<Variables>) =>
  (openOrders.read() as Order<Variables>[]).find((kept) => kept.id === id);

export const updateOrder = ({ id }: Order, change: Partial<Order>) =>
  openOrders.change((orders) =>
    orders.map((kept) => (kept.id === id ? { ...kept, ...change } : kept)),
  );

export const forgetOrder = ({ id }: Order) =>
  openOrders.change((orders) => orders.filter((kept) => kept.id !== id));

/** Whether the app waits or looks for its end. */
export const isOpen = ({ stage }: Order) => stage !== 'GIVEN_UP';

export function useOpenOrders() {
  // What another tab orders doesn't take away the question that this one asks.
  return useSyncExternalStore(appStore.subscribe, openOrders.read).filter(isOpen);
}
