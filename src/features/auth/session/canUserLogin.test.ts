/*
 * Runs canUserLogin over a table of role lists and compares the whole decision. The access flag is
 * passed in each case, so the default from the remote config is never read.
 */
import { expect, test } from 'vitest';
import type { MerchantRoleEnum } from '#/graphql/generated/enums';
import { canUserLogin, getBlockingReason } from './canUserLogin';

const ROLE = 'RoleNotSupportedDescription';
const LINKED = 'LinkedAccountOwnerRoleNotSupportedDescription';

/**
 * A case without a third entry may log in. So may a user without merchants, since a check of every
 * role holds for an empty list. LINKED wins over ROLE wherever the linked owner stands in the
 * list.
 */
const cases: [roles: (MerchantRoleEnum | null)[], hasRoleBasedAccess: boolean, refusal?: string][] =
  [
    [[], false],
    [['OWNER'], false],
    [['ADMIN', 'MANAGER', 'OPERATIONS'], false],
    [['OWNER', 'VIEW_ONLY'], false, ROLE],
    [['VIEW_ONLY', 'LINKED_ACCOUNT_OWNER'], false, LINKED],
    [['LINKED_ACCOUNT_OWNER', 'VIEW_ONLY'], true, LINKED],
    [['LINKED_ACCOUNT_ADMIN'], true, ROLE],
    [['FINANCE'], false, ROLE],
    [['FINANCE', 'SELLERAPP', 'SUPPORT'], true],
    [['RBL_AGENT'], true, ROLE],
    [[null], true, ROLE],
  ];

test.each(cases)(
  'roles %j with role-based access %j: %s',
  (roles, hasRoleBasedAccess, description) => {
    const merchants = roles.map((role) => ({ role }));
    const decision = description ? { canLogin: false, description } : { canLogin: true };
    expect(canUserLogin(merchants, hasRoleBasedAccess)).toEqual(decision);
  },
);

test('the reason reported for a refusal', () => {
  expect(getBlockingReason(ROLE)).toBe(' No access role');
  // A plain object would find its inherited toString here; the lookup must know only its own
  // entries.
  expect(getBlockingReason('toString')).toBe('');
});
