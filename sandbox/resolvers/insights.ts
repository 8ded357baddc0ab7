import type { DomainResolvers } from '../schema';
import type { SchemaType } from '../schemaTypes';
import { type MemberVisit, memberAs } from '../visit';
import { addDays, isWithin, startOfDay } from '../world/days';
import { convert } from '../world/ledger';
import type { FailureCause, PaymentRecord, RefundRecord } from '../world/records';
import { READERS } from './payments';

type Period = { fromDate: Date; toDate: Date };

function getPayments({ world, merchant }: MemberVisit, period: Period): PaymentRecord[] {
  return world.payments.filter(
    ({ merchantId, createdAt }) => merchantId === merchant.id && isWithin(createdAt, period),
  );
}

function summarise(amounts: number[]) {
  return { count: amounts.length, sum: amounts.reduce((total, amount) => total + amount, 0) };
}

function getOverview(visit: MemberVisit, period: Period) {
  const { world, merchant } = visit;
  const refunds = world.refunds.filter(
    ({ merchantId, createdAt }) => merchantId === merchant.id && isWithin(createdAt, period),
  );
  const summariseRefunds = (statuses: RefundRecord['status'][]) => {
    const amounts = refunds
      .filter(({ status }) => statuses.includes(status))
      .map(({ paymentId, amount }) => {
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
  const counts = new Map<string, number>();
  for (const { error } of payments) {
    if (error?.causedBy !== cause) continue;
    counts.set(error.description, (counts.get(error.description) ?? 0) + 1);
  }
  return [...counts]
    .map(([reason, count]) => ({ reason, count }))
    .sort((one, other) => other.count - one.count)
    .slice(0, limit);
}

type AnalyticsArguments = Period & {
  interval?: SchemaType<'PaymentAnalyticsIntervalEnum'>;
  aggregateBy: SchemaType<'PaymentAnalyticsAggregateByEnum'>;
};

/** One bucket a day if any had payments, or a single one when no interval is asked for. */
function getAnalytics(
  visit: MemberVisit,
  { interval, aggregateBy, ...period }: AnalyticsArguments,
) {
  const { world, merchant } = visit;
  const payments = getPayments(visit, period).filter(({ status }) => status === 'CAPTURED');
  const buckets = new Map<number, number>();
  if (!interval) buckets.set(period.fromDate.getTime(), 0);
  else if (payments.length > 0) {
    let day = startOfDay(period.fromDate, merchant.country);
    for (; day <= period.toDate; day = addDays(day, 1)) buckets.set(day.getTime(), 0);
  }
  for (const { createdAt, convertedAmount } of payments) {
    const start = interval ? startOfDay(createdAt, merchant.country) : period.fromDate;
    const value = aggregateBy === 'COUNT' ? 1 : convertedAmount;
    buckets.set(start.getTime(), (buckets.get(start.getTime()) ?? 0) + value);
  }
  const analytics = [...buckets]
    .sort(([one], [other]) => one - other)
    .map(([start, value]) => ({ createdAt: new Date(start), value: String(value) }));
  return { updatedAt: world.now(), aggregatedBy: aggregateBy, interval, analytics };
}

export const insightResolvers: DomainResolvers = {
  Query: {
    paymentOverview: memberAs(READERS, (period: Period, visit) => getOverview(visit, period)),
    failedPaymentsOverview: memberAs(READERS, (args: Period & { limit: number }, visit) => {
      const payments = getPayments(visit, args);
      return {
        __typename: 'FailedPaymentsOverviewSuccessResponse',
        code: '200',
        success: true,
        customer: countReasons(payments, 'customer', args.limit),
        bank: countReasons(payments, 'bank', args.limit),
        business: countReasons(payments, 'business', args.limit),
        others: countReasons(payments, 'others', args.limit),
      };
    }),
    paymentAnalytics: memberAs(READERS, (args: AnalyticsArguments, visit) =>
      getAnalytics(visit, args),
    ),
  },
};
