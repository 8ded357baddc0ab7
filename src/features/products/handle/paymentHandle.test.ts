/*
 * Table tests for the pure slug helpers: the prefix, the faults and the analytics properties.
 */
import { describe, expect, it, test } from 'vitest';
import {
  addPaymentHandleSlugPrefix,
  findSlugFault,
  getPaymentHandleSuggestionsAnalyticsProperties,
  removePaymentHandleSlugPrefix,
} from './paymentHandle';

describe('a slug', () => {
  // The last row shows that a single "@" is taken off, not all of them.
  it.each([
    [undefined, '@', ''],
    ['', '@', ''],
    ['lotus', '@lotus', 'lotus'],
    ['@lotus', '@lotus', 'lotus'],
    ['@@lotus', '@@lotus', '@lotus'],
  ])('%s is written %s and typed %s', (slug, written, typed) => {
    expect(addPaymentHandleSlugPrefix(slug)).toBe(written);
    expect(removePaymentHandleSlugPrefix(slug)).toBe(typed);
  });
});

test.each([
  ['', 'missing'],
  ['a b', 'short'],
  ['silk looms', 'characters'],
  ['@silk', 'characters'],
  ['Silk-Looms', undefined],
])('the slug "%s" has the fault %s', (slug, fault) => {
  expect(findSlugFault(slug)).toBe(fault);
});

test('suggestions are reported one by one', () => {
  expect(getPaymentHandleSuggestionsAnalyticsProperties([])).toEqual({ suggestionCount: 0 });
  expect(getPaymentHandleSuggestionsAnalyticsProperties(['lotus', 'lotus-shop'])).toEqual({
    suggestionCount: 2,
    nameSuggestion1: 'lotus',
    nameSuggestion2: 'lotus-shop',
  });
});
