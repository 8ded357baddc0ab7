import { expect, test } from 'vitest';
import { chooseSellerHome } from './chooseSellerHome';

test.each([
  ['ACTIVATED', undefined, undefined, 'links'],
  ['ACTIVATED', false, false, 'disabled'],
  ['ACTIVATED', false, true, 'links'],
  ['UNDER_REVIEW', false, false, 'disabled'],
  ['UNDER_REVIEW', false, undefined, 'notActivated'],
  [null, true, true, 'notActivated'],
  ['KYC_QUALIFIED_UNACTIVATED', true, true, 'links'],
] as const)('%s, links %s, old terms %s: %s', (status, v2, compat, home) => {
  const facts = {
    merchantActivationStatus: status,
    isPaymentLinksV2Enabled: v2,
    isPaymentsLinkV2CompatEnabled: compat,
  };
  expect(chooseSellerHome(facts)).toBe(home);
});
