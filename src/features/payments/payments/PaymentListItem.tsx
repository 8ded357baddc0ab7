/*
 * Maps a payment from the query onto the props of a list row, and hands the whole payment back on
 * a press.
 */
import { getPaymentsDisplayTimeFormat } from '#/core/formats/dates';
import { toAmount } from '#/core/formats/money';
import { getPaymentMethodEnum } from '#/features/payments/filters/getPaymentMethodEnum';
import { ListItemV3 } from '#/features/payments/list/ListItemV3';
import type { ResultOf } from '#/graphql/graphql';
import type { PaymentRow } from '#/graphql/paymentDocuments';
import { testId } from '#/shared/theme/testIds';

export type ListedPayment = ResultOf<typeof PaymentRow>;

interface PaymentListItemProps {
  payment: ListedPayment;
  /** From `PagedList`. */
  position: string;
  onClick: (payment: ListedPayment) => void;
}

/**
 * The method's type name becomes readable text by turning underscores into spaces; without a
 * method it stays undefined. A missing `createdAt` is passed on as an empty string.
 */
export function PaymentListItem({ payment, position, onClick }: PaymentListItemProps) {
  // The currency comes with the payment, not from the merchant's active one.
  const { charged } = payment.amount;
  return (
    <ListItemV3
      amount={toAmount(charged.value)}
      currency={charged.currency.code}
      status={payment.status}
      time={getPaymentsDisplayTimeFormat(payment.createdAt ?? '')}
      method={getPaymentMethodEnum(payment.method?.__typename)?.replaceAll('_', ' ')}
      onClick={() => onClick(payment)}
      testID={testId(`payments-item-${position}`)}
    />
  );
}
