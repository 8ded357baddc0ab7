import { DAY, HOUR } from '../world/days';
import { addUp, type Ledger, listMovements, type Movement } from '../world/ledger';
import type { MerchantRecord, SettlementRecord } from '../world/records';

const LEAST_PAYOUT = 100;

type Payout = { daysAgo: number; movements: Movement[] };

/**
 * One payout for each day with money left, newest first. A day that ends below zero is joined to
 * the day before.
 */
function groupByDay(movements: Movement[], end: Date): Payout[] {
  const days = new Map<number, Movement[]>();
  for (const movement of movements.toSorted((one, other) => +other.createdAt - +one.createdAt)) {
    const daysAgo = Math.floor((+end - +movement.createdAt) / DAY);
    days.set(daysAgo, [...(days.get(daysAgo) ?? []), movement]);
  }
  const payouts: Payout[] = [];
  for (const [daysAgo, movementsOfDay] of days) {
    const latest = payouts.at(-1);
    if (latest && addUp(latest.movements) < LEAST_PAYOUT) latest.movements.push(...movementsOfDay);
    else payouts.push({ daysAgo, movements: movementsOfDay });
  }
  return payouts.filter((payout) => addUp(payout.movements) >= LEAST_PAYOUT);
}

type PayoutPlan = {
  now: Date;
  /** Payments after this moment are still in the balance. */
  unsettledSince: Date;
  /** The statuses of the last settlements, newest first; all others are processed. */
  latestStatuses: SettlementRecord['status'][];
};

/**
 * One settlement a day, the last one two hours old. The bank refused a few, and
 * an hour later the same money went out again.
 */
export function createSettlements(
  ledger: Ledger,
  merchant: MerchantRecord,
  { now, unsettledSince, latestStatuses }: PayoutPlan,
): SettlementRecord[] {
  const movements = listMovements(ledger, ({ merchantId }) => merchantId === merchant.id).filter(
    ({ createdAt }) => createdAt < unsettledSince,
  );
  const payouts = groupByDay(movements, unsettledSince);
  const latestPayout = Math.max(+unsettledSince, +now - 2 * HOUR);

  return payouts.flatMap(({ daysAgo, movements }, index) => {
    const createdAt = latestPayout - (daysAgo - (payouts[0]?.daysAgo ?? 0)) * DAY;
    const status = latestStatuses[index] ?? 'PROCESSED';
    const createId = (attempt: 1 | 2) =>
      `setl_${merchant.id.slice(0, 6)}${attempt}${String(payouts.length - index).padStart(7, '0')}`;
    // The sixth and seventh settlement share one bank transfer, and so its number.
    const transfer = payouts.length - (index === 6 ? 5 : index);
    const settlement: SettlementRecord = {
      id: createId(1),
      merchantId: merchant.id,
      status,
      utr: status === 'PROCESSED' ? `KESBN2${String(transfer).padStart(6, '0')}` : null,
      createdAt: new Date(createdAt),
      sourceIds: [...new Set(movements.map(({ sourceId }) => sourceId))],
    };
    if (index % 9 !== 4) return settlement;
    return [
      { ...settlement, id: createId(2), createdAt: new Date(createdAt + HOUR) },
      { ...settlement, status: 'FAILED', utr: null },
    ];
  });
}
