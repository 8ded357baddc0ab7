import type { ReactNode } from 'react';
import {
  ActivationCard,
  type ClarificationFields,
} from '#/features/activation/fields/ActivationCard';
import type { DocumentKind } from '#/features/activation/record/documentKinds';
import type { ActivationData } from '#/graphql/ActivationData';
import { DocumentField } from './DocumentField';

/** What each card is given by the screen that it stands on. */
export type DocumentCardProps = {
  record: ActivationData;
  clarificationFields?: ClarificationFields;
  onDocumentUpload?: (kind: DocumentKind) => void;
  onDocumentRemove?: (kind: DocumentKind) => void;
};

type SingleDocumentCardProps = DocumentCardProps & {
  title: string;
  titleTestID?: string;
  kind: DocumentKind;
  helpText?: string;
  /** What analytics calls the card, and its document. */
  eventTitle: string;
  eventName: string;
  /** What helps to get the document ready. */
  children?: ReactNode;
};

/** Asks for a document of one kind. */
export function DocumentCard(props: SingleDocumentCardProps) {
  const { title, titleTestID, eventTitle, eventName, clarificationFields, children } = props;
  return (
    <ActivationCard
      title={title}
      titleTestID={titleTestID}
      eventTitle={eventTitle}
      tab="documentUpload"
      clarificationFields={clarificationFields}
    >
      <DocumentField
        {...props}
        eventNames={{ focused: eventName, filled: eventName, commented: eventName }}
      />
      {children}
    </ActivationCard>
  );
}
