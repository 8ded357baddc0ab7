import { mixed, object, string } from 'yup';
import { AADHAAR_FIELDS, createAadhaarRules } from '#/features/activation/aadhaar/aadhaarRules';
import { GSTIN } from '#/features/activation/fields/companyRules';
import {
  type ActivationUpdate,
  readStoredValue,
} from '#/features/activation/record/activationFields';
import { isL1Submitted } from '#/features/activation/record/activationRecord';
import { isTabFilled } from '#/features/activation/record/activationTabs';
import {
  CARD_DOCUMENTS,
  getDocumentCards,
  getStoredFile,
  hasUploadedAddressProof,
  isAadhaarVerified,
  isDocumentCardFilled,
  isEsignAadhaarCardVisible,
} from '#/features/activation/record/documentCards';
import { ADDRESS_PROOF_TYPES, getProofKinds } from '#/features/activation/record/documentKinds';
import type { ActivationData } from '#/graphql/ActivationData';
import type { Translate } from '#/i18n/i18n';
import { ONBOARDING_CONSENT_URLS } from './legalPages';

const SHORTEST_SHOP_NUMBER = 8;
const LONGEST_SHOP_NUMBER = 20;

/** How a merchant proves its address. */
type AddressAnswer = { isEsignOn: boolean; aadhaarNotLinked: boolean };

export function readDocumentForm(record: ActivationData) {
  return {
    ...AADHAAR_FIELDS,
    gstNumber: String(readStoredValue(record, 'gstin') ?? ''),
    shopEstablishmentNumber: record?.business?.shopEstablishment?.number?.value ?? '',
  };
}

type DocumentForm = ReturnType<typeof readDocumentForm>;

/** The number that has to come with the chosen proof of business. */
export function getAskedNumber(record: ActivationData, businessProof: string) {
  if (!getDocumentCards(record).includes('businessProof')) return null;
  if (businessProof === 'gstCertificate' && !readStoredValue(record, 'gstin')) return 'gstNumber';
  const { isVerifiableZone } = record?.business?.shopEstablishment ?? {};
  return businessProof === 'shopEstablishmentCertificate' && isVerifiableZone
    ? 'shopEstablishmentNumber'
    : null;
}

type AskedNumber = ReturnType<typeof getAskedNumber>;

type Gaps = {
  askedNumber: AskedNumber;
  missingPapers?: readonly string[];
  /** Whether the merchant still has to prove its e-mail address. */
  isEmailAwaited?: boolean;
};

export function createDocumentRules(t: Translate, gaps: Gaps) {
  const { askedNumber, missingPapers = [], isEmailAwaited } = gaps;
  const paper = mixed().required(t('activation.required'));
  const number = string().trim().required(t('activation.required'));
  const shopNumberLength = t('documentUpload.shopEstablishmentValidationMessage');
  return object({
    ...Object.fromEntries(missingPapers.map((name) => [name, paper])),
    ...createAadhaarRules(t),
    ...(isEmailAwaited && {
      contactEmail: mixed().required(t('activation.emailNotVerifiedError')),
    }),
    ...(askedNumber === 'gstNumber' && {
      gstNumber: number.matches(GSTIN, t('bankDetailsSchema.gstinLength')),
    }),
    ...(askedNumber === 'shopEstablishmentNumber' && {
      shopEstablishmentNumber: number
        .min(SHORTEST_SHOP_NUMBER, shopNumberLength)
        .max(LONGEST_SHOP_NUMBER, shopNumberLength),
    }),
  });
}

/** Which cards ask for a proof of address: the one for Aadhaar, the one for documents, or both. */
export function getAddressCards(record: ActivationData, answer: AddressAnswer) {
  const canSign =
    isEsignAadhaarCardVisible(record) && (answer.isEsignOn || isAadhaarVerified(record));
  return { aadhaar: canSign, document: !canSign || answer.aadhaarNotLinked };
}

const isAddressProved = (record: ActivationData, answer: AddressAnswer) =>
  getAddressCards(record, answer).document
    ? hasUploadedAddressProof(record)
    : isAadhaarVerified(record);

const findMissingCards = (record: ActivationData) =>
  getDocumentCards(record).filter((card) => !isDocumentCardFilled(record, card));

/** As merchants count them: the sides of a document are one, and so are the ways to prove an address. */
export function countMissingPapers(record: ActivationData, answer: AddressAnswer) {
  return findMissingCards(record).length + (isAddressProved(record, answer) ? 0 : 1);
}

/** What is still to be given on the tab, by the names of documents and fields. */
export function findMissingPapers(record: ActivationData, answer: AddressAnswer) {
  const documents = findMissingCards(record).flatMap((card) => CARD_DOCUMENTS[card]);
  if (isAddressProved(record, answer)) return documents;
  const address = getAddressCards(record, answer).document
    ? ADDRESS_PROOF_TYPES.flatMap(getProofKinds).filter(
        (kind) => !getStoredFile(record?.document, kind),
      )
    : Object.keys(AADHAAR_FIELDS);
  return [...documents, ...address];
}

const TABS_BEFORE_REVIEW = [
  'contactDetails',
  'businessOverview',
  'businessDetails',
  'bankAndCompanyDetails',
  'documentUpload',
] as const;

/**
 * The tabs that have to be filled before the company can look at the merchant. The last one of the
 * first half is also where that is submitted.
 */
export function findMissingTabs(
  record: ActivationData,
  answer: AddressAnswer & { isSignupViaMobile: boolean },
) {
  const lastOfL1 = answer.isSignupViaMobile ? 'businessDetails' : 'contactDetails';
  return TABS_BEFORE_REVIEW.filter((tab) => {
    if (tab === 'contactDetails' && answer.isSignupViaMobile) return false;
    return (
      !isTabFilled(record, tab) ||
      (tab === lastOfL1 && !isL1Submitted(record)) ||
      (tab === 'documentUpload' && !isAddressProved(record, answer))
    );
  });
}

/** What goes out as a merchant asks to be reviewed, besides what its record holds already. */
export function getKycSubmission(
  record: ActivationData,
  { isEsignOn, aadhaarNotLinked }: AddressAnswer,
  number: { asked: AskedNumber; values: DocumentForm },
): ActivationUpdate {
  const value = number.asked && { value: number.values[number.asked].trim() };
  return {
    consent: { consent: true, consentData: ONBOARDING_CONSENT_URLS },
    ...(isEsignAadhaarCardVisible(record) && {
      stakeholder: { isAadharLinked: isEsignOn && !aadhaarNotLinked },
    }),
    ...(value && {
      business:
        number.asked === 'gstNumber' ? { gstin: value } : { shopEstablishment: { number: value } },
    }),
  };
}
