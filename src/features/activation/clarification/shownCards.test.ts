/*
 * Pins down which form cards a set of reviewer questions opens, which documents those cards then
 * want, and which questions are left without a card. The table puts one record and one set of
 * questions through all three functions, so a row shows how cards, documents and leftovers fit
 * together. Two more tests hold the cards against the list of activation fields and check how the
 * sides of a document are counted.
 */
import { expect, test } from 'vitest';
import { ACTIVATION_FIELDS } from '#/features/activation/record/activationFields';
import type { DocumentKind } from '#/features/activation/record/documentKinds';
import type { ActivationData } from '#/graphql/ActivationData';
import type { MerchantBusinessTypeEnum } from '#/graphql/generated/enums';
import {
  type ClarificationCard,
  countPapers,
  getClarificationCards,
  getQuestionsAlone,
  getWantedDocuments,
} from './shownCards';

// A row holds the business type, the names asked about, the cards, the documents and, if there are
// any, the questions left alone. Cards follow the order of the form, not of the questions:
// contactName is asked before bankAccountNumber, yet bankDetails comes first.
test.each<[MerchantBusinessTypeEnum, string[], ClarificationCard[], DocumentKind[], string[]?]>([
  ['PRIVATE', ['contactNumber'], ['contactDetails'], []],
  [
    'PRIVATE',
    ['contactName', 'bankAccountNumber'],
    ['bankDetails', 'contactDetails'],
    ['cancelledCheque'],
  ],
  ['PRIVATE', ['cin', 'businessRegisteredPin'], ['companyDetails', 'businessAddress'], []],
  ['UNREGISTERED', ['cin', 'businessRegisteredPin'], [], [], ['cin', 'businessRegisteredPin']],
  ['UNREGISTERED', ['cin', 'contactNumber'], ['contactDetails'], [], ['cin']],
  [
    'PRIVATE',
    ['voterIdFront', 'passportBack'],
    ['addressProof'],
    ['passportBack'],
    ['voterIdFront'],
  ],
  ['TRUST', ['form80g', 'form12a'], ['form12a', 'form80g'], ['form12a', 'form80g']],
  [
    'PRIVATE',
    ['form12a', 'personalPan', 'businessPan'],
    ['businessPan'],
    ['businessPan'],
    ['form12a', 'personalPan'],
  ],
  [
    'PROPRIETORSHIP',
    ['personalPan', 'gstCertificate'],
    ['businessProof', 'personalPan'],
    ['personalPan', 'gstCertificate'],
  ],
])('a %s business that is asked about %j', (type, asked, cards, documents, alone = []) => {
  const record = { business: { type: { value: type } } } as ActivationData;
  // The text itself doesn't matter, but it must not be empty, since a card opens only for a truthy
  // question.
  const questions = Object.fromEntries(asked.map((name) => [name, 'Why?']));
  expect(getClarificationCards(record, questions)).toEqual(cards);
  expect(getWantedDocuments(record, questions)).toEqual(documents);
  expect(Object.keys(getQuestionsAlone(record, questions))).toEqual(alone);
});

/** What is asked of an account stands above its number; nobody asks about the parent category. */
const WITHOUT_A_PLACE = ['beneficiaryName', 'ifsc', 'businessParentCategory'];

test('each field that a reviewer may ask about has its card', () => {
  const record = { business: { type: { value: 'PRIVATE' } } } as ActivationData;
  // Asks about one field at a time, so that a field can't hide behind the card of another. PRIVATE
  // counts as registered, which keeps the company and registered address cards on offer.
  const hidden = ACTIVATION_FIELDS.filter(
    (field) => getClarificationCards(record, { [field]: 'Why?' }).length === 0,
  );
  // Both lists are sorted because toEqual also compares order. A new activation field fails here
  // until it has a card or is listed above.
  expect(hidden.sort()).toEqual(WITHOUT_A_PLACE.sort());
});

test('merchants count documents, not their sides', () => {
  expect(countPapers([])).toBe(0);
  // Both passport sides shorten to "passport" and cancelledCheque stays as it is, which makes two.
  expect(countPapers(['passportFront', 'passportBack', 'cancelledCheque'])).toBe(2);
});
