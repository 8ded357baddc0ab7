/*
 * Checks the offset of the next page and the clean-up of the rows that pages have brought.
 */
import { expect, it } from 'vitest';
import { getNextOffset, pickRows } from './paging';

it.each([
  [0, 0, 20, undefined],
  [19, 0, 20, undefined],
  [20, 0, 20, 20],
  [37, 20, 20, undefined],
  [40, 20, 20, 40],
  // The page after the last full one came back empty.
  [40, 40, 20, 60],
  [20, 10, 10, 20],
])('%i rows held, the last page at %i, pages of %i: goes on at %s', (held, last, size, next) => {
  expect(getNextOffset(held, last, size)).toBe(next);
});

// With 100 as the limit, 60 + 20 = 80 is still below it, while 80 + 20 = 100 reaches it and ends
// the list.
it('goes no further than the list is to go', () => {
  expect(getNextOffset(80, 60, 20, 100)).toBe(80);
  expect(getNextOffset(100, 80, 20, 100)).toBeUndefined();
});

it('shows a row once that two pages brought, and none that is missing', () => {
  const [a, b, c] = [{ id: 'a' }, { id: 'b' }, { id: 'c' }];
  expect(pickRows([a, null, b, { id: 'b' }, c])).toEqual([a, b, c]);
});
