/*
 * Checks which document cards a business sees, when its documents are complete, which proof a card
 * offers first and when a bank account needs a proof. The records are built from a business type
 * and a few facts, and completeness is tested through isTabFilled, so the link between tabs and
 * cards is covered too.
 */
import { expect, test } from 'vitest';
import type { ActivationData } from '#/graphql/ActivationData';
import type { MerchantBusinessTypeEnum } from '#/graphql/generated/enums';
import { isTabFilled } from './activationTabs';
import {
  getDefaultSelectedDocument,
  getDocumentCards,
  isBankVerificationCardVisible,
} from './documentCards';
import { ADDRESS_PROOF_TYPES, type DocumentKind } from './documentKinds';

type Facts = {
  uploads?: DocumentKind[];
  isFormSubmitted?: boolean;
  category?: string;
  subCategory?: string;
};

/**
 * Each kind in uploads gets one file; kinds left out have no entry and count as not uploaded.
 */
function createRecord(type: MerchantBusinessTypeEnum, facts: Facts = {}) {
  const { uploads = [], isFormSubmitted = false, category, subCategory } = facts;
  return {
    activation: { isFormSubmitted },
    business: {
      type: { value: type },
      category: { value: category },
      subCategory: { value: subCategory },
    },
    document: Object.fromEntries(uploads.map((kind) => [kind, { values: [{ id: kind }] }])),
  } as unknown as ActivationData;
}

const finance = { category: 'financial_services', subCategory: 'trading' };

// A proprietor's registration replaces the proof of business only after the form is submitted and
// while no real proof is uploaded. In the last row msmeCertificate is such a proof, so
// businessProof comes back.
test.each([
  ['UNREGISTERED', finance, []],
  ['PRIVATE', {}, ['businessRegistration', 'businessPan']],
  ['PRIVATE', finance, ['businessRegistration', 'businessPan', 'additionalDocuments']],
  ['TRUST', {}, ['businessRegistration', 'businessPan', 'allotmentLetter']],
  ['PROPRIETORSHIP', {}, ['businessProof', 'personalPan']],
  ['PROPRIETORSHIP', { uploads: ['businessRegistration'] }, ['businessProof', 'personalPan']],
  [
    'PROPRIETORSHIP',
    { uploads: ['businessRegistration'], isFormSubmitted: true },
    ['businessRegistration', 'personalPan'],
  ],
  [
    'PROPRIETORSHIP',
    { uploads: ['businessRegistration', 'msmeCertificate'], isFormSubmitted: true },
    ['businessProof', 'personalPan'],
  ],
] satisfies [MerchantBusinessTypeEnum, Facts, string[]][])(
  'a %s business with %o sees %o',
  (type, facts, cards) => {
    // Both sides are sorted because the order of the cards doesn't matter here.
    expect(getDocumentCards(createRecord(type, facts)).sort()).toEqual(cards.sort());
  },
);

test('the documents are done when each card has one of its own', () => {
  const uploads: DocumentKind[] = ['businessRegistration', 'businessPan'];
  expect(isTabFilled(createRecord('PRIVATE', { uploads }), 'documentUpload')).toBe(true);
  expect(isTabFilled(createRecord('TRUST', { uploads }), 'documentUpload')).toBe(false);
  // A TRUST also sees allotmentLetter, which form12a or form80g completes; one of them is enough.
  const trust = createRecord('TRUST', { uploads: [...uploads, 'form80g'] });
  expect(isTabFilled(trust, 'documentUpload')).toBe(true);
});

test('a card offers first what was handed in, both sides of it', () => {
  const choose = (uploads: DocumentKind[]) =>
    getDefaultSelectedDocument(createRecord('PRIVATE', { uploads }), ADDRESS_PROOF_TYPES).value;
  // The front alone doesn't make a passport complete, so the choice falls back to the first proof
  // in the list.
  expect(choose(['passportFront'])).toBe('aadhar');
  expect(choose(['passportFront', 'passportBack'])).toBe('passport');
});

// The lower bound is excluded and the upper one included: 60 needs no proof, 61 and 80 do, 81
// doesn't.
test.each([
  [0, false],
  [60, false],
  [61, true],
  [80, true],
  [81, false],
])('an account name that matches by %i needs a proof: %s', (fuzzyScore, isAsked) => {
  const record = { bank: { fuzzyScore } } as ActivationData;
  expect(isBankVerificationCardVisible(record)).toBe(isAsked);
});
