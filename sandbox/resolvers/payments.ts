/*
 * Answers queries about a merchant's payments and refunds, and captures or refunds a payment held
 * in `world`. The list queries filter the world's records by the visiting merchant and pass the
 * result to `takePage`. The two mutations load the payment through `getPayment`, run their checks
 * and only then call `capture` or `refund`. The eligibility query and the refund mutation share
 * `getRefundOption` and `hasFundsFor`, so both judge speed and balance by the same rules. The
 * resolvers under `types` shape stored records for the schema.
 */
import type { DomainResolvers } from '../schema';
import type { SchemaType } from '../schemaTypes';
import { type MemberVisit, memberAs, refuse, type Visit } from '../visit';
import { addDays, isWithin } from '../world/days';
import {
  capture,
  convert,
  getBalance,
  getPaymentStatus,
  getRefundableAmount,
  getRefunds,
  INSTANT_REFUND_FEE,
  INSTANT_REFUND_TAX,
  refund,
} from '../world/ledger';
import { getMerchantOf } from '../world/merchants';
import { getCurrency, type Money, toMoney } from '../world/money';
import type { PaymentRecord, RefundRecord, Role } from '../world/records';
import { MONEY_READERS } from '../world/roles';
import { showCustomer } from './customers';
import { type CustomerFilter, hasNote, isFrom } from './listFilters';
import { DONE } from './outcomes';
import { type Position, takePage } from './paging';

const CASHIERS: Role[] = ['OWNER', 'ADMIN', 'MANAGER', 'OPERATIONS'];

type PaymentMethodType = PaymentRecord['method']['__typename'];

type PaymentsArguments = Position & {
  customer?: CustomerFilter;
  fromDate?: Date;
  toDate?: Date;
  status?: SchemaType<'PaymentStatusEnum'>[];
  method?: SchemaType<'PaymentMethodEnum'>;
  notes?: string;
};

/**
 * A method that is missing here looks up as undefined, which equals no payment's `__typename`, so
 * filtering by it gives an empty list and not an unfiltered one.
 */
const METHOD_TYPES: Partial<Record<SchemaType<'PaymentMethodEnum'>, PaymentMethodType>> = {
  BANK_TRANSFER: 'PaymentMethodBankTransfer',
  CARD: 'PaymentMethodCard',
  CARDLESS_EMI: 'PaymentMethodCardlessEmi',
  EMANDATE: 'PaymentMethodEmandate',
  EMI: 'PaymentMethodEmi',
  NETBANKING: 'PaymentMethodNetBanking',
  PAY_LATER: 'PaymentMethodPayLater',
  UPI: 'PaymentMethodUPITransfer',
  WALLET: 'PaymentMethodWallet',
};

type RefundOption = SchemaType<'PaymentInstantRefundEligibilityOptionEnum'>;

/**
 * Methods left out of this table come out as 'DISABLED' in `getRefundOption`, unless the payment
 * is aged.
 */
const INSTANT_REFUND_OPTIONS: Partial<Record<PaymentMethodType, RefundOption>> = {
  PaymentMethodCard: 'DEFAULT_OPTIMUM',
  PaymentMethodNetBanking: 'ONLY_OPTIMUM',
  PaymentMethodUPITransfer: 'ENABLED',
};

const AGED_AFTER_DAYS = 180;
const LOW_BALANCE = 'Your account does not have sufficient balance to refund this payment.';

/**
 * All the conditions must hold, and a missing status or method lets every payment through, as does
 * an empty status list. The status compared is the one from `getPaymentStatus`, not the stored
 * field, so the filter agrees with the status that the `Payment` type shows.
 */
function findPayments({ world, merchant }: MemberVisit, args: PaymentsArguments) {
  const { customer, status, method, notes } = args;
  return world.payments.filter(
    (payment) =>
      payment.merchantId === merchant.id &&
      isWithin(payment.createdAt, args) &&
      isFrom(payment.customer, customer) &&
      (!status?.length || status.includes(getPaymentStatus(world, payment))) &&
      (!method || payment.method.__typename === METHOD_TYPES[method]) &&
      hasNote(payment.notes, notes),
  );
}

/**
 * A payment of another merchant gives undefined, just like an unknown id, so the caller cannot
 * tell the two apart.
 */
