/*
 * Takes one merchant from a refused key, by way of a website, to a key that works, and then tries
 * the same as a manager. Both tests share one client, whose session and merchant header come from
 * the sign-in, so signing in has to come before any other call.
 */
import { expect, test } from 'vitest';
import {
  MERCHANT_GENERATE_API_KEY_MUTATION,
  MERCHANT_VERIFY_WEBSITE_MUTATION,
} from '#/features/products/gateway/documents';
import { graphql } from '#/graphql/graphql';
import { demoSignIns } from './demoSignIns';
import { openTestClient } from './testClient';

const client = openTestClient();

const KEYS = graphql(`
  query keys($id: ID!) {
    merchantById(id: $id) {
      hasApiKeyAccess
      apiKeys {
        id
      }
    }
  }
`);

async function createKey() {
  const { data } = await client.ask(MERCHANT_GENERATE_API_KEY_MUTATION);
  return data?.merchantApiKeysCreate;
}

async function addWebsite(businessWebsiteMainPage: string) {
  const businessWebsite = { businessWebsiteMainPage };
  const { data } = await client.ask(MERCHANT_VERIFY_WEBSITE_MUTATION, { businessWebsite });
  return data?.merchantBusinessWebsiteDetailsUpdate.success;
}

test('a website leads to a key, whose secret nobody sees again', async () => {
  await client.signIn(demoSignIns.justActivated);
  const id = client.headers['x-dashboard-merchant-id'] ?? '';
  const askKeys = async () => (await client.ask(KEYS, { id })).data?.merchantById;

  expect(await createKey()).toMatchObject({ __typename: 'MerchantApiKeysCreateFailure' });
  expect(await addWebsite('no website')).toBe(false);
  expect(await askKeys()).toEqual({ hasApiKeyAccess: false, apiKeys: [] });

  expect(await addWebsite('https://paperlanterns.example/shop')).toBe(true);
  const key = await createKey();
  // Narrows the union to its success type, without which neither `id` nor `secret` could be read
  // below.
  if (key?.__typename !== 'MerchantApiKeysCreateSuccess') throw new Error('There is no key.');
  expect(await askKeys()).toEqual({ hasApiKeyAccess: true, apiKeys: [{ id: key.id }] });
  expect(key.secret.length).toBeGreaterThan(20);
  // The whole record is searched as one string, so the secret is found at whatever depth it might
  // stand.
  expect(JSON.stringify(await client.control('received'))).not.toContain(key.secret);
});

test('only owners and admins create keys', async () => {
  await client.signIn(demoSignIns.manager);
  // A forbidden role gets no data at all, whereas a missing website is answered with a failure
  // type.
  expect(await createKey()).toBeUndefined();
});
