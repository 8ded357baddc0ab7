import type { DomainResolvers } from '../schema';
import { type MemberVisit, memberAs, refuse } from '../visit';
import { addDays, startOfDay } from '../world/days';
import { createId } from '../world/ids';
import { getBalance } from '../world/ledger';
import { bankBranches } from '../world/lookups';
import type { CurrencyCode, MerchantRecord } from '../world/records';
import { EDITORS } from './activation';
import { READERS } from './payments';

const SETTLEMENT_HOUR = 10;

function getCurrency({ country }: MerchantRecord): CurrencyCode {
  return country === 'MY' ? 'MYR' : 'INR';
}

function toMoney(merchant: MerchantRecord, value: number) {
  return { value, currency: { code: getCurrency(merchant) } };
}

/** Money goes out on working days, in the morning. */
function getNextSettlement(now: Date, country: MerchantRecord['country']): Date {
  const tomorrow = addDays(startOfDay(now, country), 1);
  const weekday = new Date(tomorrow.getTime() + 12 * 60 * 60 * 1000).getUTCDay();
  const daysToMonday = { 6: 2, 0: 1 }[weekday] ?? 0;
  return new Date(addDays(tomorrow, daysToMonday).getTime() + SETTLEMENT_HOUR * 60 * 60 * 1000);
}

function getSettlementCycle({ world, merchant }: MemberVisit) {
  const balance = getBalance(world, merchant);
  return {
    accountBalance: toMoney(merchant, balance),
    amountToBeSettled: toMoney(merchant, Math.max(balance, 0)),
    nextSettlementOn: merchant.isFundsOnHold
      ? null
      : getNextSettlement(world.now(), merchant.country),
    isOnHold: merchant.isFundsOnHold,
    reason: merchant.isFundsOnHold ? 'Your account is under review' : null,
  };
}

type OrderArguments = {
  amount: { value: number; currency: { code: CurrencyCode } };
  receipt?: string;
  notes?: Record<string, unknown>;
};

export const fundsResolvers: DomainResolvers = {
  Query: {
    settlementCycle: memberAs(READERS, (_args, visit) => getSettlementCycle(visit)),
    merchantSettlementConfig: memberAs(READERS, (_args, { merchant }) => ({
      __typename: 'MerchantSettlementConfigSuccessResponse',
      code: '200',
      success: true,
      fundsOnHold: merchant.isFundsOnHold,
      settlementsOnHold: merchant.isFundsOnHold,
      settlementBlocked: false,
    })),
    merchantBankingAccountsBalance: memberAs(READERS, ({ type }: { type: string }, visit) => {
      const { world, merchant } = visit;
      const amount = type === 'PRIMARY' ? getBalance(world, merchant) : merchant.reserveBalance;
      return {
        balances: [
          {
            id: `bal_${type}_${merchant.id}`,
            amount: toMoney(merchant, amount),
            lastCheckedAt: world.now(),
          },
        ],
      };
    }),
    merchantBankDetails: memberAs(EDITORS, (_args, { merchant }) => ({
      __typename: 'MerchantBankDetailsSuccessResponse',
      code: '200',
      bank: merchant.bank.accountNumber.value && {
        bankAccountId: merchant.bankAccountId,
        accountName: merchant.bank.accountName.value,
        accountNumber: merchant.bank.accountNumber.value,
        ifsc: merchant.bank.ifsc.value,
        bankName: bankBranches.get(merchant.bank.ifsc.value ?? '')?.bankName,
        updatedAt: merchant.bankAccountUpdatedAt,
      },
    })),
  },

  Mutation: {
    orderCreate: memberAs(
      ['OWNER', 'ADMIN'],
      ({ amount, receipt, notes }: OrderArguments, { world, merchant }) => {
        if (amount.value < 100) refuse('The amount must be at least 1.');
        if (amount.currency.code !== getCurrency(merchant)) {
          refuse('The order has another currency than the balance.');
        }
        const order = {
          id: createId('order_'),
          merchantId: merchant.id,
          amount: amount.value,
          currency: amount.currency.code,
          receipt: receipt ?? null,
          notes: notes ?? {},
          createdAt: world.now(),
        };
        world.orders.push(order);
        return {
          __typename: 'OrderCreateSuccessResponse',
          code: '200',
          success: true,
          order: {
            ...order,
            amount: { generated: amount, paid: { ...amount, value: 0 }, due: amount },
            status: 'CREATED',
            paymentAttempts: 0,
            dates: { createdAt: order.createdAt },
          },
        };
      },
    ),
  },
};
