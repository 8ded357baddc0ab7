import type { ApolloClient } from '@apollo/client';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { dropNews, findNews } from '#/core/news/news';
import AuthStorage from '#/core/store/AuthStorage';
import '#/i18n/laterTexts';
import { type Order, openOrders } from './openOrders';
import {
  followOrder,
  type OrderKind,
  type OrderOutcome,
  placeOrder,
  tellOfOpen,
} from './placeOrder';

const client = {} as ApolloClient;
const LOST: OrderOutcome = { end: 'UNKNOWN', message: 'No answer' };
const REFUSED: OrderOutcome = { end: 'NOT_DONE', message: 'Too much' };
const MINUTE = 60_000;

/** A server that keeps what was ordered, and may lose its answers. */
function createServer(answer: () => Promise<OrderOutcome>, { isReachable = true } = {}) {
  const server = { isReachable, records: ['old'], answer, sent: 0 };
  const read = async () => {
    if (!server.isReachable) throw new Error('You seem to be offline');
    return server.records;
  };
  const kind: OrderKind<{ amount: number }> = {
    name: 'test',
    describe: ({ amount }) => `Payment of ${amount}`,
    listPresent: async () => [...(await read())],
    send: () => {
      server.sent += 1;
      return server.answer();
    },
    async find(_client, { earlier, variables }) {
      const records = await read();
      const result = records.find(
        (id) => !earlier.includes(id) && id.endsWith(` ${variables.amount}`),
      );
      return result ? { end: 'DONE', result } : undefined;
    },
  };
  return { server, kind, place: (amount = 5) => placeOrder(client, kind, { amount }) };
}

async function signIn(userId: string, merchantId = 'shop') {
  await AuthStorage.setItem('USER_ID', userId);
  await AuthStorage.setItem('MERCHANT_ID', merchantId);
}

beforeEach(async () => {
  vi.useFakeTimers();
  localStorage.clear();
  await signIn('asha');
});
afterEach(() => vi.useRealTimers());

test.each([
  ['a yes', { end: 'DONE', result: true }, 'DONE'],
  ['a clear refusal, though somebody else has ordered the same', REFUSED, 'NOT_DONE'],
  ['a lost answer, with the work in the record', LOST, 'DONE'],
] as const)('%s ends the order at once', async (_case, answer, end) => {
  const { server, place } = createServer(async () => {
    server.records = ['new 5', ...server.records];
    return answer;
  });
  expect(await place()).toMatchObject({ end });
  expect(openOrders.read()).toEqual([]);
  expect(findNews()).toBeUndefined();
});

test('without a look at what is there nothing is sent', async () => {
  const { server, place } = createServer(async () => LOST, { isReachable: false });
  expect(await place()).toEqual({ end: 'NOT_DONE', message: 'You seem to be offline' });
  expect(server.sent).toBe(0);
});

test.each([
  ['carried out late', ['new 5', 'old'], 'Payment of 5: done'],
  ['not carried out', ['old'], 'Payment of 5: not done. You can try again.'],
  ['of another amount', ['new 50', 'old'], 'Payment of 5: not done. You can try again.'],
])('a lost order that was %s is told once that is known', async (_case, records, news) => {
  const { server, place } = createServer(async () => LOST);
  expect(await place()).toMatchObject({ end: 'UNKNOWN' });
  // What can't be looked at is not known, however long that lasts.
  server.isReachable = false;
  await vi.advanceTimersByTimeAsync(10 * MINUTE);
  expect(findNews()).toBeUndefined();
  // Until then it can't be repeated, and everything else can be ordered.
  server.isReachable = true;
  expect(await place()).toMatchObject({ end: 'UNKNOWN' });
  expect(server.sent).toBe(1);

  server.records = records;
  await vi.advanceTimersByTimeAsync(2 * MINUTE);
  expect(findNews()?.title).toBe(news);
  server.answer = async () => ({ end: 'DONE', result: true });
  expect(await place()).toMatchObject({ end: 'DONE' });
});

test('a record that says no ends a lost order with its reason', async () => {
  const { kind, place } = createServer(async () => LOST);
  kind.find = async () => REFUSED;
  expect(await place()).toEqual(REFUSED);
  kind.find = async () => LOST;
  expect(await place()).toMatchObject({ end: 'UNKNOWN' });
  kind.find = async () => REFUSED;
  await vi.advanceTimersByTimeAsync(MINUTE);
  expect(findNews()?.title).toBe('Payment of 5: not done. Too much');
});

test('news of an order without an end last until it has one', async () => {
  const { server, kind, place } = createServer(async () => LOST);
  await place();
  tellOfOpen(kind, { amount: 5 });
  tellOfOpen(kind, { amount: 5 });
  expect(findNews()?.title).toBe("Payment of 5: We're still finding out whether it has worked.");

  server.records = ['new 5', 'old'];
  await vi.advanceTimersByTimeAsync(MINUTE);
  const news = findNews();
  expect(news?.title).toBe('Payment of 5: done');
  if (news) dropNews(news.id);
  tellOfOpen(kind, { amount: 5 });
  expect(findNews()).toBeUndefined();
});

test('after a switch of merchant, what the new one has is not taken for the order', async () => {
  const { server, place } = createServer(async () => {
    await signIn('asha', 'other shop');
    server.records = ['new 5'];
    return LOST;
  });
  expect(await place()).toMatchObject({ end: 'UNKNOWN' });
  expect(openOrders.read()).toHaveLength(1);
});

test('an answer that takes minutes still counts', async () => {
  let answer = (_outcome: OrderOutcome) => {};
  const { place } = createServer(
    () =>
      new Promise((resolve) => {
        answer = resolve;
      }),
  );
  const placed = place();
  await vi.advanceTimersByTimeAsync(10 * MINUTE);
  expect(await placed).toMatchObject({ end: 'UNKNOWN' });
  expect(findNews()).toBeUndefined();
  answer(REFUSED);
  await vi.advanceTimersByTimeAsync(0);
  expect(findNews()?.title).toBe('Payment of 5: not done. Too much');
});

test('only who has placed an order hears of it, once they are back with that merchant', async () => {
  const { server, kind, place } = createServer(async () => LOST);
  await place();
  server.records = ['new 5', 'old'];
  await signIn('asha', 'other shop');
  await vi.advanceTimersByTimeAsync(5 * MINUTE);
  await signIn('colleague');
  await vi.advanceTimersByTimeAsync(5 * MINUTE);
  expect(findNews()).toBeUndefined();

  await signIn('asha');
  const [order] = openOrders.read() as Order<{ amount: number }>[];
  if (order) await followOrder(client, kind, order);
  expect(findNews()?.title).toBe('Payment of 5: done');
  await signIn('colleague');
  expect(findNews()).toBeUndefined();
});
