/*
 * Plays the server by hand to test how the link orders changes of the merchant's record. Each
 * request that the link lets through leaves a subject in `requests`, open until the test answers
 * or fails it, so their number shows what has been sent. The link's queue outlives a test, so each
 * test has to settle the saves that it starts.
 */
import { ApolloClient, ApolloLink, InMemoryCache } from '@apollo/client';
import { Subject } from 'rxjs';
import { beforeEach, expect, test, vi } from 'vitest';
import { appStore } from '#/core/store/appStore';
import { MERCHANT_ACTIVATION_QUERY } from '#/graphql/activationDocuments';
import { MERCHANT_ACTIVATION_MUTATION } from '#/graphql/activationFormDocuments';
import { merchantRecordLink } from './merchantRecordLink';

let requests: Subject<ApolloLink.Result>[] = [];
const server = new ApolloLink(() => {
  const answer = new Subject<ApolloLink.Result>();
  requests.push(answer);
  return answer;
});
const client = new ApolloClient({
  cache: new InMemoryCache(),
  link: ApolloLink.from([merchantRecordLink, server]),
});

/**
 * The link sends even the first save only after a promise has settled, so the count has to be
 * waited for.
 */
const expectRequests = (count: number) => vi.waitFor(() => expect(requests).toHaveLength(count));

function answer(index: number, data: Record<string, unknown>) {
  requests[index]?.next({ data });
  requests[index]?.complete();
}

const save = () =>
  client.mutate({ mutation: MERCHANT_ACTIVATION_MUTATION, variables: {}, fetchPolicy: 'no-cache' });
const saved = { merchantActivationDetailsUpdate: null };

beforeEach(() => {
  requests = [];
  appStore.set('MERCHANT_ID', 'merchant-1');
});

test('a save waits for the one before it, also when that fails', async () => {
  const first = save().catch(() => 'failed');
  const second = save();
  await expectRequests(1);
  // A failure ends the first save's turn just as an answer does, and so lets the second one go.
  requests[0]?.error(new Error('The connection broke'));
  expect(await first).toBe('failed');
  await expectRequests(2);
  answer(1, saved);
  expect(await second).toEqual({ data: saved });
});

test('a save that has waited does not reach another merchant', async () => {
  const first = save();
  const second = save();
  await expectRequests(1);
  // The second save was asked for under merchant-1 and is still queued, so its turn comes under
  // merchant-2 and it fails unsent.
  appStore.set('MERCHANT_ID', 'merchant-2');
  answer(0, saved);
  await first;
  await expect(second).rejects.toThrow();
  expect(requests).toHaveLength(1);
});

test('a record that was overtaken by a save is asked for again', async () => {
  const record = client.query({
    query: MERCHANT_ACTIVATION_QUERY,
    variables: { id: 'merchant-1' },
    fetchPolicy: 'no-cache',
  });
  await expectRequests(1);
  const change = save();
  await expectRequests(2);
  answer(1, saved);
  await change;
  // The save has ended since the query was sent, so this answer is dropped and the query goes out
  // again as request 2.
  answer(0, { merchantById: 'old' });
  await expectRequests(3);
  answer(2, { merchantById: 'new' });
  expect((await record).data).toEqual({ merchantById: 'new' });
});
