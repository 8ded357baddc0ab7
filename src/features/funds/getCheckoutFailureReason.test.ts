/*
 * Checks which text is picked from a checkout failure, whether it holds JSON, plain text or
 * nothing.
 */
import { expect, test } from 'vitest';
import { getCheckoutFailureReason } from './getCheckoutFailureReason';

// The text null is valid JSON without an error object, so it comes back unchanged.
test.each([
  ['{"error":{"code":"BAD_REQUEST_ERROR","description":"Payment cancelled"}}', 'Payment cancelled'],
  ['Payment cancelled', 'Payment cancelled'],
  ['{"error":{}}', '{"error":{}}'],
  ['null', 'null'],
  ['', 'Something went wrong'],
  [undefined, 'Something went wrong'],
])('%s reads as "%s"', (description, reason) => {
  expect(getCheckoutFailureReason({ description })).toBe(reason);
});
