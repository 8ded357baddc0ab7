/*
 * Checks the order in which keys are listed and the step that follows from a merchant's record,
 * keys and lost secret.
 */
import { expect, test } from 'vitest';
import { listApiKeys } from '#/features/products/gateway/listApiKeys';
import { chooseKeyStep } from './keyStep';

/**
 * 09:00 at +05:30 is 03:30 UTC, half an hour before the other key's 04:00, although its text sorts
 * later.
 */
const older = { id: 'older', createdAt: '2027-01-02T09:00:00+05:30', expiredAt: null };
const newer = { id: 'newer', createdAt: '2027-01-02T04:00:00Z', expiredAt: null };

function describeMerchant({ hasApiKeyAccess = false, website = '' }) {
  const websites = website ? [{ value: website }] : [];
  return { id: 'merchant', hasApiKeyAccess, business: { websites } };
}

test('the newest key is the first, whatever time zone a date is written in', () => {
  expect(listApiKeys({ apiKeys: [older, newer] })).toEqual([newer, older]);
});

// The last two rows differ only in the lost secret, which alone leads back to generating.
test.each([
  [{}, [], false, 'VERIFY_WEBSITE_AND_APP'],
  [{ website: 'https://shop.example' }, [], false, 'GENERATE_API'],
  [{ hasApiKeyAccess: true }, [], false, 'GENERATE_API'],
  [{ hasApiKeyAccess: true }, [newer], false, 'REGENERATE_API'],
  [{ hasApiKeyAccess: true }, [newer], true, 'GENERATE_API'],
])('%o with keys %o, the last secret lost: %s, comes to %s', (known, keys, isLost, step) => {
  expect(chooseKeyStep(describeMerchant(known), keys, isLost)).toBe(step);
});
