/*
 * Computes the figures of the insights screens from the payments and refunds of one merchant in a
 * period. Nothing is kept between requests: each query filters the world's records anew, then
 * sums, ranks or spreads them over days. Sums use converted amounts, so that payments in several
 * currencies can be added up. Collected money and analytics count captured payments only, while
 * the failure overview looks for errors in all payments of the period.
 */
import type { DomainResolvers } from '../schema';
import type { SchemaType } from '../schemaTypes';
import { type MemberVisit, memberAs } from '../visit';
import { addDays, DAY, isWithin } from '../world/days';
import { convert } from '../world/ledger';
import type { FailureCause, PaymentRecord, RefundRecord } from '../world/records';
import { MONEY_READERS } from '../world/roles';
import { DONE } from './outcomes';

type Period = { fromDate: Date; toDate: Date };

function getPayments({ world, merchant }: MemberVisit, period: Period): PaymentRecord[] {
  return world.payments.filter(
    ({ merchantId, createdAt }) => merchantId === merchant.id && isWithin(createdAt, period),
  );
}

function summarise(amounts: number[]) {
  // No amounts give a count and a sum of 0, since the reduction starts at 0.
  return { count: amounts.length, sum: amounts.reduce((total, amount) => total + amount, 0) };
}

function getOverview(visit: MemberVisit, period: Period) {
  const { world, merchant } = visit;
  // Refunds are picked by their own date, not by that of their payment.
  const refunds = world.refunds.filter(
    ({ merchantId, createdAt }) => merchantId === merchant.id && isWithin(createdAt, period),
  );
  const summariseRefunds = (statuses: RefundRecord['status'][]) => {
    const amounts = refunds
      .filter(({ status }) => statuses.includes(status))
      .map(({ paymentId, amount }) => {
        // The search covers all payments, because the refunded one may be older than the period.
        // The refund is converted by way of its payment; if there is none, the amount is taken as
        // it stands.
        const payment = world.payments.find(({ id }) => id === paymentId);
        return payment ? convert(payment, amount) : amount;
      });
    return summarise(amounts);
  };
  const collected = getPayments(visit, period).filter(({ status }) => status === 'CAPTURED');
  return {
    paymentCollected: summarise(collected.map(({ convertedAmount }) => convertedAmount)),
    refundFailed: summariseRefunds(['FAILED']),
    refundProcessed: summariseRefunds(['PROCESSED']),
    refundProcessing: summariseRefunds(['CREATED', 'PENDING', 'PROCESSING']),
  };
}

function countReasons(payments: PaymentRecord[], cause: FailureCause, limit: number) {
  // Payments without an error, or with another cause, are passed over. The rest are grouped by the
  // exact text of the description.
  const counts = new Map<string, number>();
  for (const { error } of payments) {
    if (error?.causedBy !== cause) continue;
    counts.set(error.description, (counts.get(error.description) ?? 0) + 1);
  }
  // Sorting has to come before the cut, or frequent reasons could be lost. Reasons with equal
  // counts keep the order in which they first turned up.
  return [...counts]
    .map(([reason, count]) => ({ reason, count }))
    .sort((one, other) => other.count - one.count)
    .slice(0, limit);
}

type AnalyticsArguments = Period & {
  interval?: SchemaType<'PaymentAnalyticsIntervalEnum'>;
  aggregateBy: SchemaType<'PaymentAnalyticsAggregateByEnum'>;
};

/**
 * One bucket a day if any had payments, or a single one when no interval is asked for.
 * Days begin at the time of `fromDate`, which is midnight where the user is.
 */
function getAnalytics(
  visit: MemberVisit,
  { interval, aggregateBy, ...period }: AnalyticsArguments,
) {
  const payments = getPayments(visit, period).filter(({ status }) => status === 'CAPTURED');
  // Whole days since the start: 30 hours after `fromDate` is day 1.
  const countDays = (moment: Date) => Math.floor((+moment - +period.fromDate) / DAY);
  // The last day gets a bucket too. From midnight on the 1st to 23:59 on the 3rd, `countDays`
  // gives 2, which makes 3 buckets. All start at 0, so days without payments still appear between
  // the others.
  const buckets = Array<number>(interval ? countDays(period.toDate) + 1 : 1).fill(0);
  for (const { createdAt, convertedAmount } of payments) {
    const bucket = interval ? countDays(createdAt) : 0;
    // `COUNT` adds 1 for each payment, any other choice adds its converted amount.
    buckets[bucket] = (buckets[bucket] ?? 0) + (aggregateBy === 'COUNT' ? 1 : convertedAmount);
  }
  const analytics = buckets.map((value, day) => ({
    createdAt: addDays(period.fromDate, day),
    value: String(value),
  }));
  // Without an interval the single bucket stays even if there were no payments, with the text "0"
  // as its value.
  return {
    updatedAt: visit.world.now(),
    aggregatedBy: aggregateBy,
    interval,
    analytics: interval && payments.length === 0 ? [] : analytics,
  };
}

export const insightResolvers: DomainResolvers = {
  Query: {
    paymentOverview: memberAs(MONEY_READERS, (period: Period, visit) => getOverview(visit, period)),
    failedPaymentsOverview: memberAs(MONEY_READERS, (args: Period & { limit: number }, visit) => {
      const payments = getPayments(visit, args);
      return {
        __typename: 'FailedPaymentsOverviewSuccessResponse',
        ...DONE,
        customer: countReasons(payments, 'customer', args.limit),
        bank: countReasons(payments, 'bank', args.limit),
        business: countReasons(payments, 'business', args.limit),
        others: countReasons(payments, 'others', args.limit),
      };
    }),
    paymentAnalytics: memberAs(MONEY_READERS, (args: AnalyticsArguments, visit) =>
      getAnalytics(visit, args),
    ),
  },
};
