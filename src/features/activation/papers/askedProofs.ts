import type { ClarificationFields } from '#/features/activation/fields/ActivationCard';
import { getAdditionalDocuments } from '#/features/activation/record/documentCards';
import {
  ADDRESS_PROOF_TYPES,
  ALL_CERTIFICATES,
  BUSINESS_PROOF_TYPES,
  type DocumentKind,
  getProofKinds,
  type ProofType,
} from '#/features/activation/record/documentKinds';
import type { ActivationData } from '#/graphql/ActivationData';

// Where a reviewer asks for several proofs of one thing, the merchant hands in the first of these.
const [AADHAAR, PASSPORT, VOTER_ID] = ADDRESS_PROOF_TYPES;
const ADDRESS_PROOFS = [PASSPORT, VOTER_ID, AADHAAR];
const BUSINESS_PROOFS = [...BUSINESS_PROOF_TYPES].reverse();

type Questions = ClarificationFields | undefined;

const findAsked = <Proof extends ProofType>(proofs: readonly Proof[], questions: Questions) =>
  proofs.find((proof) => getProofKinds(proof).some((kind) => questions?.[kind]));

export const findAskedAddressProof = (questions: Questions) => findAsked(ADDRESS_PROOFS, questions);

export const findAskedBusinessProof = (questions: Questions) =>
  findAsked(BUSINESS_PROOFS, questions);

/** A reviewer may also ask for one that the merchant's line of business doesn't need. */
export const findAskedCertificate = (record: ActivationData, questions: Questions) =>
  findAsked([...(getAdditionalDocuments(record) ?? []), ...ALL_CERTIFICATES], questions);

const SINGLE_DOCUMENTS: readonly DocumentKind[] = [
  'businessRegistration',
  'businessPan',
  'personalPan',
  'form12a',
  'form80g',
];

/** Of the documents that a reviewer asks for, those that the merchant can hand in. */
export function getAskedDocuments(record: ActivationData, questions: ClarificationFields) {
  const proofs = [
    findAskedAddressProof(questions),
    findAskedBusinessProof(questions),
    findAskedCertificate(record, questions),
  ];
  const kinds = proofs.flatMap((proof) => (proof ? getProofKinds(proof) : []));
  return [...SINGLE_DOCUMENTS, ...kinds].filter((kind) => questions[kind]);
}
