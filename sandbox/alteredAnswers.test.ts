/*
 * Checks the two ways in which the sandbox can spoil an answer on request: an altered one is the
 * real answer with parts changed, a foreign one replaces it whole. A test first orders the failure
 * for a field through the client's control call, then sends the request that meets it. The second
 * test uses captures to see whether the work behind the answer was done.
 */
import { expect, test } from 'vitest';
import { PAYMENT_CAPTURE_MUTATION, PAYMENTS_QUERY } from '#/graphql/paymentDocuments';
import { demoSignIns } from './demoSignIns';
import { openTestClient } from './testClient';

const client = openTestClient();

test('answers can take forms that the schema rules out', async () => {
  await client.signIn(demoSignIns.owner);
  const ask = () => client.ask(PAYMENTS_QUERY, { offset: 0, limit: 2 });
  // Each key is a path into the answer, and the star stands for every payment in the list. With a
  // limit of 2, both amounts become null.
  await client.control('failures', {
    field: 'payments',
    kind: 'altered',
    changes: { 'data.payments.payments.*.amount': null, errors: [{ message: 'Slow' }] },
  });
  const altered = await ask();
  expect(altered.data?.payments.payments).toMatchObject([{ amount: null }, { amount: null }]);
  expect(altered.errors).toEqual([{ message: 'Slow' }]);

  await client.control('failures', { field: 'payments', kind: 'foreign', answer: { no: 'way' } });
  expect(await ask()).toEqual({ no: 'way' });
  // The foreign answer was given once; the same question now gets its two payments again.
  expect((await ask()).data?.payments.payments).toHaveLength(2);
});

test('an altered answer has done its work, and a foreign one has not', async () => {
  await client.signIn(demoSignIns.owner);
  const { data } = await client.ask(PAYMENTS_QUERY, {
    offset: 0,
    limit: 20,
    status: ['AUTHORIZED'],
  });
  const [first, second] = data?.payments.payments ?? [];
  if (!first || !second) throw new Error('Two payments have to wait for their capture.');
  // The same errors go along as changes and as the answer, so one helper serves both kinds, and
  // the caller sees the same error either way.
  const capture = async (kind: string, { id, amount }: typeof first) => {
    const answer = { errors: [{ message: 'Busy' }] };
    await client.control('failures', { field: 'paymentCapture', kind, changes: answer, answer });
    const sent = await client.ask(PAYMENT_CAPTURE_MUTATION, { id, amount: amount.charged });
    expect(sent.errors).toEqual([{ message: 'Busy' }]);
  };
  await capture('altered', first);
  await capture('foreign', second);
  // A captured payment is no longer AUTHORIZED. The first is gone from this list although its
  // answer reported an error, and the second is still waiting.
  const left = await client.ask(PAYMENTS_QUERY, { offset: 0, limit: 20, status: ['AUTHORIZED'] });
  const ids = left.data?.payments.payments.map(({ id }) => id);
  expect(ids).toContain(second.id);
  expect(ids).not.toContain(first.id);
});
