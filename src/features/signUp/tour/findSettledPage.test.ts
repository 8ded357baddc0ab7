/*
 * Checks that positions near a whole page settle there, and others give nothing.
 */
import { expect, test } from 'vitest';
import { findSettledPage } from './findSettledPage';

test.each([
  [0, 0],
  [0.5, undefined],
  [0.8, undefined],
  [0.95, 1],
  [2.08, 2],
])('at position %s, page %s is shown', (position, page) => {
  expect(findSettledPage(position)).toBe(page);
});