function findPayment({ world, merchant }: MemberVisit, id: string): PaymentRecord | undefined {
  const payment = world.payments.find((candidate) => candidate.id === id);
  return payment?.merchantId === merchant.id ? payment : undefined;
}

function getPayment(visit: MemberVisit, id: string): PaymentRecord {
  return findPayment(visit, id) ?? refuse('No db records found.');
}

/**
 * The amount goes through `convert` before it is compared with the merchant's balance. A balance
 * exactly equal to the converted amount is enough.
 */
function hasFundsFor({ world, merchant }: MemberVisit, payment: PaymentRecord, amount: Money) {
  return getBalance(world, merchant) >= convert(payment, amount.value);
}

/**
 * The comparison is strict: a payment made exactly at the moment `addDays` returns is not aged
 * yet.
 */
function isAged({ world }: MemberVisit, { createdAt }: PaymentRecord) {
  return createdAt < addDays(world.now(), -AGED_AFTER_DAYS);
}

/** Whether a payment may be refunded at once, and whether it may be refunded in no other way. */
function getRefundOption(visit: MemberVisit, payment: PaymentRecord): RefundOption {
  // Age must be tested before the table, because it overrides the method. An aged card payment
  // gives 'ONLY_OPTIMUM' instead of 'DEFAULT_OPTIMUM', and an aged wallet payment gives it too,
  // instead of 'DISABLED'.
  if (isAged(visit, payment)) return 'ONLY_OPTIMUM';
  return INSTANT_REFUND_OPTIONS[payment.method.__typename] ?? 'DISABLED';
}

/**
 * Reports the obstacles instead of refusing. `isAllowed` follows the balance alone, so a recent
 * wallet payment with enough funds has `isAllowed` true beside the option 'DISABLED', with fee and
 * tax 0. A condition that is false spreads nothing, so its key is absent from `messages`. The aged
 * and the unsupported-method messages never appear together, since an aged payment is never
 * 'DISABLED'.
 */
function checkEligibility(visit: MemberVisit, payment: PaymentRecord, amount: Money) {
  const option = getRefundOption(visit, payment);
  const hasFunds = hasFundsFor(visit, payment, amount);
  return {
    option,
    isAllowed: hasFunds,
    refund: {
      amount,
      fee: option === 'DISABLED' ? 0 : INSTANT_REFUND_FEE,
      tax: option === 'DISABLED' ? 0 : INSTANT_REFUND_TAX,
    },
    messages: {
      ...(isAged(visit, payment) && {
        REFUNDS_ON_AGED_PAYMENTS: { reason: 'This payment is too old.' },
      }),
      ...(!hasFunds && { INSUFFICIENT_FUNDS: { reason: LOW_BALANCE } }),
      ...(option === 'DISABLED' && {
        IR_SUPPORTED_INSTRUMENTS: { reason: 'This method has no instant refunds.' },
      }),
    },
  };
}

type RefundsArguments = Position & {
  fromDate?: Date;
  toDate?: Date;
  paymentId?: string;
  status?: SchemaType<'PaymentRefundStatusEnum'>;
};

/**
 * The status here is compared with the stored field directly, while `findPayments` has to work its
 * status out.
 */
function findRefunds({ world, merchant }: MemberVisit, args: RefundsArguments) {
  return world.refunds.filter(
    ({ merchantId, createdAt, paymentId, status }) =>
      merchantId === merchant.id &&
      isWithin(createdAt, args) &&
      (!args.paymentId || paymentId === args.paymentId) &&
      (!args.status || status === args.status),
  );
}

