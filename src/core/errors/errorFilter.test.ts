/*
 * Checks that a report is dropped only when its operation and its whole message match a known
 * harmless pair, whatever the case.
 */
import { expect, test } from 'vitest';
import { filterSentryErrors } from './errorFilter';

// "Not Found" is harmless for `bankDetails` but not for `addressByPincode`, which has another
// message.
test.each([
  ['dropped', { message: 'NOT FOUND', tags: { operationName: 'bankDetails' } }],
  ['dropped', { message: 'No db records found.', tags: { operationName: 'addressByPincode' } }],
  ['sent', { message: 'Not Found', tags: { operationName: 'addressByPincode' } }],
  ['sent', { message: 'Not Found', tags: { operationName: 4 } }],
  ['sent', { message: 'Not Found' }],
  ['sent', { tags: { operationName: 'bankDetails' } }],
])('%s: %j', (outcome, report) => {
  expect(filterSentryErrors(report)).toBe(outcome === 'sent' ? report : null);
});
