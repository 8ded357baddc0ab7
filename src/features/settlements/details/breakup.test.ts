/*
 * Checks that `getBreakupTotals` sorts by transaction type alone and keeps the order of the items.
 */
import { expect, test } from 'vitest';
import { getBreakupTotals, type SettlementBreakupItem } from './breakup';

function createItem(
  transactionType: string,
  component: SettlementBreakupItem['component'],
  value: number,
) {
  const amount = { value, currency: { code: 'INR', name: 'Indian Rupee' } };
  return { transactionType, component, count: 1, amount } as SettlementBreakupItem;
}

test('what came in and what went off are listed and added up apart, by type and not by component', () => {
  const payment = createItem('CREDIT', 'PAYMENT', 945);
  const givenBack = createItem('CREDIT', 'FEE', 55);
  // Shares its component with `givenBack` but not its type, so the two must part: 945 + 55 = 1000
  // came in, 300 + 54 = 354 went off.
  const fee = createItem('DEBIT', 'FEE', 300);
  const tax = createItem('DEBIT', 'TAX', 54);
  // Neither credit nor debit, so it must appear in no list and no total.
  const unknown = createItem('RESERVED', 'PAYMENT', 1000);

  expect(getBreakupTotals([payment, fee, unknown, givenBack, tax])).toEqual({
    credits: [payment, givenBack],
    debits: [fee, tax],
    grossSettlement: 1000,
    grossDeductions: 354,
  });
});
