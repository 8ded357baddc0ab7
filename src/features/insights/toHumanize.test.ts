/*
 * Checks where the units change and how amounts are rounded.
 */
import { expect, it } from 'vitest';
import { toHumanize } from './toHumanize';

// The unit is chosen before rounding, so 99,999 becomes 100.0k and not 1L.
it.each([
  [0, '0'],
  [999.5, '999.5'],
  [1000, '1k'],
  [1000.5, '1.0k'],
  [1250, '1.3k'],
  [1450, '1.5k'],
  [12_300, '12.3k'],
  [99_999, '100.0k'],
  [100_000, '1L'],
  [250_000, '2.5L'],
  [10_000_000, '1Cr'],
  [15_000_000, '1.5Cr'],
  [250_000_000, '25Cr'],
])('shortens %d to %s', (amount, label) => {
  expect(toHumanize(amount)).toBe(label);
});
