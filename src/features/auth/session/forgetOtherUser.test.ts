/*
 * Checks what forgetOtherUser removes and keeps when the stored USER_ID differs from the new user,
 * matches it, or names nobody. Before each test the shared Apollo cache gets an answer of the
 * former user and the new user's details.
 */
import { beforeEach, expect, test } from 'vitest';
import GraphQLClient from '#/core/graphql/client';
import AuthStorage from '#/core/store/AuthStorage';
import { MERCHANT_ANALYTICS_DATA_QUERY, USER_DETAILS_QUERY } from '#/graphql/sessionDocuments';
import type { SignedInUser } from './authAnswer';
import { forgetOtherUser } from './forgetOtherUser';

/**
 * These roles lack the merchant's activation, which is only in `userAnswer`. It can survive the
 * clearing only if forgetOtherUser reads it from the cache beforehand.
 */
const user: SignedInUser = {
  id: 'user_mohan',
  name: 'Mohan',
  phone: null,
  isTwoFactorEnabled: false,
  roles: [{ payments: 'OWNER', merchant: { id: 'teahouse' } }],
  merchants: [{ id: 'teahouse', role: 'OWNER' }],
};

const userAnswer = {
  userById: {
    __typename: 'User' as const,
    id: user.id,
    email: null,
    isAccountLocked: false,
    isAccountVerified: true,
    roles: [
      {
        __typename: 'UserRole',
        payments: 'OWNER' as const,
        merchant: {
          __typename: 'Merchant',
          id: 'teahouse',
          activation: { __typename: 'MerchantActivation', status: 'ACTIVATED' as const },
        },
      },
    ],
  },
};

const readCache = () => GraphQLClient.cache.extract();

beforeEach(async () => {
  // The tests share one client, so what an earlier one cached has to go first.
  await GraphQLClient.clearStore();
  GraphQLClient.writeQuery({
    query: MERCHANT_ANALYTICS_DATA_QUERY,
    data: { merchantAnalytics: { data: { plan: 'of the last user' } } },
  });
  // Without this answer readFragment would find no complete role, and forgetOtherUser would write
  // none back.
  GraphQLClient.writeQuery({
    query: USER_DETAILS_QUERY,
    variables: { id: user.id },
    data: userAnswer,
  });
});

test('another user starts with nothing but their own role', async () => {
  await AuthStorage.setItem('USER_ID', 'user_asha');
  await AuthStorage.setItem('payments-recent-search', '["pay_1"]');
  await forgetOtherUser(GraphQLClient, user);
  expect(JSON.stringify(readCache())).not.toContain('of the last user');
  expect(await AuthStorage.getItem('payments-recent-search')).toBeUndefined();
  // The path is an array because the cache key, built from the merchant's id, is itself full of
  // punctuation.
  expect(readCache()).toHaveProperty(
    ['UserRole:{"merchant":{"id":"teahouse"}}', 'payments'],
    'OWNER',
  );
  expect(readCache()).toHaveProperty(['Merchant:teahouse', 'activation', 'status'], 'ACTIVATED');
});

test.each([
  ['the same user', user.id],
  ['the first user', ''],
])('%s keeps what is cached', async (_who, lastUserId) => {
  await AuthStorage.setItem('USER_ID', lastUserId);
  // Taken after the setup, so the comparison also covers the analytics answer.
  const before = readCache();
  await forgetOtherUser(GraphQLClient, user);
  expect(readCache()).toEqual(before);
});
