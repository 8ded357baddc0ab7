/*
 * Maps one refund of the refunds query onto the shared list row, for the list and the search
 * results alike. The refund's id fills the row's `method` slot.
 */
import { getPaymentsDisplayTimeFormat } from '#/core/formats/dates';
import { toAmount } from '#/core/formats/money';
import type { REFUNDS_QUERY } from '#/features/payments/documents';
import { ListItemV3 } from '#/features/payments/list/ListItemV3';
import type { ResultOf } from '#/graphql/graphql';

/** A refund as the lists have it. */
export type ListedRefund = ResultOf<typeof REFUNDS_QUERY>['refunds']['refunds'][number];

interface RefundListItemProps {
  refund: ListedRefund;
  onClick: () => void;
  /**
   * Comes from the parent because the two users name rows differently: the list by position, the
   * search by refund id.
   */
  testID: string;
}

export function RefundListItem({ refund, onClick, testID }: RefundListItemProps) {
  const { id, amount, status, createdAt } = refund;
  return (
    <ListItemV3
      amount={toAmount(amount.value)}
      currency={amount.currency.code}
      status={status}
      time={getPaymentsDisplayTimeFormat(createdAt ?? '')}
      method={id}
      onClick={onClick}
      testID={testID}
    />
  );
}
