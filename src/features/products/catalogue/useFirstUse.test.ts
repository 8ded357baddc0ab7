/*
 * Follows `useFirstUse` through the life of one cache: no answer yet, a first answer, a finished
 * introduction, a late answer, and a change of merchant. The steps build on each other, so their
 * order matters.
 */
import { expect, test } from 'vitest';
import { createCache } from '#/core/graphql/cache';
import { forgetMerchantAnswers } from '#/core/graphql/forgetMerchantAnswers';
import { PAYMENTS_WIDGETS_QUERY } from '#/graphql/widgetDocuments';
import { runHook } from '../../../../tests/runHook';
import { useFirstUse } from './useFirstUse';

test('a product is new until its introduction was seen, by each merchant', async () => {
  const cache = createCache({ disableCustomMerge: false });
  // Each call writes the same answer, with both introductions unseen. The onboarding card has no
  // `products`, so reading and changing the widgets must also cope with such a card.
  const receiveWidgets = () =>
    cache.writeQuery({
      query: PAYMENTS_WIDGETS_QUERY,
      data: {
        paymentsWidgets: {
          __typename: 'WhateverTheServerCallsIt',
          segment: null,
          widgets: [
            { __typename: 'OnboardingWidget', type: 'ONBOARDING_CARD', variant: null, title: null },
            {
              __typename: 'AcceptPaymentsWidget',
              type: 'ACCEPT_PAYMENTS',
              variant: null,
              title: null,
              products: ['payment_link', 'qr_code'].map((type) => ({
                __typename: 'AcceptPaymentsProduct',
                type,
                title: null,
                description: null,
                isFtuxComplete: false,
                isNewLaunch: true,
              })),
            },
          ],
        },
      } as never,
    });
  const { results, change } = await runHook(useFirstUse, cache);
  // The functions of one render serve the whole test, because `isFirstUse` reads the cache anew at
  // each call.
  const [{ isFirstUse, completeFirstUse }] = results as [ReturnType<typeof useFirstUse>];
  const listNewProducts = () => ['payment_link', 'qr_code'].filter(isFirstUse);

  // With an empty cache nothing counts as new, so no introduction appears on a mere guess.
  expect(listNewProducts()).toEqual([]);

  receiveWidgets();
  expect(listNewProducts()).toEqual(['payment_link', 'qr_code']);

  await change(() => completeFirstUse('payment_link'));
  expect(listNewProducts()).toEqual(['qr_code']);

  // This answer was on its way when the merchant saw the introduction.
  receiveWidgets();
  expect(listNewProducts()).toEqual(['qr_code']);

  // Once the merchant's answers are forgotten, the finished introduction must not carry over to
  // the next one.
  forgetMerchantAnswers(cache);
  receiveWidgets();
  expect(listNewProducts()).toEqual(['payment_link', 'qr_code']);
});
