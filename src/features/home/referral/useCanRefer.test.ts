/*
 * Checks that useCanRefer follows the active merchant. It fills a cache with one user's roles at
 * two merchants and one referral answer, then changes MERCHANT_ID in the store while the hook is
 * running.
 */
import { expect, test, vi } from 'vitest';
import { createCache } from '#/core/graphql/cache';
import { RemoteConfig } from '#/core/remoteConfig/RemoteConfig';
import { appStore } from '#/core/store/appStore';
import { USER_DETAILS_QUERY } from '#/graphql/sessionDocuments';
import { runHook } from '../../../../tests/runHook';
import { MERCHANT_REFERRAL_QUERY } from './documents';
import { useCanRefer } from './useCanRefer';

test('whoever turns to a merchant for whom they may not refer is offered it no longer', async () => {
  // Every remote value reads true, so the switch in useReferral can't be what turns the answer to
  // false.
  vi.spyOn(RemoteConfig, 'getValue').mockReturnValue(true as never);
  const cache = createCache({ disableCustomMerge: false });
  for (const [id, payments] of [
    ['shop', 'OWNER'],
    ['stall', 'SUPPORT'],
  ]) {
    const activation = { __typename: 'MerchantActivation', status: 'ACTIVATED' };
    const merchant = { __typename: 'Merchant', id, activation };
    const roles = [{ __typename: 'UserRole', payments, merchant }];
    const user = { __typename: 'User', id: 'user', email: '', isAccountLocked: false };
    cache.writeQuery({
      query: USER_DETAILS_QUERY,
      variables: { id: 'user', merchantId: id ?? '' },
      data: { userById: { ...user, isAccountVerified: true, roles } } as never,
    });
  }
  // The query takes no variables here, so this answer stays in the cache for both merchants. The
  // false at the end therefore has to come from the gate.
  const referral = { canRefer: true, referralLink: null, referralAmount: null };
  const __typename = 'MerchantReferralSuccessResponse';
  cache.writeQuery({
    query: MERCHANT_REFERRAL_QUERY,
    data: { merchantReferral: { __typename, ...referral, maxAllowedReferrals: 5 } } as never,
  });
  appStore.set('MERCHANT_ID', 'shop');

  const { results, change } = await runHook(useCanRefer, cache);
  expect(results.at(-1)).toBe(true);
  await change(() => appStore.set('MERCHANT_ID', 'stall'));
  expect(results.at(-1)).toBe(false);
});
