import { expect, test } from 'vitest';
import { graphql } from '#/graphql/graphql';
import { PAYMENTS_WIDGETS_QUERY } from '#/graphql/widgetDocuments';
import { type DemoName, demoSignIns } from './demoSignIns';
import { openTestClient } from './testClient';

const client = openTestClient();

async function askWidgets() {
  const { data } = await client.ask(PAYMENTS_WIDGETS_QUERY);
  return data?.paymentsWidgets?.widgets ?? [];
}

async function askProducts() {
  const card = (await askWidgets()).find((widget) => widget.__typename === 'AcceptPaymentsWidget');
  return card?.products ?? [];
}

const SHOP = ['PAYMENT_HANDLE', 'ONBOARDING_CARD', 'PAYMENT_ANALYTICS', 'ACCEPT_PAYMENTS'];

test.each<[DemoName, string[], string[]]>([
  ['newOwner', ['ONBOARDING_CARD', 'ACCEPT_PAYMENTS'], ['payment_link', 'payment_gateway']],
  [
    'owner',
    SHOP,
    [
      'payment_link',
      'qr_code',
      'payment_gateway',
      'payment_pages',
      'payment_button',
      'subscriptions',
    ],
  ],
  [
    'manager',
    SHOP,
    ['payment_link', 'qr_code', 'payment_pages', 'payment_button', 'subscriptions'],
  ],
  ['support', ['ONBOARDING_CARD', 'PAYMENT_ANALYTICS'], []],
])('%s is offered what the role and the activation allow', async (person, cards, products) => {
  await client.signIn(demoSignIns[person]);
  const widgets = await askWidgets();
  expect(widgets.map(({ type }) => type)).toEqual([...cards, 'RECENT_TRANSACTIONS']);
  expect((await askProducts()).map(({ type }) => type)).toEqual(products);
});

/** What a business has yet to get to know, and what is new to it. */
async function readProducts() {
  const products = await askProducts();
  return {
    unknown: products.filter(({ isFtuxComplete }) => !isFtuxComplete).map(({ type }) => type),
    new: products.filter(({ isNewLaunch }) => isNewLaunch).map(({ type }) => type),
  };
}

test('each business keeps for itself which products it has got to know', async () => {
  const INTRODUCE = graphql(`
    mutation introduce($product: String!, $isNewLaunch: Boolean) {
      paymentsProductFtuxUpdate(
        product: $product
        isNewLaunch: $isNewLaunch
        isFtuxComplete: true
      ) {
        success
      }
    }
  `);
  await client.signIn(demoSignIns.ownerOfTwo);
  const unknown = ['payment_pages', 'payment_button', 'subscriptions'];
  expect(await readProducts()).toEqual({ unknown, new: ['payment_pages'] });
  await client.ask(INTRODUCE, { product: 'subscriptions' });
  expect(await readProducts()).toEqual({ unknown: unknown.slice(0, 2), new: ['payment_pages'] });
  await client.ask(INTRODUCE, { product: 'payment_pages', isNewLaunch: false });
  expect(await readProducts()).toEqual({ unknown: ['payment_button'], new: [] });
  expect((await client.ask(INTRODUCE, { product: 'paymentLinks' })).data).toBeNull();

  client.headers['x-dashboard-merchant-id'] = 'LotusLoom00001';
  expect(await readProducts()).toEqual({ unknown, new: [] });
});

test('a new product is new until somebody has looked at it', async () => {
  const LOOK = graphql(`
    mutation look {
      paymentsNewLaunchProductViewUpdate {
        success
      }
    }
  `);
  await client.signIn(demoSignIns.ownerOfTwo);
  await client.ask(LOOK);
  expect(await readProducts()).toMatchObject({
    unknown: expect.arrayContaining(['payment_pages']),
    new: [],
  });
});
