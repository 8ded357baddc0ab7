/*
 * Tests sendOnce against a small server in memory that refuses a change it has already made.
 * `openServer` returns the server's switches and a `send` that goes through a real ApolloClient,
 * so each test sets the switches between calls. What was left unanswered is kept by the sendOnce
 * module and outlives a test, which is why every test uses addresses of its own.
 */
import { ApolloClient, ApolloLink, InMemoryCache } from '@apollo/client';
import { of, throwError } from 'rxjs';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { graphql } from '#/graphql/graphql';
import { sendOnce } from './sendOnce';

const CHANGE = graphql(`
  mutation merchantEmailUpdate($updatedEmail: EmailAddress!) {
    merchantEmailUpdate(updatedEmail: $updatedEmail, shouldUpdateContactEmail: false) {
      __typename
    }
  }
`);

/** Makes each change once. Its answer can get lost, it can be slow, and its record out of reach. */
function openServer() {
  const made: string[] = [];
  const server = { made, sent: 0, isAnswerLost: false, isSlow: false, isRecordReachable: true };
  const link = new ApolloLink(({ variables }) => {
    server.sent += 1;
    const email = String(variables.updatedEmail);
    if (made.includes(email)) {
      return of({ errors: [{ message: 'Done already' }] } as ApolloLink.Result);
    }
    // A slow server counts the request and leaves the change unmade, so a look at the record finds
    // nothing yet.
    if (!server.isSlow) made.push(email);
    if (server.isAnswerLost) return throwError(() => new Error('The connection broke'));
    return of({ data: { merchantEmailUpdate: { __typename: 'MerchantEmailUpdateSuccess' } } });
  });
  const client = new ApolloClient({ cache: new InMemoryCache(), link });
  async function send(updatedEmail: string) {
    const outcome = sendOnce(
      client,
      CHANGE,
      { updatedEmail },
      {
        pick: () => 'made',
        async find() {
          if (!server.isRecordReachable) throw new Error('You seem to be offline');
          return made.includes(updatedEmail) ? 'found' : null;
        },
      },
    );
    // Runs out the two seconds that sendOnce waits between its two looks, without a real delay.
    await vi.runAllTimersAsync();
    return outcome;
  }
  return { server, send };
}

beforeEach(() => {
  vi.useFakeTimers();
});
afterEach(() => {
  vi.useRealTimers();
});

test('the record tells after a lost answer; a clear refusal needs no look', async () => {
  const { server, send } = openServer();
  expect(await send('a@shop.in')).toEqual({ end: 'DONE', result: 'made' });
  expect(await send('a@shop.in')).toMatchObject({ end: 'NOT_DONE', message: 'Done already' });
  server.isAnswerLost = true;
  expect(await send('b@shop.in')).toEqual({ end: 'DONE', result: 'found' });
});

test('as long as nobody can look, the same isn’t sent again, and something else is', async () => {
  const { server, send } = openServer();
  Object.assign(server, { isAnswerLost: true, isRecordReachable: false });
  expect(await send('c@shop.in')).toMatchObject({ end: 'UNKNOWN' });
  expect(await send('c@shop.in')).toMatchObject({ end: 'UNKNOWN' });
  // The second try stopped at the failed look, before anything was sent.
  expect(server.sent).toBe(1);
  server.isAnswerLost = false;
  expect(await send('d@shop.in')).toEqual({ end: 'DONE', result: 'made' });
  server.isRecordReachable = true;
  expect(await send('c@shop.in')).toEqual({ end: 'DONE', result: 'found' });
  // One for c and one for d: the last try for c was settled by the record alone.
  expect(server.sent).toBe(2);
});

test('a refusal that comes of the lost try is none', async () => {
  const { server, send } = openServer();
  Object.assign(server, { isAnswerLost: true, isSlow: true });
  expect(await send('e@shop.in')).toMatchObject({ end: 'UNKNOWN' });
  // The first look runs at once, inside this call, and finds nothing. The request that follows is
  // refused with "Done already", and only the look after that refusal finds the change.
  const second = send('e@shop.in');
  // The first one is made at last, just before the second one arrives.
  server.made.push('e@shop.in');
  expect(await second).toEqual({ end: 'DONE', result: 'found' });
});
