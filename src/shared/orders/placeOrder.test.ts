/*
 * Runs placeOrder and followOrder with the app's own store of orders and news against a server
 * made up in memory. createServer hands out the server's state, an OrderKind that reads it, and a
 * function to place orders. Tests change the records or the answer between steps, then look at the
 * outcome, the kept orders, the news and the number of sends. Timers are fake, so whatever waits,
 * such as the pause between two looks, goes on when a test advances the time.
 */
import { ApolloClient, ApolloLink, InMemoryCache } from '@apollo/client';
import { of } from 'rxjs';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { dropNews, findNews } from '#/core/news/news';
import AuthStorage from '#/core/store/AuthStorage';
import { graphql } from '#/graphql/graphql';
import '#/i18n/laterTexts';
import { sendRequest } from '#/shared/requests/sendRequest';
import { followOrder } from './followOrder';
import type { OrderKind, OrderOutcome } from './OrderKind';
import { type Order, openOrders } from './openOrders';
import { placeOrder, tellOfOpen } from './placeOrder';

const client = {} as ApolloClient;
/**
 * An unclear end: placeOrder looks in the record and follows the order if nothing there settles
 * it.
 */
const LOST: OrderOutcome = { end: 'UNKNOWN', message: 'No answer' };
/**
 * A clear end, as isVague isn't set, so the order is closed without a look in the record.
 */
const REFUSED: OrderOutcome = { end: 'NOT_DONE', message: 'Too much' };
const MINUTE = 60_000;

/** A server that keeps what was ordered, and may lose its answers. */
function createServer(answer: () => Promise<OrderOutcome>, { isReachable = true } = {}) {
  // Tests replace the records as a whole. An id that ends in a space and the amount is a possible
  // result: 'new 5' fits an order of 5, while 'new 50' and 'old' don't.
  const server = { isReachable, records: ['old'], answer, sent: 0 };
  const read = async () => {
    if (!server.isReachable) throw new Error('You seem to be offline');
    return server.records;
  };
  const kind: OrderKind<{ amount: number; comment?: string }> = {
    name: 'test',
    describe: ({ amount }) => `Payment of ${amount}`,
    // The comment is left out, so place(5) and place(5, 'Once more') are the same order.
    identify: ({ amount }) => amount,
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
      return result ? { end: 'DONE', result: { id: result } } : undefined;
    },
  };
  const place = (amount = 5, comment?: string, seen?: string[]) =>
    placeOrder(client, kind, { amount, comment }, seen);
  return { server, kind, place };
}

/**
 * Users at the same merchant share the names of orders, which is how a colleague comes upon an
 * order that somebody else has placed.
 */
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
  // The record appears during sending, after the existing ids were read. So 'new 5' isn't among
  // the earlier ones and can be taken for the result.
  const { server, place } = createServer(async () => {
    server.records = ['new 5', ...server.records];
    return answer;
  });
  expect(await place()).toMatchObject({ end });
  expect(openOrders.read()).toEqual([]);
  // The caller gets the end as the return value, so the order is closed without news.
  expect(findNews()).toBeUndefined();
});

const CHANGE = graphql(`
  mutation paymentLinkCancel($id: ID!) {
    paymentLinkCancel(id: $id) {
      success
    }
  }
`);

/** Answers that leave it open whether the work was done, beside some that don't. */
test.each([
  ['a failure of the server', { errors: [{ extensions: { status: 500 } }] }, 'DONE', 'UNKNOWN'],
  [
    'one that it passes on',
    { errors: [{ extensions: { response: { status: '503' } } }] },
    'DONE',
    'UNKNOWN',
  ],
  [
    'a time-out by the HTTP status',
    { errors: [{ extensions: { http: { status: 408 } } }] },
    'DONE',
    'UNKNOWN',
  ],
  [
    'an error beside data',
    { errors: [{}], data: { paymentLinkCancel: { success: true } } },
    'DONE',
    'UNKNOWN',
  ],
  ['no data', { data: null }, 'DONE', 'UNKNOWN'],
  ['an error without a status', { errors: [{}] }, 'DONE', 'NOT_DONE'],
  [
    'an error of the request',
    { errors: [{ extensions: { status: 422 } }] },
    'NOT_DONE',
    'NOT_DONE',
  ],
  ['a refusal', { data: { paymentLinkCancel: { success: false } } }, 'NOT_DONE', 'NOT_DONE'],
  ['no word of success', { data: { paymentLinkCancel: { success: null } } }, 'DONE', 'DONE'],
])(
  'after %s the record tells the end, unless the answer does',
  async (_case, answer, endWithRecord, endWithoutRecord) => {
    const link = new ApolloLink(() => of(answer as ApolloLink.Result));
    const answering = new ApolloClient({ cache: new InMemoryCache(), link });
    // The record that fits comes first, because with it the order has an end in each case. An
    // UNKNOWN end would leave the order open, and the second place() would return without sending.
    for (const [record, end] of [
      ['new 5', endWithRecord],
      ['new 6', endWithoutRecord],
    ]) {
      const { server, place } = createServer(async () => {
        server.records = [record ?? '', 'old'];
        return sendRequest(answering, CHANGE, { id: '1' });
      });
      expect(await place()).toMatchObject({ end });
    }
  },
);

