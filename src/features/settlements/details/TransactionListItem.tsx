/*
 * Turns a transaction into a `ListItemV2`, converting its amount and splitting its creation time
 * into date and time texts, with a divider above unless it is the first.
 */
import {
  getSettlementsBreakupDisplayTimeFormat,
  getSettlementsDisplayDateFormat,
} from '#/core/formats/dates';
import { toAmount } from '#/core/formats/money';
import { ListItemV2 } from '#/features/settlements/list/ListItemV2';
import { Divider } from '#/quarl/Divider';
import type { useTransactionsList } from './useTransactionsList';

/**
 * Taken from what the hook returns, so it follows the query. `NonNullable` drops the case of no
 * data yet, and `[number]` picks the type of one row.
 */
type Transaction = NonNullable<ReturnType<typeof useTransactionsList>['rows']>[number];

interface TransactionListItemProps {
  transaction: Transaction;
  isFirst: boolean;
  onClick?: () => void;
  testID: string;
}

/** One payment, refund … of a settlement. */
export function TransactionListItem({
  transaction,
  isFirst,
  onClick,
  testID,
}: TransactionListItemProps) {
  const { id, createdAt, amount } = transaction;
  return (
    <>
      {!isFirst && <Divider />}
      <ListItemV2
        id={id}
        amount={toAmount(Number(amount.value))}
        date={getSettlementsDisplayDateFormat(createdAt)}
        time={getSettlementsBreakupDisplayTimeFormat(createdAt)}
        onClick={onClick}
        testID={testID}
      />
    </>
  );
}
