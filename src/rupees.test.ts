import { readdirSync, readFileSync } from 'node:fs';
import path from 'node:path';
import { expect, test } from 'vitest';

/** What only merchants in India have. */
const INDIA_ONLY = [
  'features/home/referral/',
  'features/products/cardTap/',
  'features/products/qrCodes/',
];

/** These know all currencies, or begin with the rupee until they know which it is. */
const SEVERAL = [
  'core/',
  'features/paymentLinks/create/paymentLinkForm.ts',
  'graphql/generated/',
  'i18n/',
  'kitPage/',
];

const COMMENTS = /\/\*.*?\*\//gs;

test('whatever other countries have, too, asks for the currency', () => {
  const files = readdirSync(import.meta.dirname, { recursive: true, encoding: 'utf8' }).filter(
    (file) =>
      /(?<!\.(test|screen))\.tsx?$/.test(file) &&
      ![...INDIA_ONLY, ...SEVERAL].some((place) => file.startsWith(place)),
  );
  const inRupees = files.filter((file) => {
    const text = readFileSync(path.join(import.meta.dirname, file), 'utf8');
    return /['"]INR['"]|₹/.test(text.replace(COMMENTS, ''));
  });
  expect(inRupees).toEqual([]);
});