test('without a look at what is there nothing is sent', async () => {
  const { server, place } = createServer(async () => LOST, { isReachable: false });
  const message = 'You seem to be offline';
  const placed = place();
  // After a failed read, placeOrder waits on a timer of 0 ms. Awaiting it without advancing the
  // time would hang.
  await vi.advanceTimersByTimeAsync(0);
  expect(await placed).toMatchObject({ end: 'NOT_DONE', message });
  expect(server.sent).toBe(0);
  expect(openOrders.read()).toEqual([]);
});

test('what the user hadn’t in view when deciding stops the order, at each try', async () => {
  const { server, place } = createServer(async () => REFUSED);
  // That 'gone' no longer exists doesn't matter. What stops an order is an existing id that isn't
  // in this list, as 'new 5' is below.
  expect(await place(5, '', ['old', 'gone'])).toMatchObject(REFUSED);
  server.records = ['new 5', 'old'];
  const outdated = { end: 'NOT_DONE', isOutdated: true };
  expect(await place(5, '', ['old', 'gone'])).toMatchObject(outdated);
  expect(await place(5, '', ['old', 'gone'])).toMatchObject(outdated);
  expect(server.sent).toBe(1);
  expect(await place(5, '', ['old', 'new 5'])).toMatchObject(REFUSED);
});

const NO_SIGN = "Payment of 5: There's no sign of it so far. Please check before you try again.";

test.each([
  ['carried out late', ['new 5', 'old'], 'Payment of 5: done', 'Payment of 5: done'],
  ['not carried out', ['old'], NO_SIGN, undefined],
  ['of another amount', ['new 50', 'old'], NO_SIGN, undefined],
])('a lost order that was %s is told once that is known', async (_case, records, news, left) => {
  const { server, place } = createServer(async () => LOST);
  expect(await place()).toMatchObject({ end: 'UNKNOWN' });
  // What can't be looked at is not known, however long that lasts.
  server.isReachable = false;
  // A look that fails isn't counted as one in vain, so even ten minutes of them don't make the app
  // give up.
  await vi.advanceTimersByTimeAsync(10 * MINUTE);
  expect(findNews()).toBeUndefined();
  // Until then it can't be repeated, and everything else can be ordered.
  server.isReachable = true;
  expect(await place()).toMatchObject({ end: 'UNKNOWN' });
  expect(server.sent).toBe(1);

  server.records = records;
  // The app gives up after twelve waits of 5 seconds, which is one minute, so two are enough for
  // either end.
  await vi.advanceTimersByTimeAsync(2 * MINUTE);
  expect(findNews()?.title).toBe(news);
  server.answer = async () => ({ end: 'DONE', result: true });
  expect(await place(5, 'Once more')).toMatchObject({ end: 'DONE' });
  expect(server.sent).toBe(2);
  // News of a done order carry no order name and outlast the next try. NO_SIGN is left under the
  // name, and the next try drops it.
  expect(findNews()?.title).toBe(left);
});

test('an order that has come after it was given up isn’t sent again, and the next one is', async () => {
  const { server, place } = createServer(async () => LOST);
  await place();
  await vi.advanceTimersByTimeAsync(2 * MINUTE);
  expect(findNews()?.title).toBe(NO_SIGN);
  server.records = ['new 5', 'old'];
  // Before it sends, placeOrder looks for the order that was given up. It finds 'new 5' and
  // returns that as the end, so the count of sends stays at 1.
  expect(await place(5, 'Once more')).toMatchObject({ end: 'DONE' });
  expect(findNews()?.title).toMatch('Payment of 5: The earlier one has worked after all');
  expect(server.sent).toBe(1);

  server.answer = async () => REFUSED;
  expect(await place()).toMatchObject(REFUSED);
  expect(server.sent).toBe(2);
  expect(findNews()).toBeUndefined();
});

test('who has placed an order that was given up hears of it when a colleague finds it done', async () => {
  const { server, place } = createServer(async () => LOST);
  await place();
  await vi.advanceTimersByTimeAsync(2 * MINUTE);
  server.records = ['new 5', 'old'];
  await signIn('colleague');
  // The former order belongs to another user, so endLate uses closeAndTell for that user's news
  // and leaves the colleague a message of its own.
  await place();
  expect(findNews()?.title).toMatch('The earlier one has worked after all');
  await signIn('asha');
  expect(findNews()?.title).toBe('Payment of 5: done');
});

