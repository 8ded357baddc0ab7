import { getRecentDisplayTimeFormat } from '#/core/formats/dates';
import { toAmount } from '#/core/formats/money';
import type { ResultOf } from '#/graphql/graphql';
import type { PaymentRow } from '#/graphql/paymentDocuments';
import { useEachMinute } from '#/platform/lifecycle/useEachMinute';
import { Refund } from '#/quarl/icons/Refund';
import { ListItem } from '#/shared/components/rows/ListItem';
import { testId } from '#/shared/theme/testIds';

export type RecentPayment = ResultOf<typeof PaymentRow>;

type PaymentlistItemProps = {
  payment: RecentPayment;
  /** In the shown list, from 0. */
  index: number;
  isLast: boolean;
  onClick: () => void;
};

export function PaymentlistItem({ payment, index, isLast, onClick }: PaymentlistItemProps) {
  const { amount, status, refunds, createdAt, customer } = payment;
  // What a customer paid in another currency counts as what the merchant gets for it.
  const { value, currency } = amount.converted ?? amount.charged;
  const isPartlyRefunded = status === 'CAPTURED' && Boolean(refunds?.length);
  // "5 minutes ago" has to grow older while Home stays open.
  const time = useEachMinute(() => getRecentDisplayTimeFormat(createdAt ?? ''));

  return (
    <ListItem
      amount={toAmount(value)}
      currency={currency.code}
      status={status ?? ''}
      details={[time, customer?.email].filter(Boolean).join(' · ')}
      statusIcon={isPartlyRefunded ? Refund : undefined}
      marginHorizontal={0}
      isLast={isLast}
      onClick={onClick}
      testID={testId(`payments-item-${index}`)}
    />
  );
}
