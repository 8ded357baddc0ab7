/*
 * Checks that a lost change counts as done only if the server now has the requested slug, with or
 * without its "@".
 */
import type { ApolloClient } from '@apollo/client';
import { expect, test } from 'vitest';
import { newAddress } from './newAddress';

test.each([
  ['@paperlamps', 'DONE'],
  ['paperlamps', 'DONE'],
  ['lotusandloom', undefined],
])('a handle that the server has as %s ends its lost change as %s', async (kept, end) => {
  const data = { merchantPaymentHandle: { paymentHandle: { paymentHandleSlug: kept } } };
  // The lookup uses nothing of the client but query, so this stub is enough.
  const client = { query: async () => ({ data }) } as unknown as ApolloClient;
  const variables = { paymentHandleSlug: '@paperlamps' };
  const order = { id: '1', kind: newAddress.name, variables, asker: {}, earlier: [] };
  expect((await newAddress.find(client, order))?.end).toBe(end);
});
