import { useApolloClient } from '@apollo/client/react';
import { useState } from 'react';
import { LayoutAnimation } from 'react-native';
import { useTranslation } from '#/i18n/i18n';
import { useFailureSnackbar } from '#/shared/components/snackbar/useFailureSnackbar';
import { type Order, useOpenOrders } from '#/shared/orders/openOrders';
import { placeOrder } from '#/shared/orders/placeOrder';
import type { Outcome } from '#/shared/requests/sendRequest';
import { useWork } from '#/shared/requests/useWork';
import { type CaptureVariables, capture, type RefundVariables, refund } from './moneyOrders';

export type CaptureOrder = { kind: 'capture'; variables: CaptureVariables };
export type RefundOrder = {
  kind: 'refund';
  variables: RefundVariables;
  /** Ids of the refunds that the merchant knew of when the question was asked. */
  seen: string[];
};
export type MoneyOrder = CaptureOrder | RefundOrder;

export type OrderState = {
  order: MoneyOrder;
  /** Without an end, the order is under way. */
  end?: Outcome<unknown>['end'];
  /** It wasn't sent, since the payment has changed: the merchant has to decide anew. */
  isOutdated?: boolean;
};

const describe = (order: MoneyOrder) =>
  order.kind === 'capture' ? capture.describe(order.variables) : refund.describe(order.variables);

const readOpenOrder = ({ kind, variables, earlier, stage }: Order): OrderState => ({
  order: { kind, variables, seen: earlier } as MoneyOrder,
  end: stage === 'LOST' ? 'UNKNOWN' : undefined,
});

/** Captures a payment and gives it back, with one order at a time. */
export function useMoneyOrder(paymentId: string, onEnd?: () => void) {
  const { t } = useTranslation();
  const client = useApolloClient();
  const showFailure = useFailureSnackbar();
  const [own, setOwn] = useState<OrderState>();
  const open = useOpenOrders().find(
    ({ variables }) => (variables as MoneyOrder['variables']).id === paymentId,
  );

  const showEnd = (end: OrderState['end'], isOutdated?: boolean) => {
    LayoutAnimation.configureNext(LayoutAnimation.Presets.easeInEaseOut);
    setOwn((placed) => placed && { ...placed, end, isOutdated });
  };

  const { start, isUnderWay, leave } = useWork(
    (order: MoneyOrder) =>
      order.kind === 'capture'
        ? placeOrder(client, capture, order.variables)
        : placeOrder(client, refund, order.variables, order.seen),
    {
      // News tell of an order without an end once it has one.
      subject: (order, end) => (end === 'UNKNOWN' ? null : describe(order)),
      onEnd,
      onSuccess: () => showEnd('DONE'),
      onFailure({ end, isOutdated }) {
        if (end === 'NOT_DONE') showEnd(end, isOutdated);
        if (isOutdated) showFailure(t('issueRefund.refundedMeanwhile'));
      },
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
