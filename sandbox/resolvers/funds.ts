/*
 * Shows what a merchant's money stands at and takes new orders. Stored amounts are bare numbers,
 * which `toMoney` joins with the merchant's currency on the way out; `orderCreate` goes the other
 * way and takes a money object apart to store it. Each resolver names the roles it admits and
 * works on the merchant of the visit. Bank details come without a bank object as long as no
 * account number is stored.
 */
import type { DomainResolvers } from '../schema';
import { memberAs, refuse } from '../visit';
import { createId } from '../world/ids';
import { getBalance } from '../world/ledger';
import { bankBranches } from '../world/lookups';
import { getCurrency, type Money, toMoney } from '../world/money';
import type { Role } from '../world/records';
import { DETAILS_EDITORS, MONEY_READERS } from '../world/roles';
import { DONE } from './outcomes';

type OrderArguments = {
  amount: Money;
  receipt?: string;
  notes?: Record<string, unknown>;
};

const CREDIT_READERS: Role[] = ['OWNER', 'ADMIN', 'MANAGER', 'OPERATIONS'];

export const fundsResolvers: DomainResolvers = {
  Query: {
    merchantBankingAccountsBalance: memberAs(MONEY_READERS, ({ type }: { type: string }, visit) => {
      const { world, merchant } = visit;
      // Any type other than `PRIMARY` reads the reserve. A primary balance of zero is still
      // listed, whereas a reserve of zero gives an empty list.
      const amount = type === 'PRIMARY' ? getBalance(world, merchant) : merchant.reserveBalance;
      // Most merchants need no reserve.
      if (type !== 'PRIMARY' && amount === 0) return { balances: [] };
      return {
        balances: [
          {
            id: `bal_${type}_${merchant.id}`,
            amount: toMoney(amount, getCurrency(merchant)),
            lastCheckedAt: world.now(),
          },
        ],
      };
    }),
    merchantCreditBalance: memberAs(CREDIT_READERS, (_args, { world, merchant }) => {
      // The three kinds of credit are separate sums, and all are shown in the merchant's own
      // currency.
      const { amount, fee, refund } = merchant.credits;
      const currency = getCurrency(merchant);
      return {
        __typename: 'MerchantCreditBalanceSuccessResponse',
        ...DONE,
        balanceDetails: {
          balanceId: `bal_CREDITS_${merchant.id}`,
          amountCredits: toMoney(amount, currency),
          feeCredits: toMoney(fee, currency),
          refundCredits: toMoney(refund, currency),
          updatedAt: world.now(),
        },
      };
    }),
    merchantBankDetails: memberAs(DETAILS_EDITORS, (_args, { merchant }) => ({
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
        // Amounts count hundredths, so 100 is the 1 of the message and 99 is refused. Both checks
        // run before the order is stored, so a refused one leaves no record.
        if (amount.value < 100) refuse('The amount must be at least 1.');
        if (amount.currency.code !== getCurrency(merchant)) {
          refuse('The order has another currency than the balance.');
        }
        // The record keeps amount and currency as two plain fields, with null for no receipt and
        // an empty object for no notes.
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
        // The money objects must follow the spread, because they replace its bare `amount`. A new
        // order of 500 shows 500 generated, 0 paid and 500 due.
        return {
          __typename: 'OrderCreateSuccessResponse',
          ...DONE,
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
