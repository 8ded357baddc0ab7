/*
 * Checks which tabs of the activation form a merchant is offered and when a tab counts as filled.
 * The cases start from one complete set of answers, blank or replace a few, and turn the result
 * into a record through toActivationUpdate, so they rely on that function as well as on the tab
 * rules. A further test compares the fields of the tabs with the full list of fields.
 */
import { expect, test } from 'vitest';
import type { ActivationData } from '#/graphql/ActivationData';
import type { MerchantBusinessTypeEnum } from '#/graphql/generated/enums';
import { ACTIVATION_FIELDS, type ActivationField, toActivationUpdate } from './activationFields';
import { type ActivationTab, getOfferedTabs, isTabFilled, TAB_FIELDS } from './activationTabs';

const FULL: { [Field in ActivationField]?: string } = {
  contactName: 'Asha Rao',
  contactEmail: 'asha@loom.example',
  contactNumber: '9876543210',
  businessSubcategory: 'fashion',
  businessModel: 'We sell saris',
  businessWebsite: 'https://loom.example',
  businessName: 'Loom',
  companyPan: 'ABCCE1234F',
  promoterPan: 'ABCPE1234F',
  promoterPanName: 'Asha Rao',
  billingLabel: 'Loom',
  businessRegisteredAddress: '1 MG Road',
  businessRegisteredState: 'KA',
  businessRegisteredCity: 'Bengaluru',
  businessRegisteredPin: '560001',
  businessOperationAddress: '1 MG Road',
  businessOperationState: 'KA',
  businessOperationCity: 'Bengaluru',
  businessOperationPin: '560001',
  beneficiaryName: 'Loom',
  bankAccountNumber: '123456789',
  ifsc: 'KESB0000123',
  cin: 'U12345KA2020PTC123456',
  gstin: '29ABCDE1234F1Z5',
};

/** A record has the shape of what is sent. */
function createRecord(businessType: MerchantBusinessTypeEnum, changes: typeof FULL) {
  // The changes are spread last so that they override FULL; an empty text there blanks a single
  // answer.
  const record = toActivationUpdate({ ...FULL, businessType, ...changes });
  const category = { value: 'ecommerce' };
  // FULL has no businessCategory, yet businessOverview asks for it, so the category is put in by
  // hand.
  return { ...record, business: { ...record.business, category } } as unknown as ActivationData;
}

/**
 * Blank answers pass for two reasons: the field may be empty, like businessWebsite and gstin, or
 * the type isn't asked for it. So a blank cin fails an LLP but not a TRUST, and a blank companyPan
 * fails a PRIVATE business but not a PROPRIETORSHIP.
 */
const cases: [ActivationTab, MerchantBusinessTypeEnum, typeof FULL, boolean][] = [
  ['contactDetails', 'PRIVATE', {}, true],
  ['contactDetails', 'PRIVATE', { contactNumber: '' }, false],
  ['businessOverview', 'PRIVATE', { businessWebsite: '' }, true],
  ['businessOverview', 'PRIVATE', { businessModel: '' }, false],
  ['businessDetails', 'PRIVATE', { companyPan: '' }, false],
  ['businessDetails', 'PROPRIETORSHIP', { companyPan: '' }, true],
  ['businessDetails', 'PROPRIETORSHIP', { businessName: '' }, false],
  ['businessDetails', 'UNREGISTERED', { companyPan: '', businessName: '' }, true],
  ['bankAndCompanyDetails', 'PRIVATE', { gstin: '' }, true],
  ['bankAndCompanyDetails', 'LLP', { cin: '' }, false],
  ['bankAndCompanyDetails', 'TRUST', { cin: '' }, true],
];

test.each(cases)('%s of a %s business with %o is done: %s', (tab, type, changes, isFilled) => {
  expect(isTabFilled(createRecord(type, changes), tab)).toBe(isFilled);
});

test('what nobody has answered yet is no answer', () => {
  expect(isTabFilled(undefined, 'businessOverview')).toBe(false);
  const record = createRecord('PRIVATE', {});
  // An empty list and a null must not pass for the empty text that means "has none", or both tabs
  // would look filled before the merchant answers.
  const business = { ...record?.business, websites: [], gstin: { value: null } };
  const unanswered = { ...record, business } as unknown as ActivationData;
  expect(isTabFilled(unanswered, 'businessOverview')).toBe(false);
  expect(isTabFilled(unanswered, 'bankAndCompanyDetails')).toBe(false);
});

test('each field begins with its stored answer in one of the tabs', () => {
  const asked = Object.values(TAB_FIELDS).flat();
  // A field added to ACTIVATION_FIELDS but to no tab turns up here and fails the test. The names
  // are compared one by one because includes would not accept the wider field type.
  const forgotten = ACTIVATION_FIELDS.filter((field) => !asked.some((name) => name === field));
  // Only the guided onboarding asks for it.
  expect(forgotten).toEqual(['businessParentCategory']);
});

type Activation = Partial<NonNullable<NonNullable<ActivationData>['activation']>>;
const FIRST = ['businessOverview', 'businessDetails'];
const SECOND = ['bankAndCompanyDetails', 'documentUpload'];
/**
 * A match with its review flag at false reads as blocked, which keeps the SECOND tabs away despite
 * L1_COMPLETED.
 */
const BLOCKED = { isMatch: true, isUnderReview: false };

test.each<[Activation, boolean, string[]]>([
  [{}, true, FIRST],
  [{}, false, [...FIRST, 'contactDetails']],
  [{ milestone: 'L1_COMPLETED' }, true, [...FIRST, ...SECOND]],
  [{ milestone: 'L1_COMPLETED' }, false, [...FIRST, 'contactDetails', ...SECOND]],
  [{ milestone: 'L1_COMPLETED', dedupe: BLOCKED }, true, FIRST],
])('with %o, signed up by phone: %s, there are the tabs %j', (activation, viaMobile, tabs) => {
  const record = { activation } as ActivationData;
  expect(getOfferedTabs(record, viaMobile)).toEqual(tabs);
});
