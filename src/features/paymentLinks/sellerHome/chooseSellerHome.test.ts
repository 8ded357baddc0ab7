/*
 * Pins down which home a seller gets for each status and switch.
 */
import { expect, test } from 'vitest';
import { chooseSellerHome } from './chooseSellerHome';

// A missing status counts as not activated, while a status outside the closed ones opens the
// links.
test.each([
  ['ACTIVATED', false, 'links'],
  ['KYC_QUALIFIED_UNACTIVATED', false, 'links'],
  ['UNDER_REVIEW', false, 'notActivated'],
  [null, false, 'notActivated'],
  ['ACTIVATED', true, 'disabled'],
  ['UNDER_REVIEW', true, 'disabled'],
] as const)('%s, links disabled: %s → %s', (status, areLinksDisabled, home) => {
  expect(chooseSellerHome(status, areLinksDisabled)).toBe(home);
});
