/*
 * Tries single gates of the real configuration with roles, statuses and countries that just pass
 * or just fail. A change to a rule in featureGateConfig can therefore break a row here without any
 * change to the logic.
 */
import { expect, test } from 'vitest';
import { isFeatureAllowed } from './isFeatureAllowed';

/**
 * Taken from the function's own parameters, so the rows stop compiling when its signature changes.
 */
type Gate = Parameters<typeof isFeatureAllowed>;

// Rows come in groups: what isn't known yet, then the status, the role and the country. Where a
// row expects false, a neighbour often differs in one value, which shows what closed the gate.
test.each<[...Gate, boolean]>([
  // An unknown role or status closes every feature, while a new merchant's empty status doesn't.
  ['settings.links.support', undefined, 'ACTIVATED', 'IN', false],
  ['settings.links.support', 'OWNER', undefined, 'IN', false],
  ['bottomTabs.products', 'OWNER', null, 'IN', true],
  ['paymentLink.create', 'OWNER', null, 'IN', false],

  ['businessDetails', 'OWNER', 'UNDER_REVIEW', 'IN', true],
  ['paymentLink.create', 'OWNER', 'UNDER_REVIEW', 'IN', false],
  ['settings.feeBearer', 'OWNER', 'UNDER_REVIEW', 'IN', false],
  ['paymentHandle', 'OWNER', 'P2PM_ACTIVATED', 'IN', true],
  ['paymentHandle', 'OWNER', 'ACTIVATED_KYC_PENDING', 'IN', false],
  ['paymentLink.create', 'OWNER', 'P2PM_ACTIVATED', 'IN', false],

  ['payments.details', 'VIEW_ONLY', 'ACTIVATED', 'IN', false],
  ['settings.accountDetails', 'VIEW_ONLY', 'ACTIVATED', 'IN', true],
  ['settings.links.support', 'VIEW_ONLY', 'ACTIVATED', 'IN', true],

  ['settings.gst', 'OWNER', 'ACTIVATED', 'IN', true],
  ['settings.gst', 'OWNER', 'ACTIVATED', 'MY', false],
  ['settings.gst', 'OWNER', 'ACTIVATED', undefined, false],
])(
  '%s for %s of a merchant in status %s, country %s: %s',
  (feature, role, status, country, isAllowed) => {
    expect(isFeatureAllowed(feature, role, status, country)).toBe(isAllowed);
  },
);
