/*
 * Adds a website through the mutation for verifying one, and checks that two separate queries, one
 * for the business and one for the support details, both show it. The merchant header is set by
 * the sign-in, so that must come first.
 */
import { expect, test } from 'vitest';
import { MERCHANT_VERIFY_WEBSITE_MUTATION } from '#/features/products/gateway/documents';
import { MERCHANT_SUPPORT_DETAILS } from '#/features/settings/business/documents';
import { MERCHANT_WEBSITE_AND_APP_DETAILS_QUERY } from '#/features/settings/websiteAndApp/documents';
import { demoSignIns } from './demoSignIns';
import { openTestClient } from './testClient';

const client = openTestClient();

/**
 * Gives the list of addresses first, then the support website. The second is `false` when the
 * answer is of another type, which matches neither value expected below.
 */
async function readWebsites() {
  const id = client.headers['x-dashboard-merchant-id'] ?? '';
  const { data } = await client.ask(MERCHANT_WEBSITE_AND_APP_DETAILS_QUERY, { id });
  const { merchantSupportDetails } = (await client.ask(MERCHANT_SUPPORT_DETAILS)).data ?? {};
  return [
    data?.merchantById?.business?.paymentAcceptanceChannels.websites.urls,
    merchantSupportDetails?.__typename === 'MerchantSupportDetailsSuccessResponse' &&
      merchantSupportDetails.details?.websiteUrl,
  ];
}

test('a website that was added shows wherever the merchant’s is asked for', async () => {
  await client.signIn(demoSignIns.justActivated);
  // With no website yet, one query answers with an empty list and the other with null.
  expect(await readWebsites()).toEqual([[], null]);
  const businessWebsite = { businessWebsiteMainPage: 'https://paperlanterns.example' };
  await client.ask(MERCHANT_VERIFY_WEBSITE_MUTATION, { businessWebsite });
  expect(await readWebsites()).toEqual([
    [{ value: 'https://paperlanterns.example' }],
    'https://paperlanterns.example',
  ]);
});
