import { useApolloClient } from '@apollo/client/react';
import { useState } from 'react';
import { LayoutAnimation } from 'react-native';
import { type Order, useOpenOrders } from '#/shared/orders/openOrders';
import { placeOrder } from '#/shared/orders/placeOrder';
import type { Outcome } from '#/shared/requests/sendRequest';
import { useWork } from '#/shared/requests/useWork';
import { type CaptureVariables, capture, type RefundVariables, refund } from './moneyOrders';

export type CaptureOrder = { kind: 'capture'; variables: CaptureVariables };
export type RefundOrder = { kind: 'refund'; variables: RefundVariables };
export type MoneyOrder = CaptureOrder | RefundOrder;

/** Without an end, the order is under way. */
export type OrderState = { order: MoneyOrder; end?: Outcome<unknown>['end'] };

const describe = (order: MoneyOrder) =>
  order.kind === 'capture' ? capture.describe(order.variables) : refund.describe(order.variables);

const readOpenOrder = ({ kind, variables, isLost }: Order): OrderState => ({
  order: { kind, variables } as MoneyOrder,
  end: isLost ? 'UNKNOWN' : undefined,
});

/** Captures a payment and gives it back, with one order at a time. */
export function useMoneyOrder(paymentId: string, onEnd?: () => void) {
  const client = useApolloClient();
  const [last, setLast] = useState<OrderState>();
  const open = useOpenOrders().find(
    ({ variables }) => (variables as MoneyOrder['variables']).id === paymentId,
  );

  const showEnd = (end: OrderState['end']) => {
    LayoutAnimation.configureNext(LayoutAnimation.Presets.easeInEaseOut);
    setLast((placed) => placed && { ...placed, end });
  };

  const { start } = useWork(
    (order: MoneyOrder) =>
      order.kind === 'capture'
        ? placeOrder(client, capture, order.variables)
        : placeOrder(client, refund, order.variables),
    {
      // News tell of an order without an end once it has one.
      subject: (order, end) => (end === 'UNKNOWN' ? null : describe(order)),
      onEnd,
      onSuccess: () => showEnd('DONE'),
      onFailure: ({ end }) => showEnd(end),
    },
  );

  const isSettled = last?.end === 'UNKNOWN' && !open;

  return {
    /**
     * The order that was placed on this screen. If its answer was lost, news tell the result
     * instead.
     */
    own: isSettled ? undefined : last,
    /** An unfinished order for this payment that an earlier screen has placed. */
    earlier: open && !last ? readOpenOrder(open) : undefined,
    place(order: MoneyOrder) {
      setLast({ order });
      start(order);
    },
    forget: () => setLast(undefined),
  };
}

export type MoneyOrders = ReturnType<typeof useMoneyOrder>;
