/*
 * Checks two decisions of the PAN form with plain tables: which fields the merchant has to fill
 * in, and how the check of the PANs came out. The first table varies the business type and the
 * counts of failed checks, the second builds small merchant records from shared pieces. No
 * component is rendered and no request is made.
 */
import { expect, test } from 'vitest';
import type { ActivationData } from '#/graphql/ActivationData';
import { getPanFields, getPanOutcome, hasAllNames, type PanField } from './panForm';

// The limit is five checks, counted apart for person and business: 4 doesn't ask for a name, 5
// does. A proprietorship has no company PAN, so even 9 business checks don't ask for its name.
test.each<[string, number, number, PanField[], boolean]>([
  ['UNREGISTERED', 4, 9, ['promoterPan'], false],
  ['PROPRIETORSHIP', 5, 9, ['promoterPan', 'promoterPanName'], true],
  ['LLP', 4, 4, ['promoterPan', 'companyPan'], false],
  ['LLP', 5, 0, ['promoterPan', 'promoterPanName', 'companyPan'], false],
  ['LLP', 0, 5, ['promoterPan', 'companyPan', 'businessName'], false],
  ['LLP', 6, 7, ['promoterPan', 'promoterPanName', 'companyPan', 'businessName'], true],
])(
  '%s, after %i checks of the person and %i of the business, is asked for %j',
  (type, promoterPanVerificationAttemptCount, companyPanVerificationAttemptCount, asked, all) => {
    const fields = getPanFields(type as 'LLP', {
      promoterPanVerificationAttemptCount,
      companyPanVerificationAttemptCount,
    });
    expect(fields).toEqual(asked);
    expect(hasAllNames(fields)).toBe(all);
  },
);

const blocked = { dedupe: { isMatch: true, isUnderReview: false } };
const name = { value: 'Asha Menon', suggestedValue: 'ASHA MENON' };
const person = { name, panVerificationStatus: 'VERIFIED' };
const shop = { type: { value: 'PROPRIETORSHIP' } };
const company = { type: { value: 'LLP' } };
const knownCompany = { ...company, name: { suggestedValue: 'LOTUS LLP' } };

// An LLP needs two suggested names: with the person's alone it has 'failed', and with 'LOTUS LLP'
// added it becomes 'namesFound'. A blocked duplicate wins whether or not names were given.
test.each([
  ['namesFound', { business: shop, stakeholder: person }, false],
  ['verified', { business: shop, stakeholder: person }, true],
  ['failed', { business: shop, stakeholder: { ...person, panVerificationStatus: 'FAILED' } }, true],
  ['failed', { business: company, stakeholder: person }, false],
  ['namesFound', { business: knownCompany, stakeholder: person }, false],
  ['failed', { business: knownCompany, stakeholder: person }, true],
  ['blocked', { business: shop, stakeholder: person, activation: blocked }, true],
  ['blocked', { business: shop, stakeholder: person, activation: blocked }, false],
  ['failed', null, false],
])('the outcome is "%s" of %j, with names given: %s', (outcome, merchant, areNamesGiven) => {
  expect(getPanOutcome(merchant as ActivationData, areNamesGiven)).toBe(outcome);
});
