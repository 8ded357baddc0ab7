/*
 * Finds the ledger movements that a settlement consists of by their ids, and sums movements into
 * rows by component and direction.
 */
import type { SchemaType } from '../schemaTypes';
import { type Ledger, listMovements, type Movement } from './ledger';
import type { SettlementRecord } from './records';

export function getMovements(world: Ledger, settlement: SettlementRecord): Movement[] {
  const sourceIds = new Set(settlement.sourceIds);
  return listMovements(world, ({ id }) => sourceIds.has(id));
}

type BreakupRow = {
  component: Movement['component'];
  transactionType: SchemaType<'SettlementBreakupTransactionTypeEnum'>;
  count: number;
  amount: number;
};

/** One row for each kind of movement; what a kind gave and what it took stand apart. */
export function breakUp(movements: Movement[]): BreakupRow[] {
  const rows = new Map<string, BreakupRow>();
  for (const { component, amount } of movements) {
    const transactionType = amount > 0 ? 'CREDIT' : 'DEBIT';
    const key = `${component} ${transactionType}`;
    const row = rows.get(key) ?? { component, transactionType, count: 0, amount: 0 };
    // Fees and taxes count once however many movements they come from. Fees of -10 and -6 give one
    // DEBIT row with count 1 and amount 16; two such movements of another component would have
    // count 2.
    const isCharge = component === 'FEE' || component === 'TAX';
    rows.set(key, {
      ...row,
      count: isCharge ? 1 : row.count + 1,
      amount: row.amount + Math.abs(amount),
    });
  }
  // Rows stand in the order in which their kinds first appeared.
  return [...rows.values()];
}
