/*
 * Checks the sandbox's verdicts on PANs and bank accounts, and its count of the attempts that
 * failed. A save answers with the merchant and the verdicts at once, while the counts come from a
 * query of their own, the onboarding configuration. The tests share a client and sign in before
 * they save, since the counts belong to the merchant.
 */
import { expect, test } from 'vitest';
import { MERCHANT_CONFIG_QUERY } from '#/features/onboarding/documents';
import { MERCHANT_ACTIVATION_MUTATION } from '#/graphql/activationFormDocuments';
import type { VariablesOf } from '#/graphql/graphql';
import { demoSignIns } from './demoSignIns';
import { openTestClient } from './testClient';

const client = openTestClient();

async function save(update: VariablesOf<typeof MERCHANT_ACTIVATION_MUTATION>) {
  const { data } = await client.ask(MERCHANT_ACTIVATION_MUTATION, update);
  return data?.merchantActivationDetailsUpdate.merchant;
}

/**
 * Returns the counts in a fixed order: the owner's PAN, the company's PAN, the bank account. The
 * query can answer with other kinds of configuration, so the type name is checked before the
 * counts are read; without them the result is undefined.
 */
async function readAttempts() {
  const { data } = await client.ask(MERCHANT_CONFIG_QUERY, { namespace: 'onboarding' });
  const config = data?.merchantConfig;
  if (config?.__typename !== 'MerchantOnboardingConfig' || !config.configData) return undefined;
  const { configData: counts } = config;
  return [
    counts.promoterPanVerificationAttemptCount,
    counts.companyPanVerificationAttemptCount,
    counts.bankAccountVerificationAttemptCount,
  ];
}

test('each PAN that nobody finds is counted, and one that is found has a name', async () => {
  await client.signIn(demoSignIns.newOwner);
  // The owner's PAN is in small letters here and is still looked up and counted.
  const refused = await save({
    stakeholder: { pan: { value: 'aaapf1111f' } },
    business: { businessPan: { value: 'AAACF1111F' } },
  });
  expect(refused?.stakeholder).toMatchObject({
    panVerificationStatus: 'NOT_MATCHED',
    name: { suggestedValue: null },
  });
  expect(refused?.document?.businessPan.verificationStatus).toBe('NOT_MATCHED');
  await save({ stakeholder: { pan: { value: 'AAAPF1111F' } } });
  // A save without a PAN counts nothing. The owner's PAN was refused twice and the company's once,
  // hence 2, 1 and 0.
  await save({ contactPerson: { name: { value: 'Kabir Das' } } });
  expect(await readAttempts()).toEqual([2, 1, 0]);

  const found = await save({
    stakeholder: { pan: { value: 'ABCPE1234F' } },
    business: { businessPan: { value: 'ABCCE1234F' } },
  });
  expect(found?.stakeholder?.panVerificationStatus).toBe('VERIFIED');
  expect(found?.stakeholder?.name.suggestedValue).toMatch(/\w+ \w+/);
  expect(found?.business?.name.suggestedValue).toMatch(/\w+ \w+/);
  // A PAN that is found neither adds to the counts nor sets them back.
  expect(await readAttempts()).toEqual([2, 1, 0]);
});

// The account number chooses the verdict. NOT_MATCHED and FAILED count as an attempt and leave the
// merchant without a status; PENDING counts nothing and puts it under review.
test.each([
  ['123456789012', 'VERIFIED', 'P2PM_ACTIVATED', 0],
  ['123456780070', 'PENDING', 'UNDER_REVIEW', 0],
  ['123456780009', 'NOT_MATCHED', null, 1],
  ['123456780007', 'FAILED', null, 1],
  ['12345678', 'FAILED', null, 1],
])('the account %s is %s, and its merchant %s', async (value, verdict, status, attempts) => {
  await client.signIn(demoSignIns.guided);
  const merchant = await save({
    bank: { accountNumber: { value } },
    activationFormMilestone: 'P2PM',
  });
  expect(merchant?.bank?.verificationStatus).toBe(verdict);
  expect(merchant?.activation?.status).toBe(status);
  expect(await readAttempts()).toEqual([0, 0, attempts]);
});
