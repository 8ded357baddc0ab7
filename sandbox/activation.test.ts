import { expect, test } from 'vitest';
import { toActivationUpdate } from '#/features/activation/record/activationFields';
import { MERCHANT_ACTIVATION_MUTATION } from '#/graphql/activationDocuments';
import { demoSignIns } from './demoSignIns';
import { openTestClient } from './testClient';

const client = openTestClient();

const active = { milestone: 'L1_COMPLETED', status: 'INSTANTLY_ACTIVATED', isActivated: true };
const waiting = { milestone: 'L1_COMPLETED', status: null, isActivated: false };

test.each([
  ['an unknown owner', 'ABCPE1234F', 'books', active],
  ['an owner whom the company turned away', 'AAAPB1111B', 'books', waiting],
  ['an owner like another', 'AAAPR1111R', 'books', waiting],
  ['a PAN that nobody finds', 'AAAPF1111F', 'books', waiting],
  ['a line of business with papers of its own', 'ABCPE1234F', 'jewellery', waiting],
  ['a line of business that the list lacks', 'ABCPE1234F', 'others', waiting, 'others'],
])(
  '%s is let in as far as the checks go',
  async (_, promoterPan, businessSubcategory, expected, category = 'ecommerce') => {
    await client.signIn(demoSignIns.newOwner);
    const { data } = await client.ask(MERCHANT_ACTIVATION_MUTATION, {
      ...toActivationUpdate({ businessType: 'PROPRIETORSHIP', businessSubcategory, promoterPan }),
      activationFormMilestone: 'L1_COMPLETED',
    });
    const merchant = data?.merchantActivationDetailsUpdate.merchant;
    expect(merchant?.activation).toMatchObject(expected);
    expect(merchant?.business?.category?.value).toBe(category);
  },
);
