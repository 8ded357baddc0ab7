/*
 * Tests how `newQrCode.find` decides what became of an order whose answer was lost, using a stub
 * client that lists a single code.
 */
import type { ApolloClient } from '@apollo/client';
import { expect, test } from 'vitest';
import { newQrCode } from './newQrCode';

const ordered = {
  type: 'UPI_QR' as const,
  usage: 'SINGLE_USE' as const,
  isFixedAmount: true,
  amount: { value: 1999, currency: { code: 'INR' as const } },
  description: '',
};
/**
 * The order had an empty description and the server filled one in, which must still count as the
 * same code. The other cases each change one thing: usage, amount or id.
 */
const made = {
  ...ordered,
  id: 'new',
  paymentDetails: { paymentAmount: ordered.amount },
  description: 'Lotus &amp; Loom',
};

test.each([
  ['with a description of the server’s', made, 'DONE'],
  ['for another use', { ...made, usage: 'MULTIPLE_USE' }, 'UNKNOWN'],
  ['for any amount', { ...made, paymentDetails: null }, undefined],
  ['before', { ...made, id: 'old' }, undefined],
])('a code that was made %s ends a lost order as it should', async (_case, code, end) => {
  const data = { qrCodes: { qrCodes: [code] } };
  const client = { query: async () => ({ data }) } as unknown as ApolloClient;
  const order = { id: '1', kind: 'qrCode', variables: ordered, asker: {}, earlier: ['old'] };
  expect((await newQrCode.find(client, order))?.end).toBe(end);
});
