/*
 * Follows the role that useUserRole gives while the current merchant and the cached answers change
 * under it. The merchant comes from appStore and the roles from the Apollo cache, so both sources
 * are changed in turn, and the sequence of roles shown is compared at the end.
 */
import { expect, test } from 'vitest';
import { createCache } from '#/core/graphql/cache';
import { appStore } from '#/core/store/appStore';
import type { UserRolePaymentsEnum } from '#/graphql/generated/enums';
import { USER_DETAILS_QUERY } from '#/graphql/sessionDocuments';
import { runHook } from '../../../tests/runHook';
import { useUserRole } from './useUserRole';

test('a switched merchant and a refreshed role show at once, and the old rights never again', async () => {
  const cache = createCache({ disableCustomMerge: false });
  // The user stays the same for both merchants, so the roles can be told apart by the merchant's
  // id alone.
  const cacheRole = (merchantId: string, payments: UserRolePaymentsEnum) =>
    cache.writeQuery({
      query: USER_DETAILS_QUERY,
      variables: { id: 'user', merchantId },
      data: {
        userById: {
          __typename: 'User',
          id: 'user',
          email: 'asha.rao@example.com',
          isAccountLocked: false,
          isAccountVerified: true,
          roles: [
            {
              __typename: 'UserRole',
              payments,
              merchant: { __typename: 'Merchant', id: merchantId, activation: null },
            },
          ],
        },
      } as never,
    });
  cacheRole('shop', 'OWNER');
  cacheRole('stall', 'SUPPORT');
  // Has to be set before the hook first runs, or the first role shown would not be OWNER.
  appStore.set('MERCHANT_ID', 'shop');

  const { results, change } = await runHook(() => useUserRole().role, cache);
  await change(() => appStore.set('MERCHANT_ID', 'stall'));
  // The merchant doesn't change here, so the new role can arrive only through the watch on the
  // cache.
  await change(() => cacheRole('stall', 'FINANCE'));
  await change(() => appStore.set('MERCHANT_ID', 'a merchant without a known role'));

  // Renders that repeat a role are dropped, so their number doesn't matter: OWNER, OWNER, SUPPORT
  // becomes OWNER, SUPPORT. An old role that flashed up again after a switch would stay as an
  // extra entry and fail the test.
  const shown = results.filter((role, index) => index === 0 || role !== results[index - 1]);
  expect(shown).toEqual(['OWNER', 'SUPPORT', 'FINANCE', undefined]);
});
