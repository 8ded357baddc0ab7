import type { ActivationData } from '#/graphql/ActivationData';
import type { MerchantBusinessTypeEnum } from '#/graphql/generated/enums';
import {
  ADDITIONAL_DOCUMENTS_TYPES,
  ADDRESS_PROOF_TYPES,
  ALL_CERTIFICATES,
  BUSINESS_PROOF_TYPES,
  type DocumentKind,
  getProofKinds,
  type MerchantDocuments,
  type ProofType,
} from './documentKinds';

/** The cards on which a merchant proves what it has said about its business. */
export type DocumentCard =
  | 'businessProof'
  | 'businessRegistration'
  | 'businessPan'
  | 'personalPan'
  | 'allotmentLetter'
  | 'additionalDocuments';

type Merchant = ActivationData | undefined;

const ESIGNING: readonly MerchantBusinessTypeEnum[] = [
  'UNREGISTERED',
  'PROPRIETORSHIP',
  'PARTNERSHIP',
  'PUBLIC',
  'PRIVATE',
  'LLP',
  'HUF',
];
const CHARITIES: readonly MerchantBusinessTypeEnum[] = ['NGO', 'TRUST', 'SOCIETY'];

const LOWEST_DOUBTFUL_SCORE = 60;
const HIGHEST_DOUBTFUL_SCORE = 80;

const getType = (record: Merchant) => record?.business?.type?.value ?? undefined;

function hasUploaded(documents: MerchantDocuments | undefined, kind: DocumentKind) {
  return Boolean(documents?.[kind]?.values?.length);
}

/** Of several files of a kind, the last one stands for them: it is shown, replaced and removed. */
export const getStoredFile = (documents: MerchantDocuments | undefined, kind: DocumentKind) =>
  documents?.[kind]?.values.at(-1);

function hasUploadedBusinessProof(record: Merchant) {
  return BUSINESS_PROOF_TYPES.some(({ value }) => hasUploaded(record?.document, value));
}

/**
 * Some proprietors have submitted a registration in place of a proof of business, and still see its
 * card.
 */
function hasRegistrationForProof(record: Merchant) {
  return (
    !hasUploadedBusinessProof(record) &&
    hasUploaded(record?.document, 'businessRegistration') &&
    record?.activation?.isFormSubmitted === true
  );
}

/** The certificates among which the merchant chooses, if its line of business needs one. */
export function getAdditionalDocuments(record: Merchant) {
  const { category, subCategory } = record?.business ?? {};
  return ADDITIONAL_DOCUMENTS_TYPES[category?.value ?? '']?.[subCategory?.value ?? ''];
}

const isCardVisible: { [Card in DocumentCard]: (record: Merchant) => boolean } = {
  businessProof: (record) =>
    getType(record) === 'PROPRIETORSHIP' && !hasRegistrationForProof(record),
  businessRegistration: (record) =>
    Boolean(record) &&
    getType(record) !== 'UNREGISTERED' &&
    (getType(record) !== 'PROPRIETORSHIP' || hasRegistrationForProof(record)),
  businessPan: (record) =>
    getType(record) !== 'UNREGISTERED' && getType(record) !== 'PROPRIETORSHIP',
  personalPan: (record) => getType(record) === 'PROPRIETORSHIP',
  allotmentLetter: (record) => CHARITIES.some((type) => type === getType(record)),
  additionalDocuments: (record) =>
    getType(record) !== 'UNREGISTERED' && getAdditionalDocuments(record) !== undefined,
};

const CARDS = Object.keys(isCardVisible) as DocumentCard[];

/** The cards that the merchant has to fill, besides the proof of address that everybody needs. */
export const getDocumentCards = (record: Merchant) =>
  CARDS.filter((card) => isCardVisible[card](record));

export const isEsignAadhaarCardVisible = (record: Merchant) =>
  ESIGNING.some((type) => type === getType(record));

export const isAadhaarVerified = (record: Merchant) =>
  record?.stakeholder?.aadharEsignStatus === 'VERIFIED';

/**
 * Whether the account holder's name resembles the merchant's too little to be accepted and too much
 * to be refused.
 */
export function isBankVerificationCardVisible(record: Merchant) {
  const score = record?.bank?.fuzzyScore ?? 0;
  return score > LOWEST_DOUBTFUL_SCORE && score <= HIGHEST_DOUBTFUL_SCORE;
}

/** Whether any card on show takes files, whose formats are then explained. */
export function isDocumentUploadFormatDescriptionVisible(
  record: Merchant,
  aadhaarNotLinked: boolean,
) {
  return (
    aadhaarNotLinked || !isEsignAadhaarCardVisible(record) || getDocumentCards(record).length > 0
  );
}

/** The documents that each card accepts; one of them completes it. */
export const CARD_DOCUMENTS: { [Card in DocumentCard]: readonly DocumentKind[] } = {
  businessProof: BUSINESS_PROOF_TYPES.map(({ value }) => value),
  businessRegistration: ['businessRegistration'],
  businessPan: ['businessPan'],
  personalPan: ['personalPan'],
  allotmentLetter: ['form12a', 'form80g'],
  additionalDocuments: [...new Set(ALL_CERTIFICATES.map(({ value }) => value))],
};

export function isDocumentCardFilled(record: Merchant, card: DocumentCard) {
  return CARD_DOCUMENTS[card].some((kind) => hasUploaded(record?.document, kind));
}

const isProofUploaded = (record: Merchant, proof: ProofType) =>
  getProofKinds(proof).every((kind) => hasUploaded(record?.document, kind));

export const hasUploadedAddressProof = (record: Merchant) =>
  ADDRESS_PROOF_TYPES.some((proof) => isProofUploaded(record, proof));

/** The proof that a card offers first: the one that was handed in, if there is any. */
export function getDefaultSelectedDocument<Proofs extends readonly [ProofType, ...ProofType[]]>(
  record: Merchant,
  proofs: Proofs,
): Proofs[number] {
  return proofs.find((proof) => isProofUploaded(record, proof)) ?? proofs[0];
}
