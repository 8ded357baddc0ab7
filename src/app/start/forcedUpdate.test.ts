/*
 * Checks the comparison around its boundary: an equal build passes, and an empty build number
 * parses to NaN, which no minimum exceeds.
 */
import { expect, test } from 'vitest';
import { isUpdateRequired } from './forcedUpdate';

test.each([
  { minimum: 73, build: '80', required: false },
  { minimum: 80, build: '80', required: false },
  { minimum: 81, build: '80', required: true },
  { minimum: 73, build: '', required: false },
])('minimum $minimum, build "$build": update required $required', (row) => {
  expect(isUpdateRequired(row.minimum, row.build)).toBe(row.required);
});
