/*
 * Checks when a refund counts as the ordered one and how long an order stays in doubt.
 */
import { expect, test } from 'vitest';
import type { Payment } from '#/graphql/Payment';
import { getEndOfDoubt, isCarriedOut, type RefundOrder } from './moneyOrder';

const amount = { value: 2500, currency: { code: 'INR' as const } };
/**
 * One refund existed before this order, so its id must not count as the result.
 */
const order: RefundOrder = {
  kind: 'refund',
  variables: { id: 'pay_1', amount, speed: 'NORMAL' },
  earlierRefunds: ['rfnd_1'],
};

test.each([
  ['is new', { id: 'rfnd_2', value: '2500', status: 'PROCESSING' }, true],
  ['was there before', { id: 'rfnd_1', value: '2500', status: 'PROCESSING' }, false],
  ['has another amount', { id: 'rfnd_2', value: '2600', status: 'PROCESSED' }, false],
  ['has failed', { id: 'rfnd_2', value: '2500', status: 'FAILED' }, false],
])('a refund that %s counts as the ordered one: %j, %s', (_which, refund, counts) => {
  // The value is text here but a number in the order, so the comparison has to convert it.
  const refunds = [{ ...refund, amount: { ...amount, value: refund.value } }];
  const payment = { status: 'CAPTURED', refunds } as unknown as Payment;
  expect(isCarriedOut(order, payment)).toBe(counts);
});

test.each([
  ['the answer is still out', undefined, 120],
  ['the server refused at once', { at: 1, isAnswered: true }, 1],
  ['the connection broke at once', { at: 1, isAnswered: false }, 11],
  ['a phone gave up after a minute', { at: 60, isAnswered: false }, 120],
  ['an error came after a long wait', { at: 30, isAnswered: true }, 60],
])('when %s, an order may be carried out for %j until second %d', (_case, failure, end) => {
  // The rows are in seconds, with the order sent at 0. An unanswered failure at 60 doubles to 120;
  // at 1 the ten-second minimum applies and gives 11.
  const inMs = failure && { ...failure, at: failure.at * 1000 };
  expect(getEndOfDoubt(0, inMs)).toBe(end * 1000);
});
