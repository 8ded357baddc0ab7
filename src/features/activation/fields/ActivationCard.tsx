import { createContext, type ReactNode, useContext } from 'react';
import type { ActivationTab } from '#/features/activation/record/activationTabs';
import { FormSection } from '#/shared/forms/FormSection';

/** What a reviewer has said about fields and documents, by their names in the form. */
export type ClarificationFields = { [name: string]: string | undefined };

type CardInfo = {
  /** What analytics calls the card. */
  eventTitle: string;
  /** The tab that the card belongs to. */
  tab: ActivationTab;
  /** The tab that analytics is told while the merchant answers a reviewer, if any. */
  answerTab?: ActivationTab;
  /** Given while the merchant answers a reviewer, who wants to hear of these fields only. */
  clarificationFields?: ClarificationFields;
};

const CardContext = createContext<CardInfo | null>(null);

/** The card around a field. */
export function useActivationCard() {
  const card = useContext(CardContext);
  if (!card) throw new Error('A field of the activation forms stands in an ActivationCard');
  return card;
}

type ActivationCardProps = CardInfo & {
  title: string;
  titleTestID?: string;
  description?: string;
  /** What is wrong with the card's fields together, in place of the description. */
  errorText?: string;
  children: ReactNode;
};

/** Fields of the merchant's record that belong together, wherever they are asked for. */
export function ActivationCard(props: ActivationCardProps) {
  const { title, titleTestID, description, errorText, children, ...card } = props;
  return (
    <CardContext value={card}>
      <FormSection
        title={title}
        titleTestID={titleTestID}
        description={description}
        errorText={errorText}
      >
        {children}
      </FormSection>
    </CardContext>
  );
}
