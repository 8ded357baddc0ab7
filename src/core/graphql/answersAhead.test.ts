/*
 * Tests how answers to early requests are handed to whoever asks next, through a real Apollo
 * client whose link chain ends in a fake server. The server numbers its answers: balance 1 where
 * the early request was the first means that its answer was used, balance 2 that the server was
 * asked again. The link keeps its held answers in its module, not in the client, so they outlive
 * the client that each test gets.
 */
import { ApolloClient } from '@apollo/client';
import { ApolloLink } from '@apollo/client/link';
import { parse } from 'graphql';
import { delay, of, throwError } from 'rxjs';
import { beforeEach, expect, test } from 'vitest';
import { appStore } from '#/core/store/appStore';
import { answersAheadLink, askAhead, loadAhead } from './answersAhead';
import { createCache } from './cache';

const query = parse('query balance { balance }');
const mutation = parse('mutation refund { refund }');

let requests = 0;
let isOffline = false;
const server = new ApolloLink(({ operationType }) => {
  if (isOffline) return throwError(() => new Error('offline'));
  // The delay leaves a time in which a query can be asked while the mutation is under way.
  // Mutations don't raise the count.
  if (operationType === 'mutation') return of({ data: { refund: true } }).pipe(delay(1));
  requests += 1;
  return of({ data: { balance: requests } });
});

let client: ApolloClient;
/**
 * `network-only` skips reading the cache, so the request reaches the link, yet its answer is still
 * written to the cache.
 */
const ask = async () => (await client.query({ query, fetchPolicy: 'network-only' })).data;

beforeEach(() => {
  requests = 0;
  isOffline = false;
  // Apollo's own deduplication could let equal queries in flight share an answer before they reach
  // the link. It is off so that the sharing seen here is the link's work.
  client = new ApolloClient({
    cache: createCache({ disableCustomMerge: false }),
    queryDeduplication: false,
    link: ApolloLink.from([answersAheadLink, server]),
  });
});

test('an answer that came ahead enters the cache with the first who asks, and serves nobody else', async () => {
  await askAhead(client, { query });
  expect(client.readQuery({ query })).toBeNull();

  expect(await ask()).toEqual({ balance: 1 });
  expect(client.readQuery({ query })).toEqual({ balance: 1 });
  expect(await ask()).toEqual({ balance: 2 });
});

test('what a screen is about to draw is in the cache, and who asks after that gets news', async () => {
  await loadAhead(client, { query });
  expect(client.readQuery({ query })).toEqual({ balance: 1 });
  // loadAhead holds the answer for 0 ms, but a timer ends the hold. Waiting for a timer here lets
  // that one run first; without it the next request could still get balance 1.
  await new Promise((resolve) => setTimeout(resolve));
  expect(await ask()).toEqual({ balance: 2 });
});

test('who asks for that before it has come waits for the same answer', async () => {
  // Not awaited on purpose: the link holds the promise, not its result, so a second request can
  // join while the first is pending.
  const ahead = loadAhead(client, { query });
  expect(await ask()).toEqual({ balance: 1 });
  await ahead;
});

test.each([
  ['a change', () => client.mutate({ mutation })],
  ['a switch to another merchant', () => appStore.set('MERCHANT_ID', 'another')],
])('%s makes it worthless', async (_change, happen) => {
  await askAhead(client, { query });
  await happen();
  expect(await ask()).toEqual({ balance: 2 });
});

test('it still serves what is asked while a change is on its way', async () => {
  await askAhead(client, { query });
  // Held answers are dropped when the mutation's result or error arrives, not when it is sent, so
  // the early one is still there for the next request.
  const change = client.mutate({ mutation });
  expect(await ask()).toEqual({ balance: 1 });
  await change;
});

test('a query of the same name that wants other fields gets an answer of its own', async () => {
  // The operation name is the same and just the selected field differs, so a request has to be
  // told apart by more than its name.
  await askAhead(client, { query: parse('query balance { settled: balance }') });
  expect(await ask()).toEqual({ balance: 2 });
});

test('one that failed is asked for again', async () => {
  isOffline = true;
  const ahead = askAhead(client, { query });
  isOffline = false;
  // Asked before the early failure has come through, so it takes over the failing promise and is
  // then sent again. The balance is 1 because the offline server fails before it counts.
  const answer = ask();
  await expect(ahead).rejects.toThrow('offline');
  expect(await answer).toEqual({ balance: 1 });
});
