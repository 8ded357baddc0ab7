import type { ClarificationFields } from '#/features/activation/fields/ActivationCard';
import { getAskedDocuments } from '#/features/activation/papers/askedProofs';
import type { ActivationField } from '#/features/activation/record/activationFields';
import {
  CARD_DOCUMENTS,
  type DocumentCard,
  getDocumentCards,
} from '#/features/activation/record/documentCards';
import {
  ADDRESS_PROOF_TYPES,
  DOCUMENT_KINDS,
  type DocumentKind,
  getProofKinds,
} from '#/features/activation/record/documentKinds';
import type { ActivationData } from '#/graphql/ActivationData';

type Card = {
  /** The card is shown if a reviewer asks about any of these. */
  questions: readonly (ActivationField | DocumentKind)[];
  /** Whether the card exists for this kind of business. */
  isOffered?: (record: ActivationData) => boolean;
};

const isRegistered = (record: ActivationData) => record?.business?.type?.value !== 'UNREGISTERED';

const createDocumentCard = (card: DocumentCard, questions = CARD_DOCUMENTS[card]): Card => ({
  questions,
  isOffered: (record) => getDocumentCards(record).includes(card),
});

const getAddressFields = (place: 'Registered' | 'Operation'): Card['questions'] => [
  `business${place}Address`,
  `business${place}State`,
  `business${place}City`,
  `business${place}Pin`,
];

/** The cards of the form in their order. */
const CARDS = {
  bankDetails: { questions: ['bankAccountNumber'] },
  companyDetails: { questions: ['cin', 'gstin'], isOffered: isRegistered },
  businessDetails: {
    questions: ['businessType', 'businessCategory', 'businessSubcategory', 'businessModel'],
  },
  websiteDetails: { questions: ['businessWebsite'] },
  businessAddress: { questions: getAddressFields('Registered'), isOffered: isRegistered },
  operationAddress: { questions: getAddressFields('Operation') },
  panDetails: {
    questions: ['companyPan', 'businessName', 'promoterPan', 'promoterPanName', 'billingLabel'],
  },
  addressProof: { questions: ADDRESS_PROOF_TYPES.flatMap(getProofKinds) },
  businessRegistration: createDocumentCard('businessRegistration'),
  businessProof: createDocumentCard('businessProof'),
  businessPan: { questions: ['businessPan'] },
  personalPan: createDocumentCard('personalPan'),
  form12a: createDocumentCard('allotmentLetter', ['form12a']),
  form80g: createDocumentCard('allotmentLetter', ['form80g']),
  additionalDocuments: createDocumentCard('additionalDocuments'),
  contactDetails: { questions: ['contactName', 'contactEmail', 'contactNumber'] },
} satisfies Record<string, Card>;

export type ClarificationCard = keyof typeof CARDS;

/** The cards that have something to ask, in their order. */
export function getClarificationCards(record: ActivationData, questions: ClarificationFields) {
  const cards = Object.entries(CARDS) as [ClarificationCard, Card][];
  return cards
    .filter(([, card]) => card.questions.some((name) => questions[name]))
    .filter(([, { isOffered }]) => isOffered?.(record) ?? true)
    .map(([name]) => name);
}

function getQuestionsOnCards(record: ActivationData, questions: ClarificationFields) {
  const names = getClarificationCards(record, questions).flatMap((card) => CARDS[card].questions);
  return Object.fromEntries(names.map((name) => [name, questions[name]]));
}

/**
 * What no card on show holds: the business has none for it, or hands in another proof of the same
 * thing. The merchant can only say something about it.
 */
export function getQuestionsAlone(
  record: ActivationData,
  questions: ClarificationFields,
): ClarificationFields {
  const onCards = getQuestionsOnCards(record, questions);
  const handedIn = getAskedDocuments(record, onCards);
  const isHeld = (name: string) =>
    name in onCards && !DOCUMENT_KINDS.some((kind) => kind === name && !handedIn.includes(kind));
  return Object.fromEntries(Object.entries(questions).filter(([name]) => !isHeld(name)));
}

/** The documents that the merchant has to upload, limited to those that a card on show can take. */
export function getWantedDocuments(record: ActivationData, questions: ClarificationFields) {
  const documents = getAskedDocuments(record, getQuestionsOnCards(record, questions));
  return questions.bankAccountNumber ? [...documents, 'cancelledCheque' as const] : documents;
}

/** As merchants count them: the sides of a document are one. */
export function countPapers(kinds: readonly DocumentKind[]) {
  return new Set(kinds.map((kind) => kind.replace(/(Front|Back)$/, ''))).size;
}
