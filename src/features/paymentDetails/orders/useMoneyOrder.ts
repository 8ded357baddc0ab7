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

const readOpenOrder = ({ kind, variables, stage }: Order): OrderState => ({
  order: { kind, variables } as MoneyOrder,
  end: stage === 'LOST' ? 'UNKNOWN' : undefined,
});

/** Captures a payment and gives it back, with one order at a time. */
export function useMoneyOrder(paymentId: string, onEnd?: () => void) {
  const client = useApolloClient();
  const [own, setOwn] = useState<OrderState>();
  const open = useOpenOrders().find(
    ({ variables }) => (variables as MoneyOrder['variables']).id === paymentId,
  );

  const showEnd = (end: OrderState['end']) => {
    LayoutAnimation.configureNext(LayoutAnimation.Presets.easeInEaseOut);
    setOwn((placed) => placed && { ...placed, end });
  };

  const { start, isUnderWay, leave } = useWork(
    (order: MoneyOrder) =>
      order.kind === 'capture'
        ? placeOrder(client, capture, order.variables)
        : placeOrder(client, refund, order.variables),
    {
      // News tell of an order without an end once it has one.
      subject: (order, end) => (end === 'UNKNOWN' ? null : describe(order)),
      onEnd,
      onSuccess: () => showEnd('DONE'),
      onFailure: ({ end }) => end === 'NOT_DONE' && showEnd(end),
    },
  );
  const isOwnShown = isUnderWay || own?.end;

  return {
    /**
     * The last order of this screen, or an unfinished one that an earlier screen has placed. An
     * order of which news tell is gone with its end.
     */
    current: isOwnShown ? own : open && readOpenOrder(open),
    place(order: MoneyOrder) {
      setOwn({ order });
      start(order);
    },
    /** For a dialog that closes while its order is under way. */
    leave,
    /** For an end that was read. */
    forget() {
      if (!isUnderWay) setOwn(undefined);
    },
  };
}

export type MoneyOrders = ReturnType<typeof useMoneyOrder>;
