/*
 * Renders the card for a certificate that some businesses have to upload, or nothing when the
 * record calls for none. One certificate is current at a time, and its kind names both the form
 * field and the place for the document. The picker writes the merchant's choice to local state,
 * from which the current certificate is worked out anew on each render.
 */
import { useState } from 'react';
import { ActivationCard } from '#/features/activation/fields/ActivationCard';
import { ActivationFormField } from '#/features/activation/fields/ActivationFormField';
import {
  getAdditionalDocuments,
  getDefaultSelectedDocument,
} from '#/features/activation/record/documentCards';
import type { Certificate } from '#/features/activation/record/documentKinds';
import type { ActivationData } from '#/graphql/ActivationData';
import { useTranslation } from '#/i18n/i18n';
import { testId } from '#/shared/theme/testIds';
import { findAskedCertificate } from './askedProofs';
import type { DocumentCardProps } from './DocumentCard';
import { DocumentPlace } from './DocumentPlace';
import { ProofPicker } from './ProofPicker';

/** Asks businesses under a regulator for their licence. */
export function AdditionalDocumentCard(props: DocumentCardProps) {
  const { record, clarificationFields } = props;
  const { t } = useTranslation();
  // Keeps the record beside the pick, so a stale pick is found by comparing references while
  // rendering, and no effect has to reset the state.
  const [choice, setChoice] = useState<{ record: ActivationData; certificate: Certificate }>();
  const certificates = getAdditionalDocuments(record);
  const asked = findAskedCertificate(record, clarificationFields);
  if (!certificates) return null;

  // When the record changes, the card shows the uploaded certificate again instead of the picked
  // one.
  const chosen = choice?.record === record ? choice?.certificate : undefined;
  // A certificate asked for in a clarification comes first, then the pick, then the record's
  // default. If the merchant has picked B and A is asked for, A is shown, while B stays in state.
  const certificate = asked ?? chosen ?? getDefaultSelectedDocument(record, certificates);
  const { value: kind, label } = certificate;
  // The second test covers a current certificate that is not the first of the list: with only A
  // listed but B asked for, the card still takes the general title and shows the picker.
  const isOneOfSeveral = certificates.length > 1 || certificate !== certificates[0];

  return (
    <ActivationCard
      title={t(
        isOneOfSeveral
          ? 'activation.documentUploadAdditionalDocumentCardHeader'
          : 'activation.documentUploadAffiliationCertificate',
      )}
      titleTestID={testId('additional-document-card-heading')}
      eventTitle="Additional Document Card"
      tab="documentUpload"
      clarificationFields={clarificationFields}
    >
      <ActivationFormField name={kind} eventName={label} fieldType="Document">
        {() => (
          <>
            {isOneOfSeveral && (
              <ProofPicker
                proofs={certificates}
                selected={certificate}
                onSelect={(newChoice) => setChoice({ record, certificate: newChoice })}
                testID={testId('additional-document-type')}
              />
            )}
            <DocumentPlace {...props} kind={kind} eventNames={{ focused: label, filled: label }} />
          </>
        )}
      </ActivationFormField>
    </ActivationCard>
  );
}
