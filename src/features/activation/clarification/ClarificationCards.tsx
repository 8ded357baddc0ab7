/*
 * Shows a merchant the questions that reviewers have asked, each inside the card that holds the
 * matching field or document. `getClarificationCards` picks the cards and their order from the
 * record and the questions, and `getQuestionsAlone` returns the questions that belong to none of
 * them. Those are gathered in one extra card at the end, which appears only if there is at least
 * one. Both lookups get the same record and questions, so the two parts of the page stay in step.
 */
import { Fragment, type ReactNode } from 'react';
import {
  ActivationCard,
  type ClarificationFields,
} from '#/features/activation/fields/ActivationCard';
import { BankDetailsCard } from '#/features/activation/fields/BankDetailsCard';
import { BusinessAddressCard } from '#/features/activation/fields/BusinessAddressCard';
import { BusinessDetailsCard } from '#/features/activation/fields/BusinessDetailsCard';
import { CompanyDetailsCard } from '#/features/activation/fields/CompanyDetailsCard';
import { ContactDetailsCard } from '#/features/activation/fields/ContactDetailsCard';
import { OperationAddressCard } from '#/features/activation/fields/OperationAddressCard';
import { PanDetailsCard } from '#/features/activation/fields/PanDetailsCard';
import { ReviewerComment } from '#/features/activation/fields/ReviewerComment';
import { WebsiteDetailsCard } from '#/features/activation/fields/WebsiteDetailsCard';
import { AdditionalDocumentCard } from '#/features/activation/papers/AdditionalDocumentCard';
import { AddressProofCard } from '#/features/activation/papers/AddressProofCard';
import { BankAccountProofCard } from '#/features/activation/papers/BankAccountProofCard';
import { BusinessPanCard } from '#/features/activation/papers/BusinessPanCard';
import { BusinessProofCard } from '#/features/activation/papers/BusinessProofCard';
import type { DocumentCardProps } from '#/features/activation/papers/DocumentCard';
import { FormEightyAllotmentLetterCard } from '#/features/activation/papers/FormEightyAllotmentLetterCard';
import { FormTwelveAllotmentLetterCard } from '#/features/activation/papers/FormTwelveAllotmentLetterCard';
import { IncorporationCertificateCard } from '#/features/activation/papers/IncorporationCertificateCard';
import { PersonalPanCard } from '#/features/activation/papers/PersonalPanCard';
import type { BusinessCategory } from '#/features/activation/record/businessCategories';
import { useTranslation } from '#/i18n/i18n';
import { type ClarificationCard, getClarificationCards, getQuestionsAlone } from './shownCards';

/**
 * Adds the questions and the business categories to what document cards take. The document props
 * are passed on whole, so a new required prop of those cards has to be supplied by whoever renders
 * this component.
 */
type ClarificationCardsProps = DocumentCardProps & {
  /**
   * The questions by name, each with the reviewer's comment. The cards get the full set, not just
   * their own part, so each has to find its own questions in it.
   */
  clarificationFields: ClarificationFields;
  /**
   * Used by the business details card alone, as is `reloadCategories`.
   */
  categories: readonly BusinessCategory[];
  reloadCategories: () => void;
};

/** For what reviewers ask of a business that has no card for it. The merchant can only say so. */
function QuestionsAlone({ questions }: { questions: ClarificationFields }) {
  // Each question becomes one comment, and its name serves as key, label for the comment and event
  // name alike. There is no input field here, since the form has none for these questions.
  const { t } = useTranslation();
  return (
    <ActivationCard
      title={t('activation.activationDetails')}
      eventTitle="Account Details Card"
      tab="businessDetails"
      clarificationFields={questions}
    >
      {Object.entries(questions).map(([name, comment]) => (
        <ReviewerComment key={name} name={name} comment={comment} eventName={name} />
      ))}
    </ActivationCard>
  );
}

/** The cards that hold a question, and below them the questions that none of them holds. */
export function ClarificationCards(props: ClarificationCardsProps) {
  // The two category props are taken out, so that `cardProps` holds just what can be spread into
  // the document cards. `clarificationFields` stays in it, and so those cards receive the
  // questions too.
  const { categories, reloadCategories, ...cardProps } = props;
  const { record, clarificationFields } = cardProps;

  // The `Record` type demands an entry for each `ClarificationCard`, so adding a card name there
  // without a card here fails the type check. All the elements are created on each render, but
  // only the ones picked below are mounted. The order of the entries here has no effect on the
  // page. `bankDetails` is the one name that stands for two cards, the account's details and its
  // proof, so they appear and vanish together.
  const cards: Record<ClarificationCard, ReactNode> = {
    bankDetails: (
      <>
        <BankDetailsCard clarificationFields={clarificationFields} />
        <BankAccountProofCard {...cardProps} />
      </>
    ),
    companyDetails: (
      <CompanyDetailsCard record={record} clarificationFields={clarificationFields} />
    ),
    businessDetails: (
      <BusinessDetailsCard
        record={record}
        categories={categories}
        reloadCategories={reloadCategories}
        clarificationFields={clarificationFields}
      />
    ),
    websiteDetails: <WebsiteDetailsCard clarificationFields={clarificationFields} />,
    businessAddress: <BusinessAddressCard clarificationFields={clarificationFields} />,
    operationAddress: (
      <OperationAddressCard record={record} clarificationFields={clarificationFields} />
    ),
    panDetails: <PanDetailsCard record={record} clarificationFields={clarificationFields} />,
    addressProof: <AddressProofCard {...cardProps} />,
    businessRegistration: <IncorporationCertificateCard {...cardProps} />,
    businessProof: <BusinessProofCard {...cardProps} />,
    businessPan: <BusinessPanCard {...cardProps} />,
    personalPan: <PersonalPanCard {...cardProps} />,
    form12a: <FormTwelveAllotmentLetterCard {...cardProps} />,
    form80g: <FormEightyAllotmentLetterCard {...cardProps} />,
    additionalDocuments: <AdditionalDocumentCard {...cardProps} />,
    contactDetails: <ContactDetailsCard clarificationFields={clarificationFields} />,
  };

  // Worked out apart from the cards, so a question without a card still reaches the merchant. If
  // there are no cards but, say, two such questions, the page shows just the one extra card with
  // two comments.
  const questionsAlone = getQuestionsAlone(record, clarificationFields);
  return (
    <>
      {getClarificationCards(record, clarificationFields).map((card) => (
        <Fragment key={card}>{cards[card]}</Fragment>
      ))}
      {Object.keys(questionsAlone).length > 0 && <QuestionsAlone questions={questionsAlone} />}
    </>
  );
}
