/*
 * Checks when the filters show, hide or keep their state, with rows on both sides of each limit.
 */
import { expect, test } from 'vitest';
import { showsFilters } from './filterVisibility';

// A move of 6 (100 to 106) hides them, while a move of 5 changes nothing, since the limit itself
// does not count.
test.each([
  ['a long way down', { areVisible: true, lastOffset: 100, offset: 106 }, false],
  ['a short way down', { areVisible: true, lastOffset: 100, offset: 105 }, true],
  ['a long way up', { areVisible: false, lastOffset: 206, offset: 200 }, true],
  ['a short way up', { areVisible: false, lastOffset: 205, offset: 200 }, false],
  ['down, but still near the top', { areVisible: true, lastOffset: 0, offset: 99 }, true],
  ['a little way up to near the top', { areVisible: false, lastOffset: 101, offset: 99 }, true],
  ['held by the end', { areVisible: false, lastOffset: 1000, offset: 947, maxOffset: 947 }, false],
])('%s', (_name, scroll, isShown) => {
  // The row is spread last, so its own `maxOffset` of 947 replaces the 1000.
  expect(showsFilters({ maxOffset: 1000, ...scroll })).toBe(isShown);
});
