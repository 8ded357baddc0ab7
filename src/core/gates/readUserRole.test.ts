/*
 * Makes sure that a role written by the sign-in query can be read back by its merchant's id.
 */
import { expect, test } from 'vitest';
import { createCache } from '#/core/graphql/cache';
import { USER_DETAILS_QUERY } from '#/graphql/sessionDocuments';
import { readUserRole } from './readUserRole';

// Two places have to agree: the key under which the cache files a UserRole, and the one that
// readUserRole builds, here `UserRole:{"merchant":{"id":"merchant-1"}}`. If either changes alone,
// the role is no longer found.
test('the role is found where the sign-in query left it, for its merchant alone', () => {
  const cache = createCache({ disableCustomMerge: false });
  cache.writeQuery({
    query: USER_DETAILS_QUERY,
    variables: { id: 'user-1', merchantId: 'merchant-1' },
    data: {
      userById: {
        __typename: 'User',
        id: 'user-1',
        email: 'asha.rao@example.com',
        isAccountLocked: false,
        isAccountVerified: true,
        roles: [
          {
            __typename: 'UserRole',
            payments: 'MANAGER',
            merchant: {
              __typename: 'Merchant',
              id: 'merchant-1',
              activation: { __typename: 'MerchantActivation', status: 'ACTIVATED' },
            },
          },
        ],
      },
    } as never,
  });

  expect(readUserRole(cache, 'merchant-1')).toMatchObject({
    payments: 'MANAGER',
    merchant: { activation: { status: 'ACTIVATED' } },
  });
  // Null rather than the other merchant's role: the key contains the merchant's id, not the
  // user's.
  expect(readUserRole(cache, 'merchant-2')).toBeNull();
});
