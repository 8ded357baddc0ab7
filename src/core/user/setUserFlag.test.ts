/*
 * Runs `setUserFlag` on a real cache, first empty and then holding the user, and reads the query
 * back to see what screens would get.
 */
import { expect, test } from 'vitest';
import { createCache } from '#/core/graphql/cache';
import { MERCHANT_ACTIVATION_USER_DETAILS_QUERY } from '#/graphql/activationDocuments';
import { setUserFlag } from './setUserFlag';

test('a flag shows in what is known of the user, whatever the server calls such a record', () => {
  const cache = createCache({ disableCustomMerge: false });
  const query = MERCHANT_ACTIVATION_USER_DETAILS_QUERY;
  const variables = { id: 'user-1' };
  // Nobody is cached yet, so the call must leave the cache without a user.
  setUserFlag(cache, 'user-1', 'isEmailVerified');
  expect(cache.readQuery({ query, variables })).toBeNull();

  // The flag arrives only if the record is found by the type name in the cache, here 'Person', and
  // not by an assumed one.
  const userById = {
    __typename: 'Person',
    id: 'user-1',
    isEmailVerified: false,
    isContactNumberVerified: true,
    isSignUpViaEmail: true,
    signupCampaign: null,
  };
  cache.writeQuery({ query, variables, data: { userById } });
  setUserFlag(cache, 'user-1', 'isEmailVerified');
  expect(cache.readQuery({ query, variables })).toEqual({
    userById: { ...userById, isEmailVerified: true },
  });
});
