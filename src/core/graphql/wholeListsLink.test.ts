/*
 * Runs prepared answers through `wholeListsLink` in a real Apollo client and compares the data
 * that a reader gets. `receive` puts the link ahead of one that answers at once in place of a
 * server, and the cases cover which nulls turn into lists, which gaps go and what stays as it
 * came.
 */
import { ApolloClient, InMemoryCache } from '@apollo/client';
import { ApolloLink } from '@apollo/client/link';
import { parse } from 'graphql';
import { of } from 'rxjs';
import { expect, test } from 'vitest';
import { wholeListsLink } from './wholeListsLink';

const ANYTHING = parse('query anything { anything }');

async function receive(answer: ApolloLink.Result) {
  const server = new ApolloLink(() => of(answer));
  const client = new ApolloClient({
    cache: new InMemoryCache(),
    link: ApolloLink.from([wholeListsLink, server]),
  });
  // 'no-cache' hands over the link's data without passing it through the cache, so its fields
  // needn't be those of the query. 'all' keeps data beside errors, where the default policy would
  // reject the query.
  const { data } = await client.query({
    query: ANYTHING,
    fetchPolicy: 'no-cache',
    errorPolicy: 'all',
  });
  return data;
}

const refund = { id: 'rfnd_1' };

test.each([
  ['a list of its own', { merchantGstins: null }, { merchantGstins: [] }],
  [
    'a list within a list’s entry',
    { payments: { payments: [{ refunds: null }, { refunds: [null, refund] }] } },
    { payments: { payments: [{ refunds: [] }, { refunds: [refund] }] } },
  ],
  [
    'a page, whose gaps count for the next one',
    { payments: { payments: [null, { refunds: [] }] } },
    { payments: { payments: [null, { refunds: [] }] } },
  ],
  [
    'what isn’t a list, or may be missing',
    { paymentById: { customer: null }, settlementById: { breakUp: null } },
    { paymentById: { customer: null }, settlementById: { breakUp: null } },
  ],
])('%s', async (_name, data, expected) => {
  expect(await receive({ data })).toEqual(expected);
});

test('beside an error a missing list may be one that didn’t load', async () => {
  const answer = { paymentById: { refunds: null } };
  expect(await receive({ data: answer, errors: [{ message: 'Slow' }] })).toEqual(answer);
});
