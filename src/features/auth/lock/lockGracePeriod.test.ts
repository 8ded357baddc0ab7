/*
 * Checks the edges of the grace period against a fixed NOW, along with times that are missing or
 * unreadable.
 */
import { expect, test } from 'vitest';
import { isWithinGracePeriod } from './lockGracePeriod';

const NOW = Date.parse('2026-03-01T10:00:00.000Z');

// 09:59:00.001 is 59,999 ms old and passes, while 09:59:00.000 is exactly 60,000 ms old and
// doesn't. One millisecond ahead gives -1. Text that can't be parsed gives NaN, which fails both
// comparisons.
test.each([
  ['2026-03-01T10:00:00.000Z', true],
  ['2026-03-01T09:59:00.001Z', true],
  ['2026-03-01T09:59:00.000Z', false],
  ['2026-02-28T10:00:00.000Z', false],
  ['2026-03-01T10:00:00.001Z', false],
  ['yesterday', false],
  ['', false],
  [null, false],
])('an interaction at %j passes without a prompt: %j', (lastInteraction, passes) => {
  expect(isWithinGracePeriod(lastInteraction, NOW)).toBe(passes);
});
