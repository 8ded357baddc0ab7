/*
 * Checks the rules behind the overview cards without rendering anything: which settlements are on
 * their way or late, what they add up to, which arrival text wins, and how holds are read from the
 * config. All times are counted back from one fixed moment, to which the system clock is also set.
 */
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import type { ListedSettlement } from '#/features/settlements/list/useOpenSettlement';
import { getArrivalStatus, getSettlementHolds, getSettlementOverview } from './settlementOverview';

/**
 * 5 March 2024, 13:30 in local time, as months count from zero. Being local, it gives the same
 * "1:30 PM" in any time zone.
 */
const NOW = new Date(2024, 2, 5, 13, 30);

// getEtaTime isn't handed the time, so "Today" in the texts depends on the system clock standing
// at NOW.
beforeEach(() => vi.useFakeTimers({ now: NOW }));
afterEach(() => vi.useRealTimers());

/**
 * The id is made from the age, so two settlements of the same age share one. The cast lets a text
 * amount through the number type.
 */
function createSettlement(
  status: ListedSettlement['status'],
  minutesAgo: number,
  value: number | string = 10_010,
): ListedSettlement {
  return {
    id: `setl_${minutesAgo}`,
    status,
    createdAt: new Date(NOW.getTime() - minutesAgo * 60_000).toISOString(),
    amount: { settlement: { value: value as number, currency: { code: 'INR' } } },
  };
}

/**
 * Created at 10:30 and expected at 1:30 PM, three hours later.
 */
const fresh = createSettlement('CREATED', 180);
/**
 * Seven hours old, so four full hours past its arrival time, and more than three make it late. One
 * minute less leaves 3:59, which counts as three.
 */
const late = createSettlement('INITIATED', 7 * 60);
const free = { isOnHold: false, isBlocked: false };

it('adds up what is on its way, and counts it as delayed from the seventh hour on', () => {
  // The server sends some amounts as text.
  const almostLate = createSettlement('INITIATED', 7 * 60 - 1, '10010');
  const settlements = [
    createSettlement('FAILED', 10),
    fresh,
    almostLate,
    late,
    createSettlement('PROCESSED', 5000),
  ];
  const overview = getSettlementOverview(settlements, +NOW);
  expect(overview.initiatedSettlements).toEqual([fresh, almostLate, late]);
  expect(overview.delayedSettlements).toEqual([late]);
  // Three times 10010 is 30030, or 300.3 in the main unit. Without the conversion to a number, the
  // text amount would be appended to the sum instead of added.
  expect(overview.amount).toBe(300.3);
  expect(overview.failedSettlement?.status).toBe('FAILED');
  // The failed one is second here, and only the first in the list counts as the latest.
  const refusedBefore = [fresh, createSettlement('FAILED', 200)];
  expect(getSettlementOverview(refusedBefore, +NOW)).not.toHaveProperty('failedSettlement.id');
});

// The cases also fix the rank of the checks: a hold beats everything, several settlements beat the
// review, and so does a delay. An empty list sums to 0, which is why it reads as nothing due.
it.each([
  ['nothing', [], 'ACTIVATED', free, { text: 'ETA: NA, Nothing Due' }],
  ['one', [fresh], 'ACTIVATED', free, { text: 'ETA: Today, 1:30 PM' }],
  ['one, late', [late], 'UNDER_REVIEW', free, { text: 'ETA: NA', isDelayed: true }],
  ['one, under review', [fresh], 'UNDER_REVIEW', free, { text: 'ETA: NA, Activation pending' }],
  ['one, status unknown', [fresh], null, free, { text: 'ETA: NA, Activation pending' }],
  [
    'some, under review',
    [fresh, fresh, fresh],
    'UNDER_REVIEW',
    free,
    { text: '3 Settlements in-progress', hasMore: true },
  ],
  [
    'some, one of them late',
    [fresh, late],
    'ACTIVATED',
    free,
    { text: '1/2 Settlements', isDelayed: true, hasMore: true },
  ],
  [
    'some, but held back',
    [fresh, late],
    'ACTIVATED',
    { isOnHold: true, isBlocked: false },
    { text: 'ETA: NA, Settlements blocked' },
  ],
] as const)('tells when money arrives: %s', (_name, settlements, status, holds, expected) => {
  expect(getArrivalStatus(getSettlementOverview(settlements, +NOW), holds, status)).toEqual(
    expected,
  );
});

it('takes a merchant for free to be paid while nobody says otherwise', () => {
  const success = {
    __typename: 'MerchantSettlementConfigSuccessResponse',
    code: '200',
    success: true,
    message: null,
    fundsOnHold: true,
    settlementsOnHold: false,
    settlementBlocked: false,
  } as const;
  const { code, message } = success;
  // Funds on hold are enough for isOnHold, even with settlementsOnHold false.
  expect(getSettlementHolds(success)).toEqual({ isOnHold: true, isBlocked: false });
  expect(getSettlementHolds()).toEqual(free);
  expect(
    getSettlementHolds({
      __typename: 'MerchantSettlementConfigFailureResponse',
      code,
      message,
      success: false,
    }),
  ).toEqual(free);
});