export const paymentResolvers: DomainResolvers = {
  Query: {
    payments: memberAs(MONEY_READERS, (args: PaymentsArguments, visit) => {
      // Filtering comes before paging, so a page is cut from matching payments only. Whatever else
      // `takePage` returns is spread beside the list.
      const { page, ...position } = takePage(findPayments(visit, args), args);
      return { payments: page, ...position };
    }),
    paymentById: memberAs(MONEY_READERS, ({ id }: { id: string }, visit) => findPayment(visit, id)),
    paymentInstantRefundEligibility: memberAs(
      CASHIERS,
      ({ id, amount }: { id: string; amount: Money }, visit) =>
        checkEligibility(visit, getPayment(visit, id), amount),
    ),
    refunds: memberAs(MONEY_READERS, (args: RefundsArguments, visit) => {
      const { page, ...position } = takePage(findRefunds(visit, args), args);
      return { refunds: page, ...position };
    }),
    refundById: memberAs(MONEY_READERS, ({ id }: { id: string }, { world, merchant }) => {
      // A refund that is unknown or belongs to another merchant is refused here, whereas
      // `paymentById` answers with undefined.
      const found = world.refunds.find((candidate) => candidate.id === id);
      return found?.merchantId === merchant.id ? found : refuse('No db records found.');
    }),
  },

  Mutation: {
    paymentCapture: memberAs(CASHIERS, ({ id, amount }: { id: string; amount: Money }, visit) => {
      const payment = getPayment(visit, id);
      // A fee borne by the customer is part of `payment.amount` but not of the amount to capture.
      // With an amount of 10236 and a fee of 236, the caller must send 10000; if the customer does
      // not bear the fee, 10236.
      const paidFee = payment.feeBearer === 'CUSTOMER' ? payment.fee : 0;
      // These checks have no `return`: they count on `refuse` ending the call, so `capture` has to
      // stay below them.
      if (payment.status !== 'AUTHORIZED') refuse('This payment has already been captured.');
      if (amount.currency.code !== payment.currency || amount.value !== payment.amount - paidFee) {
        refuse('Capture amount must be equal to the amount authorized.');
      }
      capture(payment);
      return DONE;
    }),
    // Whether the refund is instant stands among the variables only; the field has no argument for it.
    paymentRefund: memberAs(
      CASHIERS,
      ({ id, amount, comment }: { id: string; amount: Money; comment?: string }, visit) => {
        const payment = getPayment(visit, id);
        if (amount.currency.code !== payment.currency) refuse('The refund has another currency.');
        // The accepted range runs from 1 to the refundable amount, both included. Zero and
        // negative values get the same message as an excessive one.
        if (amount.value < 1 || amount.value > getRefundableAmount(visit.world, payment)) {
          refuse('The refund amount provided is greater than amount captured.');
        }
        if (!hasFundsFor(visit, payment, amount)) refuse(LOW_BALANCE);
        // A speed that is missing or anything other than 'OPTIMUM' counts as a normal refund.
        const isInstant = visit.params.variables?.speed === 'OPTIMUM';
        // Each speed is blocked by exactly one option. A net banking payment is 'ONLY_OPTIMUM', so
        // a normal refund of it is refused and an instant one passes; a recent card payment passes
        // at both speeds.
        const ruledOut: RefundOption = isInstant ? 'DISABLED' : 'ONLY_OPTIMUM';
        if (getRefundOption(visit, payment) === ruledOut) {
          refuse('This payment can’t be refunded at this speed.');
        }
        refund(visit.world, payment, { amount: amount.value, isInstant, comment });
        return DONE;
      },
    ),
  },

  types: {
    Payment: {
      // `charged` is in the payment's own currency, while `converted` is in the currency of the
      // merchant that owns the payment.
      amount: (payment: PaymentRecord, _args: unknown, { world }: Visit) => ({
        charged: toMoney(payment.amount, payment.currency),
        converted: toMoney(payment.convertedAmount, getCurrency(getMerchantOf(world, payment))),
        fee: payment.fee,
        tax: payment.tax,
      }),
      status: (payment: PaymentRecord, _args: unknown, { world }: Visit) =>
        getPaymentStatus(world, payment),
      // Reads the stored status, unlike `status` above, which also takes the world into account.
      isCaptured: ({ status }: PaymentRecord) => status === 'CAPTURED',
      customer: showCustomer,
      refunds: (payment: PaymentRecord, _args: unknown, { world }: Visit) =>
        getRefunds(world, payment),
    },
    PaymentRefund: {
      // The company's server sends these as text.
      amount: ({ amount, currency }: RefundRecord) => ({
        value: String(amount),
        currency: { code: currency },
      }),
    },
    Refund: {
      entity: () => 'refund',
      amount: ({ amount, currency }: RefundRecord) => toMoney(amount, currency),
      acquirerData: ({ rrn }: RefundRecord) => ({ rrn }),
    },
  },
};
