import { expect, it } from 'vitest';
import { dropRepeats, getNextOffset } from './paging';

it.each([
  [0, 0, undefined],
  [19, 0, undefined],
  [20, 0, 20],
  [37, 20, undefined],
  [40, 20, 40],
  // The page after the last full one came back empty.
  [40, 40, 60],
])('with %i rows held and the last page at %i, goes on at %s', (held, lastOffset, next) => {
  expect(getNextOffset(held, lastOffset)).toBe(next);
});

it('keeps a row once that two pages brought', () => {
  const [a, b, c] = [{ id: 'a' }, { id: 'b' }, { id: 'c' }];
  expect(dropRepeats([a, b, { id: 'b' }, c])).toEqual([a, b, c]);
});
