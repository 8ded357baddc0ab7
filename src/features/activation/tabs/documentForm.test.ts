/*
 * Checks how the documents tab decides what a merchant still has to give and what a submission
 * contains. Small made-up records go through the exported functions, mostly in tables that vary
 * the business type, the stored facts and the answers about Aadhaar. Expected errors are
 * translation keys, since the translator used here returns its key.
 */
import { expect, test } from 'vitest';
import type { ActivationData } from '#/graphql/ActivationData';
import type { MerchantBusinessTypeEnum } from '#/graphql/generated/enums';
import type { Translate } from '#/i18n/i18n';
import { findErrors } from '#/shared/forms/findErrors';
import {
  createDocumentRules,
  findMissingTabs,
  getAddressCards,
  getAskedNumber,
  getKycSubmission,
  readDocumentForm,
} from './documentForm';

/**
 * What a test may say of a record; whatever is left out counts as not verified, not uploaded or
 * not stored.
 */
type Facts = {
  isVerified?: boolean;
  uploads?: string[];
  gstin?: string;
  isVerifiableZone?: boolean;
};

/**
 * Holds only the parts that these tests need, hence the cast. Each upload becomes a document with
 * one file, whose id is the name of its kind.
 */
function createRecord(type: MerchantBusinessTypeEnum, facts: Facts = {}) {
  const { isVerified = false, uploads = [], gstin, isVerifiableZone } = facts;
  return {
    business: {
      type: { value: type },
      gstin: { value: gstin },
      shopEstablishment: { isVerifiableZone },
    },
    stakeholder: { aadharEsignStatus: isVerified ? 'VERIFIED' : null },
    document: Object.fromEntries(uploads.map((kind) => [kind, { values: [{ id: kind }] }])),
  } as unknown as ActivationData;
}

/**
 * Both sides are needed: a table row below pairs passportFront with voterIdBack, and those two
 * halves prove nothing.
 */
const PASSPORT = ['passportFront', 'passportBack'];
const on = { isEsignOn: true, aadhaarNotLinked: false };
const notLinked = { isEsignOn: true, aadhaarNotLinked: true };
const off = { isEsignOn: false, aadhaarNotLinked: false };

// Uploads count only while the document card is shown, and a verified Aadhaar only while it is
// not. With the signing on and Aadhaar not linked both cards appear, and then the upload decides.
// A finished verification keeps the Aadhaar card in view even with the signing off, and TRUST gets
// the document card although it is verified.
test.each([
  ['UNREGISTERED', on, {}, 'aadhaar', false],
  ['UNREGISTERED', on, { uploads: PASSPORT }, 'aadhaar', false],
  ['UNREGISTERED', on, { isVerified: true }, 'aadhaar', true],
  ['UNREGISTERED', notLinked, { isVerified: true }, 'aadhaar document', false],
  ['UNREGISTERED', notLinked, { uploads: PASSPORT }, 'aadhaar document', true],
  ['UNREGISTERED', off, { uploads: ['passportFront', 'voterIdBack'] }, 'document', false],
  ['UNREGISTERED', off, { uploads: PASSPORT }, 'document', true],
  ['UNREGISTERED', off, { isVerified: true }, 'aadhaar', true],
  ['TRUST', on, { isVerified: true }, 'document', false],
] satisfies [MerchantBusinessTypeEnum, typeof on, Facts, string, boolean][])(
  '%s with %o and %o proves its address by %s; done: %s',
  (type, answer, facts, cards, isProved) => {
    const record = createRecord(type, facts);
    // The names come in the order of the returned object, so two visible cards read "aadhaar
    // document".
    const shown = Object.entries(getAddressCards(record, answer)).filter(([, isShown]) => isShown);
    expect(shown.map(([card]) => card).join(' ')).toBe(cards);
    // The way of signing up has no effect on the documentUpload tab; it is given because the
    // function requires it.
    const missing = findMissingTabs(record, { ...answer, isSignupViaMobile: true });
    expect(missing.includes('documentUpload')).toBe(!isProved);
  },
);

test('who signed up by phone is not asked for contact details', () => {
  const record = createRecord('UNREGISTERED');
  // The order counts, as toEqual compares arrays item by item.
  const rest = ['businessOverview', 'businessDetails', 'bankAndCompanyDetails', 'documentUpload'];
  expect(findMissingTabs(record, { ...on, isSignupViaMobile: true })).toEqual(rest);
  expect(findMissingTabs(record, { ...on, isSignupViaMobile: false })).toEqual([
    'contactDetails',
    ...rest,
  ]);
});

