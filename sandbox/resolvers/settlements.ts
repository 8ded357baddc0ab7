/*
 * Answers a member's questions about the settlements of their merchant and works out the money
 * fields of each settlement from its ledger movements. The root queries pass through memberAs with
 * MONEY_READERS and start from the visitor's own merchant. The Settlement fields then receive a
 * bare record and call getMovements again for each field, so no total is kept on the record. The
 * code here only reads the world.
 */
import type { DomainResolvers } from '../schema';
import type { SchemaType } from '../schemaTypes';
import { type MemberVisit, memberAs, refuse, type Visit } from '../visit';
import { addDays, HOUR, isWithin, startOfDay } from '../world/days';
import { addUp, getBalance, type Movement } from '../world/ledger';
import { getMerchantOf } from '../world/merchants';
import { getCurrency, type Money, toMoney } from '../world/money';
import type { SettlementRecord } from '../world/records';
import { MONEY_READERS } from '../world/roles';
import { breakUp, getMovements } from '../world/settlements';
import type { World } from '../world/world';
import { DONE } from './outcomes';
import { type Position, takePage } from './paging';

const PAYOUT_HOUR = 10;

/** Money goes out every morning. */
function getNextPayout({ world, merchant }: MemberVisit): Date {
  // Counts from the start of today where the merchant is, so the answer is tomorrow at 10:00 even
  // when today's 10:00 is still ahead: asked on Monday at 08:00, it gives Tuesday at 10:00.
  const tomorrow = addDays(startOfDay(world.now(), merchant.country), 1);
  return new Date(tomorrow.getTime() + PAYOUT_HOUR * HOUR);
}

function getSettlementCycle(visit: MemberVisit) {
  const { world, merchant } = visit;
  const balance = getBalance(world, merchant);
  // Either flag alone stops the payout. The date, the hold mark and the reason all hang on this
  // one value, so they can't contradict each other. A negative balance doesn't stop it: at -500
  // the account shows -500, the amount to settle is 0 and a date is still given.
  const isStopped = merchant.isFundsOnHold || merchant.isSettlementBlocked;
  return {
    accountBalance: toMoney(balance, getCurrency(merchant)),
    amountToBeSettled: toMoney(Math.max(balance, 0), getCurrency(merchant)),
    nextSettlementOn: isStopped ? null : getNextPayout(visit),
    isOnHold: isStopped,
    reason: isStopped ? 'Your account is under review' : null,
  };
}

type SettlementsArguments = Position & {
  fromDate?: Date;
  toDate?: Date;
  status?: SettlementRecord['status'][];
};

/**
 * The three settlement lookups start from this list, so the id or UTR of another merchant's
 * settlement finds nothing.
 */
function getSettlements({ world, merchant }: MemberVisit): SettlementRecord[] {
  return world.settlements.filter(({ merchantId }) => merchantId === merchant.id);
}

/**
 * A missing or empty status list lets every status through; the dates and the status must both
 * fit.
 */
function findSettlements(visit: MemberVisit, args: SettlementsArguments) {
  return getSettlements(visit).filter(
    ({ createdAt, status }) =>
      isWithin(createdAt, args) && (!args.status?.length || args.status.includes(status)),
  );
}

/**
 * Field resolvers get a Visit without a merchant, so the currency comes from the merchant the
 * record belongs to.
 */
function toOwnMoney(world: World, settlement: SettlementRecord, value: number): Money {
  return toMoney(value, getCurrency(getMerchantOf(world, settlement)));
}

/** Payments and refunds have no type of their own among the sources; their ids tell what they are. */
const SOURCE_TYPES: Partial<Record<Movement['component'], string>> = {
  PAYMENT: 'TransactionSourceExternal',
  REFUND: 'TransactionSourceExternal',
  REVERSAL: 'TransactionSourceReversal',
  TRANSFER: 'TransactionSourceBankTransfer',
  ADJUSTMENT: 'TransactionSourceAdjustment',
};

type SourcesArguments = Position & { sourceType: SchemaType<'SettlementBreakupComponentEnum'> };

function listSources(world: World, settlement: SettlementRecord, args: SourcesArguments) {
  // A component without an entry in SOURCE_TYPES, such as TAX or FEE, has no sources to list and
  // gives an empty list.
  const typeName = SOURCE_TYPES[args.sourceType];
  if (!typeName) return [];
  // Sorted newest first before the page is cut; cutting first would only order the rows within a
  // page.
  const movements = getMovements(world, settlement)
    .filter(({ component }) => component === args.sourceType)
    .toSorted((one, other) => other.createdAt.getTime() - one.createdAt.getTime());
  // Sources show their size without a sign: a movement of -300 is listed as 300.
  return takePage(movements, args).page.map(({ sourceId, amount, createdAt }) => ({
    __typename: typeName,
    id: sourceId,
    status: 'processed',
    createdAt,
    amount: toOwnMoney(world, settlement, Math.abs(amount)),
  }));
}

export const settlementResolvers: DomainResolvers = {
  Query: {
    settlements: memberAs(MONEY_READERS, (args: SettlementsArguments, visit) => {
      const { page, ...position } = takePage(findSettlements(visit, args), args);
      return { settlements: page, ...position };
    }),
    settlementById: memberAs(
      MONEY_READERS,
      ({ id }: { id: string }, visit) =>
        getSettlements(visit).find((settlement) => settlement.id === id) ??
        refuse('No db records found.'),
    ),
    settlementByUtr: memberAs(MONEY_READERS, ({ utr }: { utr: string }, visit) =>
      getSettlements(visit).filter((settlement) => settlement.utr === utr),
    ),
    settlementCycle: memberAs(MONEY_READERS, (_args, visit) => getSettlementCycle(visit)),
    merchantSettlementConfig: memberAs(MONEY_READERS, (_args, { merchant }) => ({
      __typename: 'MerchantSettlementConfigSuccessResponse',
      ...DONE,
      fundsOnHold: merchant.isFundsOnHold,
      settlementsOnHold: merchant.isFundsOnHold,
      settlementBlocked: merchant.isSettlementBlocked,
    })),
  },

  types: {
    Settlement: {
      // Tax and fee movements carry a minus sign in the ledger and are turned round for display,
      // while the settled amount is the sum of all movements. With a payment of 10000, a fee of
      // -200 and a tax of -36, the settlement is 9764, tax is 36 and fee is 236, because the fee
      // shown includes the tax. Only the settlement is wrapped as Money.
      amount: (settlement: SettlementRecord, _args: unknown, { world }: Visit) => {
        const movements = getMovements(world, settlement);
        const tax = -addUp(movements.filter(({ component }) => component === 'TAX'));
        const fee = -addUp(movements.filter(({ component }) => component === 'FEE'));
        return { settlement: toOwnMoney(world, settlement, addUp(movements)), fee: fee + tax, tax };
      },
      // The amount has to come after the spread, or the row's plain number would replace the
      // Money.
      breakUp: (settlement: SettlementRecord, _args: unknown, { world }: Visit) =>
        breakUp(getMovements(world, settlement)).map((row) => ({
          ...row,
          amount: toOwnMoney(world, settlement, row.amount),
        })),
      transactionSources: (
        settlement: SettlementRecord,
        args: SourcesArguments,
        { world }: Visit,
      ) => listSources(world, settlement, args),
    },
  },
};
