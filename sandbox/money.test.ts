/*
 * Checks that money moved by a refund or a capture shows alike in the payment, the lists, the
 * overview, the analytics and the balance, and that forbidden moves are refused. The usual path is
 * to find a payment by status, read all the figures, send a mutation, and compare a second reading
 * with the first. One client serves all tests and acts as whoever signed in last, so each test
 * signs in before it asks for anything.
 */
import { expect, test } from 'vitest';
import { ANALYTICS_QUERY_VARIABLES, paymentAnalytics } from '#/features/insights/documents';
import { graphql } from '#/graphql/graphql';
import { PAYMENTS_QUERY } from '#/graphql/paymentDocuments';
import { demoSignIns } from './demoSignIns';
import { openTestClient } from './testClient';
import { DAY } from './world/days';
import { INSTANT_REFUND_FEE } from './world/ledger';

const client = openTestClient();

/** All the places in which a merchant sees the same money. */
const MONEY = graphql(`
  query money($id: ID!, $fromDate: DateTime!, $toDate: DateTime!) {
    paymentById(id: $id) {
      status
      refunds {
        id
      }
    }
    payments(limit: 20, offset: 0, status: [REFUNDED]) {
      total
    }
    refunds(limit: 20, offset: 0, paymentId: $id) {
      total
    }
    paymentOverview(fromDate: $fromDate, toDate: $toDate) {
      paymentCollected {
        sum
      }
      refundProcessing {
        sum
      }
    }
    paymentAnalytics(
      fromDate: $fromDate
      toDate: $toDate
      aggregateBy: SUM
      indexName: "payments"
      columnName: "base_amount"
    ) {
      analytics {
        value
      }
    }
    settlementCycle {
      accountBalance {
        value
      }
    }
  }
`);

const PAYMENTS = graphql(`
  query payments($status: [PaymentStatusEnum!]) {
    payments(limit: 20, offset: 0, status: $status) {
      payments {
        id
        amount {
          charged {
            value
          }
          fee
        }
      }
    }
  }
`);

const REFUND = graphql(`
  mutation paymentRefund($id: ID!, $amount: MoneyInput!) {
    paymentRefund(id: $id, amount: $amount) {
      success
    }
  }
`);

const CAPTURE = graphql(`
  mutation paymentCapture($id: ID!, $amount: MoneyInput!) {
    paymentCapture(id: $id, amount: $amount) {
      success
    }
  }
`);

const inRupees = (value: number) => ({ value, currency: { code: 'INR' as const } });

async function readMoney(id: string) {
  // Reaches back 3e9 ms, almost 35 days, and a minute ahead, so that what the test has just done
  // still falls inside the period.
  const period = {
    fromDate: new Date(Date.now() - 3e9).toISOString(),
    toDate: new Date(Date.now() + 60_000).toISOString(),
  };
  const { data, errors } = await client.ask(MONEY, { id, ...period });
  if (!data?.paymentById || !data.settlementCycle) throw new Error(JSON.stringify(errors));
  return {
    status: data.paymentById.status,
    refundsOfPayment: data.paymentById.refunds.length,
    refundsInList: data.refunds.total,
    refundedPayments: data.payments.total,
    collected: data.paymentOverview.paymentCollected.sum,
    processing: data.paymentOverview.refundProcessing.sum,
    received: Number(data.paymentAnalytics.analytics[0]?.value),
    balance: data.settlementCycle.accountBalance?.value ?? 0,
  };
}

/**
 * Takes the first payment of that status and throws when there is none, so a test never goes on
 * with a missing id. A payment without a fee counts as having a fee of 0.
 */
async function findPayment(status: 'CAPTURED' | 'AUTHORIZED') {
  const { data } = await client.ask(PAYMENTS, { status: [status] });
  const payment = data?.payments.payments[0];
  if (!payment) throw new Error(`There is no ${status} payment.`);
  return { id: payment.id, value: payment.amount.charged.value, fee: payment.amount.fee ?? 0 };
}

test('a refund shows at once wherever the money is counted', async () => {
  await client.signIn(demoSignIns.owner);
  const { id, value } = await findPayment('CAPTURED');
  const before = await readMoney(id);

  await client.ask(REFUND, { id, amount: inRupees(100) });
  // The spread holds every figure that isn't named to its old value: after a partial refund the
  // payment keeps its status, and what was collected stays the same.
  expect(await readMoney(id)).toEqual({
    ...before,
    refundsOfPayment: 1,
    refundsInList: 1,
    processing: before.processing + 100,
    balance: before.balance - 100,
  });

  // 100 has gone back already, so the full value is now too much: of 1000 only 900 would be left.
  const tooMuch = await client.ask(REFUND, { id, amount: inRupees(value) });
  expect(tooMuch.errors).toHaveLength(1);

  // The mutation declares no `speed`, so it travels only as an extra entry among the variables,
  // and the expected fee depends on its being heeded.
  const instantly = { speed: 'OPTIMUM' };
  await client.ask(REFUND, { id, amount: inRupees(value - 100), ...instantly });
  // Both refunds together make up the value: for 1000 that is 100 and then 900. The balance falls
  // by 1000 and by the fee of the one instant refund.
  expect(await readMoney(id)).toMatchObject({
    status: 'REFUNDED',
    refundedPayments: before.refundedPayments + 1,
    balance: before.balance - value - INSTANT_REFUND_FEE,
  });
});