test.each([
  [null, true],
  ['P2PM', true],
  ['L1_COMPLETED', false],
])('after %s the tab that submits the first half is missing: %s', (milestone, isMissing) => {
  // The contact person is complete, so the milestone alone decides whether contactDetails is
  // missing. Without a sign-up by phone that tab is the one that submits the first half.
  const record = {
    ...createRecord('TRUST'),
    activation: { milestone },
    contactPerson: {
      name: { value: 'Asha Rao' },
      email: { value: 'asha@loom.example' },
      phone: { value: { number: '9876543210' } },
    },
  } as unknown as ActivationData;
  const missing = findMissingTabs(record, { ...on, isSignupViaMobile: false });
  expect(missing.includes('contactDetails')).toBe(isMissing);
});

// A number is asked for only if the record has a businessProof card, which PRIVATE lacks. A GST
// certificate needs its number unless one is stored, and a shop certificate needs one only in a
// verifiable zone.
test.each([
  ['PROPRIETORSHIP', {}, 'gstCertificate', 'gstNumber'],
  ['PROPRIETORSHIP', { gstin: '29ABCDE1234F1Z5' }, 'gstCertificate', null],
  ['PROPRIETORSHIP', {}, 'shopEstablishmentCertificate', null],
  [
    'PROPRIETORSHIP',
    { isVerifiableZone: true },
    'shopEstablishmentCertificate',
    'shopEstablishmentNumber',
  ],
  ['PROPRIETORSHIP', {}, 'msmeCertificate', null],
  ['PRIVATE', {}, 'gstCertificate', null],
] satisfies [MerchantBusinessTypeEnum, Facts, string, string | null][])(
  '%s with %o that shows its %s also gives its %s',
  (type, facts, proof, number) => {
    expect(getAskedNumber(createRecord(type, facts), proof)).toBe(number);
  },
);

// The second GSTIN has all 15 characters and fails for its X in place of Z. Blanks and small
// letters are accepted, and a shop number of 7 characters is one short of the minimum of 8.
test.each([
  ['gstNumber', '', 'activation.required'],
  ['gstNumber', '29ABCDE1234F1X5', 'bankDetailsSchema.gstinLength'],
  ['gstNumber', ' 29abcde1234f1z5 ', undefined],
  ['shopEstablishmentNumber', '1234567', 'documentUpload.shopEstablishmentValidationMessage'],
  ['shopEstablishmentNumber', '12345678', undefined],
] as const)('as %s, "%s" is told: %s', (name, text, error) => {
  const values = { ...readDocumentForm(createRecord('PROPRIETORSHIP')), [name]: text };
  const t = ((key: string) => key) as Translate;
  // The same text is judged twice: once with its number asked for, and once with none, where the
  // field has no rule and so gets no error.
  expect(findErrors(createDocumentRules(t, { askedNumber: name }), values)[name]).toBe(error);
  expect(findErrors(createDocumentRules(t, { askedNumber: null }), values)[name]).toBeUndefined();
});

test('a submission says how the address is proved, and which number was asked for', () => {
  const values = {
    ...readDocumentForm(createRecord('PROPRIETORSHIP')),
    gstNumber: '29ABCDE1234F1Z5 ',
    shopEstablishmentNumber: 'SHOP1234',
  };
  const submit = (
    type: MerchantBusinessTypeEnum,
    answer: typeof on,
    asked: ReturnType<typeof getAskedNumber>,
  ) => {
    // The consent belongs to each submission and is checked here, so the cases below compare only
    // the rest.
    const { consent, ...rest } = getKycSubmission(createRecord(type), answer, { asked, values });
    expect(consent?.consentData.map((page) => page.type)).toEqual([
      'Privacy Policy',
      'Service Agreement',
      'Terms and Conditions',
    ]);
    return rest;
  };
  // TRUST has no Aadhaar card to show, so nothing is said about a link to Aadhaar.
  expect(submit('TRUST', on, null)).toEqual({});
  expect(submit('PRIVATE', on, null)).toEqual({ stakeholder: { isAadharLinked: true } });
  expect(submit('PRIVATE', off, null)).toEqual({ stakeholder: { isAadharLinked: false } });
  // The blank typed after the number is trimmed off before it is sent.
  expect(submit('PROPRIETORSHIP', notLinked, 'gstNumber')).toEqual({
    stakeholder: { isAadharLinked: false },
    business: { gstin: { value: '29ABCDE1234F1Z5' } },
  });
  // Both numbers are filled in, and the one asked for is sent. toMatchObject lets the stakeholder
  // part go unmentioned.
  expect(submit('PROPRIETORSHIP', notLinked, 'shopEstablishmentNumber')).toMatchObject({
    business: { shopEstablishment: { number: { value: 'SHOP1234' } } },
  });
});
