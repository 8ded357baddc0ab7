/*
 * Runs the fallback for several roles and statuses and compares the resulting cards, in their
 * order, with one line of text. A card is written as its type, except the one with products, which
 * is written as its product types, so that a row also shows which products were let through. The
 * feature gates aren't mocked, so a change to their rules can change these rows too.
 */
import { expect, test } from 'vitest';
import type { ActivationData } from '#/graphql/ActivationData';
import { widgetFallbackData } from './widgetFallbackData';

type Merchant = Parameters<typeof widgetFallbackData>;

const withKeys = { hasApiKeyAccess: true } as ActivationData;

test.each<[...Merchant, string]>([
  [
    'OWNER',
    'ACTIVATED',
    withKeys,
    'PAYMENT_HANDLE ONBOARDING_CARD payment_link+payment_gateway RECENT_TRANSACTIONS SETTLEMENTS PAYMENT_ANALYTICS',
  ],
  [
    'OWNER',
    'UNDER_REVIEW',
    withKeys,
    'PAYMENT_HANDLE ONBOARDING_CARD payment_gateway RECENT_TRANSACTIONS SETTLEMENTS PAYMENT_ANALYTICS',
  ],
  [
    'OPERATIONS',
    'ACTIVATED',
    withKeys,
    'PAYMENT_HANDLE payment_link RECENT_TRANSACTIONS SETTLEMENTS PAYMENT_ANALYTICS',
  ],
  [
    'FINANCE',
    'ACTIVATED',
    withKeys,
    'ONBOARDING_CARD RECENT_TRANSACTIONS SETTLEMENTS PAYMENT_ANALYTICS',
  ],
  ['SELLER_APP', 'ACTIVATED', undefined, 'payment_link RECENT_TRANSACTIONS PAYMENT_ANALYTICS'],
  [
    undefined,
    undefined,
    undefined,
    'PAYMENT_HANDLE ONBOARDING_CARD none RECENT_TRANSACTIONS SETTLEMENTS PAYMENT_ANALYTICS',
  ],
])(
  'without the server’s choice, %s of a merchant in status %s has cards of its own',
  (role, status, activationData, cards) => {
    // A card whose products were all filtered out joins to an empty string and reads `none`, so
    // its place in the order still shows.
    const shown = widgetFallbackData(role, status, activationData).map((widget) =>
      'products' in widget
        ? widget.products.map(({ type }) => type).join('+') || 'none'
        : widget.type,
    );
    expect(shown.join(' ')).toBe(cards);
  },
);
