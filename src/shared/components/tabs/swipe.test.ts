/*
 * Checks whether a movement counts as a sideways swipe, and by how many pages a finished swipe
 * moves.
 */
import { expect, it } from 'vitest';
import { getPageStep, isSideways } from './swipe';

it.each([
  ['a tap that trembles', 4, 0, false],
  ['a swipe to the left', -40, 10, true],
  ['a swipe to the right', 40, -10, true],
  ['a list being scrolled', 15, 60, false],
  ['a slanted move', 40, 30, false],
])('%s: sideways %s', (_case, x, y, expected) => {
  expect(isSideways({ pageX: 100, pageY: 100 }, { pageX: 100 + x, pageY: 100 + y })).toBe(expected);
});

// With a width of 360, -200 passes the middle at 180 px; -60 does not, but 60 px in 100 ms is 0.6,
// above the flick speed of 0.3.
it.each([
  ['a slow drag past the middle', -200, 2000, 1],
  ['a slow drag that stops short', -100, 2000, 0],
  ['a flick to the left', -60, 100, 1],
  ['a flick to the right', 60, 100, -1],
])('%s moves by %s', (_case, distance, duration, step) => {
  expect(getPageStep(distance, duration, 360)).toBe(step);
});