test('the result of one order is never taken for that of another', async () => {
  const { server, kind, place } = createServer(async () => LOST);
  // Now all variables make the name, so the comment alone makes a second order. Its amount is the
  // same, and find can't tell the two results apart.
  kind.identify = undefined;
  await place();
  let answer = (_outcome: OrderOutcome) => {};
  server.answer = () =>
    new Promise((resolve) => {
      answer = resolve;
    });
  const other = place(5, 'Corrected');
  // Lets the second order get as far as send, which sets the function that answers it.
  await vi.advanceTimersByTimeAsync(0);
  server.records = ['new 5', 'old'];
  // Half a minute is less than the longest silence, so the second order is still SENT and under
  // way. Meanwhile lookOnce reads nothing for the first, which would otherwise take 'new 5'.
  await vi.advanceTimersByTimeAsync(MINUTE / 2);
  answer({ end: 'DONE', result: { id: 'new 5' } });
  expect(await other).toMatchObject({ end: 'DONE' });
  // Closing the second order has added 'new 5' to the earlier ids of the first, which therefore
  // finds nothing and is given up.
  await vi.advanceTimersByTimeAsync(2 * MINUTE);
  expect(findNews()?.title).toBe(NO_SIGN);
});

test('an order is kept from the press on, and at the next start one that hasn’t left is not done', async () => {
  const { server, kind, place } = createServer(async () => LOST);
  // The read never ends, so the order stays UNSENT. It isn't awaited below for the same reason.
  kind.listPresent = () => new Promise(() => {});
  place();
  const [pressed] = openOrders.read() as Order<{ amount: number }>[];
  // As the next start finds it, which knows of no order under way.
  const kept = { ...pressed, id: 'kept' } as Order<{ amount: number }>;
  openOrders.change(() => [kept]);
  // A record that would fit makes sure that an UNSENT order ends as not done without being looked
  // for.
  server.records = ['new 5', 'old'];
  await followOrder(client, kind, kept);
  expect(findNews()?.title).toBe('Payment of 5: not done. You can try again.');
  expect(openOrders.read()).toEqual([]);
});

test('orders that an earlier version has kept are looked for', async () => {
  const { server, kind } = createServer(async () => LOST);
  const asker = { userId: 'asha', merchantId: 'shop' };
  const variables = { amount: 5 };
  // There is no stage, so followOrder treats the order as sent and looks in the record.
  const kept = { id: '1', kind: 'test', variables, asker, earlier: ['old'], isLost: true };
  await AuthStorage.setItem('OPEN_MONEY_ORDERS', JSON.stringify([kept]));
  server.records = ['new 5', 'old'];
  const [order] = openOrders.read() as Order<{ amount: number }>[];
  if (order) await followOrder(client, kind, order);
  expect(findNews()?.title).toBe('Payment of 5: done');
});

test('a record that says no ends a lost order with its reason', async () => {
  const { kind, place } = createServer(async () => LOST);
  kind.find = async () => REFUSED;
  expect(await place()).toMatchObject(REFUSED);
  // An UNKNOWN end from the record leaves the order open, so the follower goes on and meets the
  // refusal at a later look.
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
  // Both news go under the order's name, so its end clears them however often they were told.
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

test('after a switch of merchant, the order isn’t looked for in what the new one has', async () => {
  const { kind, place } = createServer(async () => {
    // The switch happens while the order is being sent, so by the time its answer is lost, the
    // look is for a merchant that isn't served any more.
    await signIn('asha', 'other shop');
    return LOST;
  });
  const find = vi.spyOn(kind, 'find');
  expect(await place()).toMatchObject({ end: 'UNKNOWN' });
  expect(find).not.toHaveBeenCalled();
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
  // placeOrder stops waiting after one minute, but the request is still under way. Looks in vain
  // don't count as long as it is, so the order isn't given up.
  await vi.advanceTimersByTimeAsync(10 * MINUTE);
  expect(await placed).toMatchObject({ end: 'UNKNOWN' });
  expect(findNews()).toBeUndefined();
  // The late answer is still listened to, and as it's clear, it closes the order and leaves the
  // news.
  answer(REFUSED);
  await vi.advanceTimersByTimeAsync(0);
  expect(findNews()?.title).toBe('Payment of 5: not done. Too much');
});

test('a colleague at the same merchant finds the end, and who has placed the order hears of it', async () => {
  const { server, kind, place } = createServer(async () => LOST);
  await place();
  const [order] = openOrders.read() as Order<{ amount: number }>[];
  if (!order) throw new Error('No order is kept.');
  server.records = ['new 5', 'old'];
  await signIn('asha', 'other shop');
  await followOrder(client, kind, order);
  // Gives the first follower time to wake, notice the other merchant and stop. Until then the
  // order counts as followed, and a new call of followOrder would do nothing.
  await vi.advanceTimersByTimeAsync(5 * MINUTE);
  expect(openOrders.read()).toHaveLength(1);

  await signIn('colleague');
  expect(await place()).toMatchObject({ end: 'UNKNOWN' });
  // The first look comes without a wait and finds 'new 5', so no time has to be advanced. The news
  // go to the order's asker, not to the colleague.
  await followOrder(client, kind, order);
  expect(openOrders.read()).toEqual([]);
  expect(findNews()).toBeUndefined();
  await signIn('asha');
  expect(findNews()?.title).toBe('Payment of 5: done');
});
