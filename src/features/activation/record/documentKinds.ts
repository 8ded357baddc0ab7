/*
 * Fixes which documents a merchant's record can hold and groups them by what they prove: address,
 * business, bank account or standing with a regulator. The kinds are derived from the GraphQL
 * record, so a name in these lists that the schema doesn't know fails to compile. A choice in a
 * form is a `value`; `getProofKinds` turns it into the documents to ask for, which are two for an
 * address and one otherwise. The certificate lists are looked up by business category, then
 * sub-category, and `ALL_CERTIFICATES` flattens that table.
 */
import type { ActivationData } from '#/graphql/ActivationData';

/**
 * Only the record itself is stripped of null here; the documents in it may still be null, so users
 * of this type have to check.
 */
export type MerchantDocuments = NonNullable<ActivationData>['document'];
/**
 * The inner `NonNullable` is needed because `keyof` of a type that may be null has no keys.
 * `__typename` is GraphQL's own marker and names no document.
 */
export type DocumentKind = Exclude<keyof NonNullable<MerchantDocuments>, '__typename'>;

/** The documents about which a reviewer can ask. */
export const DOCUMENT_KINDS = [
  'aadharFront',
  'aadharBack',
  'passportFront',
  'passportBack',
  'voterIdFront',
  'voterIdBack',
  'gstCertificate',
  'msmeCertificate',
  'shopEstablishmentCertificate',
  'cancelledCheque',
  'bankStatement',
  'businessRegistration',
  'businessPan',
  'personalPan',
  'form12a',
  'form80g',
  'amfiCertificate',
  'slaAmfiCertificate',
  'nbfcRegistrationCertificate',
  'slaNbfcRegistrationCertificate',
  'irdaiRegistrationCertificate',
  'slaIrdaiRegistrationCertificate',
  'ffmcLicense',
  'slaFfmcLicense',
  'sebiRegistrationCertificate',
  'slaSebiRegistrationCertificate',
  'iataCertificate',
  'slaIataCertificate',
  'affiliationCertificate',
] as const satisfies readonly DocumentKind[];

/** Each stands for two documents, a front and a back. */
export const ADDRESS_PROOF_TYPES = [
  { value: 'aadhar', label: 'Aadhaar' },
  { value: 'passport', label: 'Passport' },
  { value: 'voterId', label: 'Voter Id' },
] as const;

/** What a merchant can choose to prove something by. */
export type ProofType = { value: DocumentKind | (typeof ADDRESS_PROOF_TYPES)[number]['value'] };

/** An address is proved by two documents, anything else by one. */
export const getProofKinds = ({ value }: ProofType): DocumentKind[] =>
  value === 'aadhar' || value === 'passport' || value === 'voterId'
    ? [`${value}Front`, `${value}Back`]
    : [value];

/**
 * The values are document kinds themselves, so `getProofKinds` gives one back as it is:
 * 'gstCertificate' becomes ['gstCertificate']. `satisfies` checks the names while `as const` keeps
 * them as literal types.
 */
export const BUSINESS_PROOF_TYPES = [
  { value: 'gstCertificate', label: 'GST Certificate' },
  { value: 'msmeCertificate', label: 'MSME Certificate' },
  { value: 'shopEstablishmentCertificate', label: 'Shop Establishment Act Certificate' },
] as const satisfies readonly { value: DocumentKind; label: string }[];

export const BANK_PROOF_TYPES = [
  { value: 'cancelledCheque', label: 'Cancelled Cheque' },
  { value: 'bankStatement', label: 'Bank Statement' },
] as const satisfies readonly { value: DocumentKind; label: string }[];

/**
 * 'bankVerificationLetter' is a kind of the schema but isn't among `DOCUMENT_KINDS`, so code that
 * goes through that list doesn't meet it.
 */
export const BANK_VERIFICATION_PROOF_TYPES = [
  { value: 'cancelledCheque', label: 'Photo of cancelled cheque' },
  {
    value: 'bankVerificationLetter',
    label: 'Letter/email from branch manager confirming the account',
  },
] as const satisfies readonly { value: DocumentKind; label: string }[];

export type Certificate = { value: DocumentKind; label: string };
/**
 * A list with at least one entry: an empty one doesn't compile, and the first entry can be read
 * without a check for undefined.
 */
type Certificates = readonly [Certificate, ...Certificate[]];

const AMFI: Certificates = [
  { value: 'amfiCertificate', label: 'AMFI Certificate' },
  {
    value: 'slaAmfiCertificate',
    label: 'Service Level Agreement with an AMFI Certified Company',
  },
];
/**
 * Stands under both 'lending' and 'nbfc', so its two entries are in `ALL_CERTIFICATES` twice.
 */
const NBFC: Certificates = [
  { value: 'nbfcRegistrationCertificate', label: 'NBFC Registration Certificate' },
  {
    value: 'slaNbfcRegistrationCertificate',
    label: 'Service Level Agreement with a NBFC Certified Company',
  },
];
const IRDAI: Certificates = [
  { value: 'irdaiRegistrationCertificate', label: 'IRDAI Registration Certificate' },
  {
    value: 'slaIrdaiRegistrationCertificate',
    label: 'Service Level Agreement with an IRDA Certified Company',
  },
];
const FFMC: Certificates = [
  { value: 'ffmcLicense', label: 'FFMC License' },
  { value: 'slaFfmcLicense', label: 'Service Level Agreement with a FFMC Certified Company' },
];
/**
 * Four sub-categories share this list, which alone puts eight entries into `ALL_CERTIFICATES`. In
 * all there are 27 entries for 13 different kinds, so whoever needs each kind once has to remove
 * the repeats.
 */
const SEBI: Certificates = [
  { value: 'sebiRegistrationCertificate', label: 'SEBI Registration Certificate' },
  {
    value: 'slaSebiRegistrationCertificate',
    label: 'Service Level Agreement with a SEBI Certified Company',
  },
];
const IATA: Certificates = [
  { value: 'iataCertificate', label: 'IATA Certificate' },
  {
    value: 'slaIataCertificate',
    label: 'Service Level Agreement with an IATA Certified Company',
  },
];
/**
 * There is no agreement to show instead, so the list has a single entry.
 */
const AFFILIATION: Certificates = [
  { value: 'affiliationCertificate', label: 'Affiliation Certificate' },
];

/** What businesses under a regulator have to show as well, by category and sub-category. */
export const ADDITIONAL_DOCUMENTS_TYPES: Readonly<
  Record<string, Readonly<Record<string, Certificates>>>
> = {
  financial_services: {
    mutual_fund: AMFI,
    lending: NBFC,
    insurance: IRDAI,
    nbfc: NBFC,
    forex: FFMC,
    securities: SEBI,
    commodities: SEBI,
    financial_advisor: SEBI,
    trading: SEBI,
  },
  tours_and_travel: { aviation: IATA, ota: IATA, travel_agency: IATA },
  education: { college: AFFILIATION, schools: AFFILIATION, university: AFFILIATION },
};

/** Of all businesses. Some are there several times. */
export const ALL_CERTIFICATES = Object.values(ADDITIONAL_DOCUMENTS_TYPES).flatMap((certificates) =>
  Object.values(certificates).flat(),
);
