/*
 * Checks that storeMerchant changes the id and the role together or not at all. The tests write
 * through the real function and read back from appStore, whose set is made to fail for one key at
 * a time.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { appStore } from '#/core/store/appStore';
import type { StorageKey } from '#/core/store/storageKeys';
import { storeMerchant } from './storeMerchant';

afterEach(() => vi.restoreAllMocks());

const readStored = () => [appStore.getString('MERCHANT_ID'), appStore.getString('USER_ROLE')];

/**
 * Keeps the real set before the spy replaces it, so that other writes get through. Only the first
 * write of the key fails, which lets storeMerchant put the former role back.
 */
function failOnceAt(failingKey: StorageKey) {
  const set = appStore.set;
  let hasFailed = false;
  vi.spyOn(appStore, 'set').mockImplementation((key, value) => {
    if (key === failingKey && !hasFailed) {
      hasFailed = true;
      throw new Error('The store is full.');
    }
    set(key, value);
  });
}

test('a merchant comes with the role on it, or with none', async () => {
  await storeMerchant({ merchantId: 'teahouse', userRole: 'OWNER' });
  expect(readStored()).toEqual(['teahouse', 'OWNER']);
  await storeMerchant({ merchantId: 'shop' });
  expect(readStored()).toEqual(['shop', '']);
});

test.each(['USER_ROLE', 'MERCHANT_ID'] as const)(
  'a store that doesn’t take %s leaves the user with the former merchant',
  async (failingKey) => {
    await storeMerchant({ merchantId: 'teahouse', userRole: 'OWNER' });
    const seen: unknown[] = [];
    // Notes the id at each change, so that even a new id that was soon taken back would be found.
    const unsubscribe = appStore.subscribe(() => seen.push(appStore.getString('MERCHANT_ID')));
    failOnceAt(failingKey);
    await expect(storeMerchant({ merchantId: 'shop', userRole: 'ADMIN' })).rejects.toThrow('full');
    unsubscribe();
    expect(readStored()).toEqual(['teahouse', 'OWNER']);
    expect(seen).not.toContain('shop');
  },
);
