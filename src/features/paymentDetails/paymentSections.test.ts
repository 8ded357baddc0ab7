/*
 * Checks which sections getPaymentSections switches on for a given status, refunds and error.
 */
import { expect, test } from 'vitest';
import type { Payment } from '#/graphql/Payment';
import { getPaymentSections } from './paymentSections';

const refunds = [{ id: 'rfnd_1' }] as Payment['refunds'];
const error = { code: 'GATEWAY_ERROR', description: null };

test.each<[Payment['status'], Partial<Payment>, string[]]>([
  ['AUTHORIZED', {}, ['MethodAndNotes', 'Customer']],
  ['CAPTURED', {}, ['Fees', 'MethodAndNotes', 'Customer']],
  ['CAPTURED', { refunds }, ['Fees', 'MethodAndNotes', 'PartialRefunds', 'Customer']],
  ['REFUNDED', { refunds }, ['Fees', 'MethodAndNotes', 'WholeRefund', 'Customer']],
  ['REFUNDED', {}, ['Fees', 'MethodAndNotes', 'Customer']],
  ['FAILED', { error }, ['MethodAndNotes', 'Error', 'Customer']],
  ['FAILED', {}, ['MethodAndNotes', 'Customer']],
  ['CREATED', {}, ['MethodAndNotes']],
  ['PENDING', {}, []],
])('a payment %s with %j shows %j', (status, facts, sections) => {
  // The row's facts are spread last, so they replace the empty refunds and the null error.
  const shown = getPaymentSections({ status, refunds: [], error: null, ...facts });
  const names = Object.entries(shown).filter(([, isShown]) => isShown);
  // hasFees is compared as Fees. toEqual minds the order too, so moving a key in
  // getPaymentSections breaks rows.
  expect(names.map(([name]) => name.replace('has', ''))).toEqual(sections);
});