test('a captured payment counts as received, less its fee in the balance', async () => {
  await client.signIn(demoSignIns.owner);
  const { id, value, fee } = await findPayment('AUTHORIZED');
  const before = await readMoney(id);
  await client.ask(CAPTURE, { id, amount: inRupees(value) });
  // Collected and received grow by the whole value, and only the balance bears the fee: 1000 with
  // a fee of 20 adds 980.
  expect(await readMoney(id)).toEqual({
    ...before,
    status: 'CAPTURED',
    collected: before.collected + value,
    received: before.received + value,
    balance: before.balance + value - fee,
  });
  // A payment can be captured once only, so the same request fails the second time.
  expect((await client.ask(CAPTURE, { id, amount: inRupees(value) })).errors).toHaveLength(1);
});

test('each day of the insights holds what that day’s payments brought in', async () => {
  await client.signIn(demoSignIns.owner);
  const { id, value } = await findPayment('CAPTURED');
  // A full refund turns the status to REFUNDED. The comparison below asks for both statuses, so a
  // refund must not lower the sum of the payment's day.
  await client.ask(REFUND, { id, amount: inRupees(value) });

  // The period ends 1 ms short of nine full days, which gives nine entries and not a tenth that
  // has just begun.
  const fromDate = Date.now() - 9 * DAY;
  const variables = {
    ...ANALYTICS_QUERY_VARIABLES,
    fromDate: new Date(fromDate).toISOString(),
    toDate: new Date(fromDate + 9 * DAY - 1).toISOString(),
  };
  const askAnalytics = async (aggregateBy: 'SUM' | 'COUNT') => {
    const { data } = await client.ask(paymentAnalytics, { ...variables, aggregateBy });
    return data?.paymentAnalytics.analytics ?? [];
  };
  const sums = await askAnalytics('SUM');
  const counts = await askAnalytics('COUNT');
  expect(sums).toHaveLength(9);

  for (const [index, { createdAt, value }] of sums.entries()) {
    // A day begins when it does where the user is.
    const start = fromDate + index * DAY;
    // Days are counted from `fromDate` and not from midnight: the entry at index 2 must start
    // exactly two days after it, to the millisecond.
    expect(Date.parse(createdAt ?? '')).toBe(start);
    // Each day ends 1 ms before the next, so no payment is counted twice. A day with more than 100
    // payments would be cut off by the limit and no longer match.
    const { data } = await client.ask(PAYMENTS_QUERY, {
      status: ['CAPTURED', 'REFUNDED'],
      fromDate: new Date(start).toISOString(),
      toDate: new Date(start + DAY - 1).toISOString(),
      offset: 0,
      limit: 100,
    });
    const amounts = data?.payments.payments.map(({ amount }) => amount.converted?.value ?? 0) ?? [];
    // The analytics give their values as strings, so the total is turned into one as well.
    expect(value).toBe(String(amounts.reduce((total, amount) => total + amount, 0)));
    expect(counts[index]?.value).toBe(String(amounts.length));
  }
});

test.each([
  ['owner', true],
  ['operations', true],
  ['finance', false],
  ['support', false],
  ['sellerApp', false],
] as const)('%s may capture and refund: %s', async (who, isAllowed) => {
  // The owner looks up the payments, and the person under test then tries their ids. This works
  // because all five people belong to the same shop.
  await client.signIn(demoSignIns.owner);
  const authorised = await findPayment('AUTHORIZED');
  const captured = await findPayment('CAPTURED');
  await client.signIn(demoSignIns[who]);
  const answers = [
    await client.ask(CAPTURE, { id: authorised.id, amount: inRupees(authorised.value) }),
    await client.ask(REFUND, { id: captured.id, amount: inRupees(100) }),
  ];
  // No message at all means that the mutation went through, so `undefined` is what an allowed role
  // should get, twice.
  const refusal = isAllowed ? undefined : 'Your role does not allow this.';
  expect(answers.map(({ errors }) => errors?.[0]?.message)).toEqual([refusal, refusal]);
});

test('a payment is refunded at the speeds that its method has', async () => {
  await client.signIn(demoSignIns.owner);
  const refund = async (method: 'CARD' | 'NETBANKING' | 'WALLET', speed: string) => {
    const filter = { method, status: ['CAPTURED' as const], limit: 1, offset: 0 };
    const { data } = await client.ask(PAYMENTS_QUERY, filter);
    const id = data?.payments.payments[0]?.id ?? '';
    const variables = { id, amount: inRupees(100), speed };
    return (await client.ask(REFUND, variables)).errors?.[0]?.message;
  };
  const refusal = 'This payment can’t be refunded at this speed.';
  expect(await refund('CARD', 'NORMAL')).toBeUndefined();
  // May follow the refund above on the same payment, since giving back a part leaves it CAPTURED.
  expect(await refund('CARD', 'OPTIMUM')).toBeUndefined();
  // Netbanking takes only the other speed, so a refusal here and a success on the next line belong
  // together.
  expect(await refund('NETBANKING', 'NORMAL')).toBe(refusal);
  expect(await refund('NETBANKING', 'OPTIMUM')).toBeUndefined();
  expect(await refund('WALLET', 'OPTIMUM')).toBe(refusal);
});

test('nobody gives back more than the balance holds', async () => {
  await client.control('scenario', { scenario: 'emptyBalance' });
  await client.signIn(demoSignIns.owner);
  const { id, value } = await findPayment('CAPTURED');
  const { balance } = await readMoney(id);
  // Makes sure that the balance is what stands in the way: with 50 in it and a payment of 500, a
  // refund of 51 is within the payment but beyond the balance.
  expect(balance).toBeLessThan(value);
  const { errors } = await client.ask(REFUND, { id, amount: inRupees(balance + 1) });
  expect(errors?.[0]?.message).toMatch(/balance/);
});
