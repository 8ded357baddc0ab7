/*
 * Checks the coupon sentence against the real English texts, so a reworded text breaks these
 * expectations too.
 */
import { afterEach, expect, test, vi } from 'vitest';
import texts from '#/i18n/en/activation.json';
import type { Translate } from '#/i18n/i18n';
import { describeCoupon } from './describeCoupon';

const t = ((key: string) =>
  (texts.contactDetails as Record<string, string>)[
    key.replace('contactDetails.', '')
  ]) as Translate;

afterEach(() => vi.useRealTimers());

test.each([
  [200_000, 90, 'Transactions worth amount ₹ 2000 /- will be free of charge till Sat Feb 28 2026.'],
  [50_050, 0, 'Transactions worth amount ₹ 500.5 /- will be free of charge.'],
  [null, null, 'Transactions worth amount ₹ 0 /- will be free of charge.'],
])('a coupon of %s paise for %s days reads "%s"', (credits, expiryDays, text) => {
  // Months count from 0, so this is 30 November 2025; 31, 31 and 28 days more make the 90 that end
  // on 28 February.
  vi.useFakeTimers({ now: new Date(2025, 10, 30, 23, 30) });
  expect(describeCoupon(t, { credits, expiryDays })).toBe(text);
});
