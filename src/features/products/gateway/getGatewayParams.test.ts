/*
 * Checks how a merchant's known data decide where the key screens open, and that keys come newest
 * first.
 */
import { expect, test } from 'vitest';
import type { PaymentGatewayParams } from '#/routes/routeTable';
import { getGatewayParams } from './getGatewayParams';
import { listApiKeys } from './listApiKeys';

/**
 * In UTC the older key is from 03:30 and the newer from 04:00; compared as text, 09:00 would count
 * as the later one.
 */
const older = { id: 'older', createdAt: '2027-01-02T09:00:00+05:30', expiredAt: null };
const newer = { id: 'newer', createdAt: '2027-01-02T04:00:00Z', expiredAt: null };

const given: PaymentGatewayParams = {
  navigationType: 'VERIFY_WEBSITE_AND_APP',
  currentWebsiteUrl: 'https://given.example',
  apiKeys: [],
};

/**
 * Without a website the list is empty, not a list with an empty value.
 */
function describeMerchant({ hasApiKeyAccess = false, website = '' }) {
  const websites = website ? [{ value: website }] : [];
  return { id: 'merchant', hasApiKeyAccess, business: { websites } };
}

test('the newest key is the first, whatever time zone a date is written in', () => {
  expect(listApiKeys({ apiKeys: [older, newer] })).toEqual([newer, older]);
});

test.each([
  [{}, 'VERIFY_WEBSITE_AND_APP', undefined],
  [{ website: 'https://shop.example' }, 'GENERATE_API', 'https://shop.example'],
  [{ hasApiKeyAccess: true }, 'GENERATE_API', undefined],
] as const)('without a key, a merchant with %o starts at %s', (known, navigationType, website) => {
  // given has an address, so this also shows that a known merchant's missing website isn't filled
  // in from it.
  expect(getGatewayParams({ merchant: describeMerchant(known) }, given)).toEqual({
    navigationType,
    currentWebsiteUrl: website,
    apiKeys: [],
  });
});

test('a merchant with a key sees it, also while the rest is unknown', () => {
  // given says VERIFY_WEBSITE_AND_APP, but a key outweighs it; the address stays as given because
  // the merchant is unknown.
  expect(getGatewayParams({ apiKeys: [newer] }, given)).toEqual({
    navigationType: 'REGENERATE_API',
    currentWebsiteUrl: 'https://given.example',
    apiKeys: [newer],
  });
});

test('of an unknown merchant holds what was given', () => {
  expect(getGatewayParams({}, given)).toEqual(given);
});
