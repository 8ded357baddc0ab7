/*
 * Checks the rules of the bank tab and what a save sends, without rendering anything. The first
 * table changes a fully valid form a little and expects an exact set of errors. The later tests go
 * the way of a real save: a record is read into form values, typed changes are laid over them, and
 * the errors found decide with the values what goes out.
 */
import { expect, test } from 'vitest';
import { toActivationUpdate } from '#/features/activation/record/activationFields';
import type { ActivationData } from '#/graphql/ActivationData';
import type { MerchantBusinessTypeEnum } from '#/graphql/generated/enums';
import type { Translate } from '#/i18n/i18n';
import { findErrors } from '#/shared/forms/findErrors';
import { createBankTabRules, getBankUpdate, readBankDetails } from './bankForm';

/**
 * Returns the key itself, so the expected errors name messages rather than translated text.
 */
const t = ((key: string) => key) as Translate;

/**
 * Valid for every kind of business in the table that keeps it unchanged, so an error in a row
 * comes from that row's own change.
 */
const filled = {
  bankAccountNumber: '50100012345678',
  ifsc: 'KESB0000123',
  cin: 'U72200KA2015PTC081234',
  gstin: '29AAACL1234F1Z5',
};
type Changes = Partial<typeof filled>;

const bank = (key: string) => `bankDetailsSchema.${key}`;

// Each row gives a name, the kind of business, the changes and the errors. The CIN rows show that
// length is judged before format: eight characters fail on length, while 21 times the same letter
// has the right length and fails on format.
test.each<[string, MerchantBusinessTypeEnum | undefined, Changes, object]>([
  ['all is said', 'PRIVATE', {}, {}],
  ['blanks', 'PRIVATE', { bankAccountNumber: ' ' }, { bankAccountNumber: 'activation.required' }],
  ['no IFSC', 'PRIVATE', { ifsc: '' }, { ifsc: 'activation.required' }],
  ['half an IFSC', 'PRIVATE', { ifsc: 'KESB' }, { ifsc: bank('ifscLength') }],
  ['no CIN', 'PUBLIC', { cin: '' }, { cin: bank('cinRequired') }],
  ['a short CIN', 'PUBLIC', { cin: 'AAB-1234' }, { cin: bank('cinLength') }],
  ['a jumbled CIN', 'PUBLIC', { cin: 'U'.repeat(21) }, { cin: bank('cinFormat') }],
  ['an LLPIN', 'LLP', { cin: 'aab-1234' }, {}],
  ['a foreign LLPIN', 'LLP', { cin: 'FAB1-1234' }, {}],
  ['no LLPIN', 'LLP', { cin: '' }, { cin: bank('llpinRequired') }],
  ['half an LLPIN', 'LLP', { cin: 'AAB-12' }, { cin: bank('llpinFormat') }],
  ['a trust without a CIN', 'TRUST', { cin: '' }, {}],
  ['no GSTIN', undefined, { gstin: '' }, { gstin: bank('gstinRequired') }],
  ['another letter for Z', 'TRUST', { gstin: '29AAACL1234F1A5' }, { gstin: bank('gstinLength') }],
  ['an individual', 'UNREGISTERED', { cin: '', gstin: '' }, {}],
])('%s', (_case, type, changes, errors) => {
  // Compares the whole set, so an unexpected error in another field fails the row too.
  expect(findErrors(createBankTabRules(t, type), { ...filled, ...changes })).toEqual(errors);
});

/** A record has the shape of what is sent. */
const createRecord = (fields: object) =>
  toActivationUpdate({
    businessName: 'Lotus and Loom',
    promoterPanName: 'Asha Rao',
    ...fields,
  }) as unknown as ActivationData;

/** What a save sends once this was typed. */
function save(record: ActivationData, typed: Changes & { hasNoGstin?: boolean }) {
  // Typed values come last, so they win over those of the record.
  const values = { ...readBankDetails(record), ...typed };
  const rules = createBankTabRules(t, record?.business?.type?.value);
  // The errors are passed on, so that the update can be built from a form that is only partly
  // valid.
  return getBankUpdate(record, values, findErrors(rules, values));
}

test.each([
  ['PRIVATE', 'Lotus and Loom'],
  ['PROPRIETORSHIP', 'Asha Rao'],
  ['UNREGISTERED', 'Asha Rao'],
])('the account of a %s business is in the name of %s', (businessType, accountName) => {
  // The account number goes out trimmed, from " 501 " to "501", though nothing else was typed.
  // With no beneficiary stored, the name comes from the business for a private company and from
  // the promoter's PAN for the other two.
  expect(save(createRecord({ businessType }), { bankAccountNumber: ' 501 ' })).toEqual({
    bank: { accountName: { value: accountName }, accountNumber: { value: '501' } },
  });
});

test('a business without a GSTIN says so once', () => {
  const none = { business: { gstin: { value: '' } } };
  // A stored beneficiary name keeps the account name out of the updates, leaving only the GSTIN to
  // compare.
  const account = { beneficiaryName: 'Loom', businessType: 'TRUST' };
  expect(save(createRecord(account), {})).toEqual({});
  expect(save(createRecord(account), { hasNoGstin: true })).toEqual(none);
  // The tick wins over a half-typed number, which is neither sent nor allowed to block the answer.
  expect(save(createRecord(account), { hasNoGstin: true, gstin: '29AAA' })).toEqual(none);
  // A stored number is cleared by the same answer.
  expect(save(createRecord({ ...account, gstin: filled.gstin }), { hasNoGstin: true })).toEqual(
    none,
  );

  // This record already says that there is no GSTIN, so the box starts out ticked and saying so
  // again sends nothing.
  const withoutGstin = createRecord({ ...account, gstin: '' });
  expect(readBankDetails(withoutGstin).hasNoGstin).toBe(true);
  // A typed number is ignored while the box is still ticked; the next case unticks it, and the
  // number goes out.
  expect(save(withoutGstin, { gstin: filled.gstin })).toEqual({});
  expect(save(withoutGstin, { gstin: filled.gstin, hasNoGstin: false })).toEqual({
    business: { gstin: { value: filled.gstin } },
  });
});
