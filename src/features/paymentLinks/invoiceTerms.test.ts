import { expect, it } from 'vitest';
import {
  transformInvoiceIdToPaymentLinkId,
  transformPaymentLinkIdByVersion,
  transformPaymentLinkStatusByVersion,
} from './invoiceTerms';

it.each([
  ['inv_Kinv8abc', 'plink_Kinv8abc'],
  ['plink_Kinv8abc', 'plink_Kinv8abc'],
  ['Kx8abc', 'Kx8abc'],
])('looks for %s as %s', (typed, id) => {
  expect(transformInvoiceIdToPaymentLinkId(typed)).toBe(id);
});

it('shows the old terms to those who know them, and finds a link by either', () => {
  const id = 'plink_Kplink8';
  const oldId = transformPaymentLinkIdByVersion({ isPLV2Compat: true, id });
  expect(oldId).toBe('inv_Kplink8');
  expect(transformInvoiceIdToPaymentLinkId(oldId)).toBe(id);
  expect(transformPaymentLinkIdByVersion({ isPLV2Compat: false, id })).toBe(id);

  const show = (isPLV2Compat: boolean, status: 'CREATED' | 'PAID') =>
    transformPaymentLinkStatusByVersion({ isPLV2Compat, status });
  expect([show(true, 'CREATED'), show(true, 'PAID')]).toEqual(['ISSUED', 'PAID']);
  expect(show(false, 'CREATED')).toBe('CREATED');
});
