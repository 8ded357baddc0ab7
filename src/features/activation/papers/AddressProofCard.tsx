/*
 * Renders a picker for the type of address proof and two upload fields, one for each side of the
 * document. The choice starts from the record's default and lives in local state, but a proof
 * named by a clarification goes before it. Both fields take their kind from that one proof, so the
 * two sides belong to the same document.
 */
import { useState } from 'react';
import { ActivationCard } from '#/features/activation/fields/ActivationCard';
import { getDefaultSelectedDocument } from '#/features/activation/record/documentCards';
import { ADDRESS_PROOF_TYPES } from '#/features/activation/record/documentKinds';
import { useTranslation } from '#/i18n/i18n';
import { findAskedAddressProof } from './askedProofs';
import type { DocumentCardProps } from './DocumentCard';
import { DocumentField } from './DocumentField';
import { ProofPicker } from './ProofPicker';

/** Asks where the owner lives, by both sides of one document. */
export function AddressProofCard(props: DocumentCardProps) {
  const { record, clarificationFields } = props;
  const { t } = useTranslation();
  // The initializer runs on the first render only, so afterwards the choice changes through the
  // picker and not with the record.
  const [chosen, setChosen] = useState(() =>
    getDefaultSelectedDocument(record, ADDRESS_PROOF_TYPES),
  );
  const proof = findAskedAddressProof(clarificationFields) ?? chosen;
  // The value gets a suffix to form the document kinds, so a value of 'x' gives 'xFront' and
  // 'xBack'; the label is used here for event names only.
  const { value, label } = proof;
  return (
    <ActivationCard
      title={t('activation.documentUploadAddressProofCardHeader')}
      eventTitle="Additional Document Card"
      tab="documentUpload"
      clarificationFields={clarificationFields}
    >
      <ProofPicker proofs={ADDRESS_PROOF_TYPES} selected={proof} onSelect={setChosen} />
      <DocumentField
        {...props}
        kind={`${value}Front`}
        helpText={t('activation.frontSide')}
        eventNames={{
          focused: `${value}Front`,
          filled: `${value}Front`,
          removed: `${label} Front`,
          commented: `${label} Front`,
        }}
      />
      <DocumentField
        {...props}
        kind={`${value}Back`}
        helpText={t('activation.backSide')}
        eventNames={{ focused: `${label} Back`, commented: `${label} Back` }}
      />
    </ActivationCard>
  );
}
