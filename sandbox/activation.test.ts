/*
 * Checks what the sandbox makes of a saved activation form: how far it lets a merchant in, which
 * changes it refuses and which names it derives. Most updates are written as flat form fields,
 * which toActivationUpdate turns into the mutation's variables. The tests share one client, and
 * each signs in as the demo merchant whose state it needs.
 */
import { expect, test } from 'vitest';
import { readFields, toActivationUpdate } from '#/features/activation/record/activationFields';
import { MERCHANT_ACTIVATION_QUERY } from '#/graphql/activationDocuments';
import { MERCHANT_ACTIVATION_MUTATION } from '#/graphql/activationFormDocuments';
import { MERCHANT_PAYMENT_HANDLE_QUERY } from '#/graphql/merchantDocuments';
import { demoSignIns } from './demoSignIns';
import { openTestClient } from './testClient';

const client = openTestClient();

/**
 * Both outcomes have the same milestone: finishing the first forms is recorded even when the
 * checks hold the merchant back. Status and isActivated tell the two apart.
 */
const active = { milestone: 'L1_COMPLETED', status: 'INSTANTLY_ACTIVATED', isActivated: true };
const waiting = { milestone: 'L1_COMPLETED', status: null, isActivated: false };

// The first value only names the row. A row without a fifth value expects the category ecommerce:
// the subcategory books is saved alone, and the sandbox finds the category it belongs to. For
// others it answers with the category others.
test.each([
  ['an unknown owner', 'ABCPE1234F', 'books', active],
  ['an owner whom the company turned away', 'AAAPB1111B', 'books', waiting],
  ['an owner like another', 'AAAPR1111R', 'books', waiting],
  ['a PAN that nobody finds', 'AAAPF1111F', 'books', waiting],
  ['what is no PAN', 'ABCPE12', 'books', waiting],
  ['a line of business with papers of its own', 'ABCPE1234F', 'jewellery', waiting],
  ['a line of business that the list lacks', 'ABCPE1234F', 'others', waiting, 'others'],
])(
  '%s is let in as far as the checks go',
  async (_, promoterPan, businessSubcategory, expected, category = 'ecommerce') => {
    await client.signIn(demoSignIns.newOwner);
    // The milestone goes along with the fields, so one answer shows both the saved form and the
    // verdict on it.
    const { data } = await client.ask(MERCHANT_ACTIVATION_MUTATION, {
      ...toActivationUpdate({ businessType: 'PROPRIETORSHIP', businessSubcategory, promoterPan }),
      activationFormMilestone: 'L1_COMPLETED',
    });
    const merchant = data?.merchantActivationDetailsUpdate.merchant;
    expect(merchant?.activation).toMatchObject(expected);
    expect(merchant?.business?.category?.value).toBe(category);
  },
);

test('who corrects a PAN after the first forms begins to take payments', async () => {
  await client.signIn(demoSignIns.newOwner);
  // Undefined leaves the milestone out of the request, as when a merchant changes a field without
  // finishing a form.
  const save = async (promoterPan: string, isEnd: boolean) => {
    const { data } = await client.ask(MERCHANT_ACTIVATION_MUTATION, {
      ...toActivationUpdate({ businessSubcategory: 'books', promoterPan }),
      activationFormMilestone: isEnd ? 'L1_COMPLETED' : undefined,
    });
    return data?.merchantActivationDetailsUpdate.merchant?.activation;
  };
  expect(await save('AAAPF1111F', true)).toMatchObject(waiting);
  // This save sends no milestone, yet the answer still has L1_COMPLETED and is now active: the one
  // reached before is kept, and the new PAN is checked against it.
  expect(await save('ABCPE1234F', false)).toMatchObject(active);
});

test('a form that is with the company stays as it is, and no merchant falls back', async () => {
  await client.signIn(demoSignIns.owner);
  // This merchant's form has been handed in, so even a change to one harmless field is answered
  // with an error.
  const answer = await client.ask(
    MERCHANT_ACTIVATION_MUTATION,
    toActivationUpdate({ businessModel: 'We sell something else now.' }),
  );
  expect(answer.errors).toHaveLength(1);

  await client.signIn(demoSignIns.newOwner);
  // Handing in an answer is refused for a merchant of whom nothing was asked.
  const unasked = await client.ask(MERCHANT_ACTIVATION_MUTATION, { activationDataSubmitted: true });
  expect(unasked.errors?.[0]?.message).toBe('Nobody waits for an answer.');

  // This merchant is already at L2_COMPLETED, so saving the earlier milestone must leave it there.
  await client.signIn(demoSignIns.askedForMore);
  const { data } = await client.ask(MERCHANT_ACTIVATION_MUTATION, {
    activationFormMilestone: 'L1_COMPLETED',
  });
  const merchant = data?.merchantActivationDetailsUpdate.merchant;
  expect(merchant?.activation?.milestone).toBe('L2_COMPLETED');
});

test('an explanation leaves what it is about as it was', async () => {
  const { merchants } = await client.signIn(demoSignIns.newOwner);
  const save = (changes: Record<string, string>) =>
    client.ask(MERCHANT_ACTIVATION_MUTATION, toActivationUpdate(changes));
  await save({ businessWebsite: 'https://wheels.example', businessModel: 'We mend bicycles.' });
  // These fields differ from the ones above only by the ending MerchantComment. Saved under the
  // wrong name, an explanation would overwrite the website or the model.
  await save({
    businessWebsiteMerchantComment: 'It has a refund policy now.',
    businessModelMerchantComment: 'And nothing else.',
  });
  const id = merchants[0]?.id ?? '';
  // Asks for the merchant afresh, so the check covers what was stored and not just what the last
  // save answered.
  const { data } = await client.ask(MERCHANT_ACTIVATION_QUERY, { id });
  expect(readFields(data?.merchantById, ['businessWebsite', 'businessModel'])).toEqual({
    businessWebsite: 'https://wheels.example',
    businessModel: 'We mend bicycles.',
  });
});

test('a merchant goes by its billing label, also in the link that comes with the payments', async () => {
  await client.signIn(demoSignIns.newOwner);
  const { data } = await client.ask(MERCHANT_ACTIVATION_MUTATION, {
    ...toActivationUpdate({ billingLabel: 'Kabir’s Wheels', businessName: 'Cycle Works' }),
    activationFormMilestone: 'L1_COMPLETED',
  });
  // The business name becomes the registered one alone; the billing label serves for display as
  // well.
  expect(data?.merchantActivationDetailsUpdate.merchant?.name).toEqual({
    registered: 'Cycle Works',
    display: 'Kabir’s Wheels',
    billing: 'Kabir’s Wheels',
  });
  const answer = await client.ask(MERCHANT_PAYMENT_HANDLE_QUERY);
  expect(answer.data?.merchantPaymentHandle).toMatchObject({
    paymentHandle: { paymentHandleSlug: '@kabirswheels' },
  });
});
