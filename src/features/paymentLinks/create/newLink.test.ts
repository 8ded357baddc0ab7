/*
 * Checks how `newLink.find` judges a link that turns up after an order whose answer was lost. Each
 * row changes one thing about a matching link and names the expected end, where undefined means
 * that no link could be the ordered one.
 */
import type { ApolloClient } from '@apollo/client';
import { expect, test } from 'vitest';
import { newLink } from './newLink';

const INR = { code: 'INR' as const };
const ordered = {
  amount: { value: 50_000, currency: INR },
  description: 'Tea & cake',
  customer: { email: 'Anil@mail.example', phone: { number: '9876543210' } },
  isPartiallyPayable: false,
};
/**
 * The order as a server may keep it: "&" escaped, the email in lower case, +91 before the number,
 * and a reference and expiry nobody typed. It still has to match.
 */
const made = {
  id: 'new',
  amount: { generated: { value: 50_000, currency: INR } },
  description: 'Tea &amp; cake',
  customer: { email: 'anil@mail.example', phone: { number: '+919876543210' } },
  referenceId: 'filled in',
  dates: { expireBy: '2027-02-01T00:00:00Z' },
  user: { id: 'asha' },
};

test.each([
  ['as it was typed, with the rest filled in', made, 'DONE'],
  ['and doesn’t say who has made it', { ...made, user: null }, 'DONE'],
  ['with other words', { ...made, description: 'Tea' }, 'UNKNOWN'],
  ['by a colleague', { ...made, user: { id: 'farid' } }, undefined],
  [
    'for another amount',
    { ...made, amount: { generated: { value: 1, currency: INR } } },
    undefined,
  ],
  ['before', { ...made, id: 'old' }, undefined],
])('a link that was made %s ends a lost order as it should', async (_case, link, end) => {
  // A server may keep the place of a link that is gone.
  const data = { paymentLinks: { paymentLinks: [null, link] }, paymentLinkById: link };
  // Both queries get this one answer, so it holds the list as well as the single link.
  const client = { query: async () => ({ data }) } as unknown as ApolloClient;
  const asker = { userId: 'asha', merchantId: 'shop' };
  const order = { id: '1', kind: 'paymentLink', variables: ordered, asker, earlier: ['old'] };
  expect((await newLink.find(client, order))?.end).toBe(end);
});
