/*
 * Checks where bars are placed and which one a finger finds, on a small plot with round numbers.
 */
import { expect, it } from 'vitest';
import { findNearestBar, findPressedBar, layOutBars } from './barLayout';

const PLOT = { left: 0, right: 300, top: 20, base: 120 };
const layOut = (...sums: number[]) =>
  layOutBars(
    sums.map((sum, index) => ({ createdAt: `2024-01-0${index + 1}`, sum })),
    PLOT,
  );

it('spreads the bars over the plot, the highest one up to its top', () => {
  // Seven bars make eight gaps of 300 / 8 = 37.5, and each width is half of 300 / 10.
  const bars = layOut(0, 50, 100, 25, 0, 0, 0);
  expect(bars.map(({ x }) => x)).toEqual([37.5, 75, 112.5, 150, 187.5, 225, 262.5]);
  expect(bars.map(({ y }) => y)).toEqual([120, 70, 20, 95, 120, 120, 120]);
  expect(bars[0]?.width).toBe(15);
});

it('leaves days without money on the ground, and a single day in the middle', () => {
  expect(layOut(0, 0).map(({ y }) => y)).toEqual([120, 120]);
  expect(layOut(100)).toMatchObject([{ x: 150, y: 20, width: 10 }]);
});

it('finds the bar for a finger', () => {
  // At 93, the bars at 75 and 112.5 are 18 and 19.5 away, both within the reach of 22.5; the first
  // is also the nearest. At 10, the closest is 27.5 away.
  const bars = layOut(1, 2, 3, 4, 5, 6, 7);
  expect(findNearestBar(bars, 93)?.point.sum).toBe(2);
  expect(findPressedBar(bars, 93)?.point.sum).toBe(2);
  expect(findPressedBar(bars, 10)).toBeUndefined();
});
