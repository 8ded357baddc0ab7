/*
 * Checks which documents `getAskedDocuments` returns for a merchant in lending when a reviewer
 * asks for one or several.
 */
import { expect, test } from 'vitest';
import type { DocumentKind } from '#/features/activation/record/documentKinds';
import type { ActivationData } from '#/graphql/ActivationData';
import { getAskedDocuments } from './askedProofs';

const lender = {
  business: { category: { value: 'financial_services' }, subCategory: { value: 'lending' } },
} as ActivationData;

// In the third row the passport outranks the other address proofs, and as its back wasn't asked
// for, only the front remains. The last row shows that the result keeps the function's own order,
// not the reviewer's.
test.each([
  [['passportBack'], ['passportBack']],
  [['aadharFront'], ['aadharFront']],
  [['voterIdFront', 'voterIdBack', 'passportFront', 'aadharBack'], ['passportFront']],
  [['gstCertificate', 'msmeCertificate'], ['msmeCertificate']],
  [
    ['nbfcRegistrationCertificate', 'slaNbfcRegistrationCertificate'],
    ['nbfcRegistrationCertificate'],
  ],
  [['iataCertificate'], ['iataCertificate']],
  [['amfiCertificate', 'slaNbfcRegistrationCertificate'], ['slaNbfcRegistrationCertificate']],
  [
    ['form12a', 'form80g', 'businessPan'],
    ['businessPan', 'form12a', 'form80g'],
  ],
] satisfies [DocumentKind[], DocumentKind[]][])(
  'asked for %o, a merchant hands in %o',
  (asked, taken) => {
    // The text must not be empty, because only a truthy question counts as asked.
    const questions = Object.fromEntries(asked.map((kind) => [kind, 'Send it again']));
    expect(getAskedDocuments(lender, questions)).toEqual(taken);
  },
);
