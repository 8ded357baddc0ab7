/*
 * Shows one business proof at a time: a picker for its kind, a place for its file and, for two of
 * the kinds, an entry for the number that goes with it. A proof that a reviewer asks for comes
 * first, and otherwise the merchant's choice in local state counts. The resulting `kind` drives
 * the file's place, the number entry and the report to the parent alike, so these follow one
 * another.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { LayoutAnimation } from 'react-native';
import { ActivationCard } from '#/features/activation/fields/ActivationCard';
import { getDefaultSelectedDocument } from '#/features/activation/record/documentCards';
import { BUSINESS_PROOF_TYPES } from '#/features/activation/record/documentKinds';
import { useTranslation } from '#/i18n/i18n';
import { TextField } from '#/shared/forms/TextField';
import { testId } from '#/shared/theme/testIds';
import { findAskedBusinessProof } from './askedProofs';
import type { DocumentCardProps } from './DocumentCard';
import { DocumentField } from './DocumentField';
import { GstinEntry } from './GstinEntry';
import { ProofPicker } from './ProofPicker';

type BusinessProof = (typeof BUSINESS_PROOF_TYPES)[number]['value'];

type BusinessProofCardProps = DocumentCardProps & {
  /** Also runs for the proof with which the card begins. */
  onDocumentTypeChange?: (kind: BusinessProof) => void;
};

/** Asks a proprietor for a certificate of the business, and for the number that goes with it. */
export function BusinessProofCard(props: BusinessProofCardProps) {
  const { record, clarificationFields, onDocumentTypeChange } = props;
  const { t } = useTranslation();
  const [chosen, setChosen] = useState(() =>
    getDefaultSelectedDocument(record, BUSINESS_PROOF_TYPES),
  );
  // Worked out on each render and not copied into state, so a reviewer's question outranks the
  // merchant's choice without erasing it.
  const proof = findAskedBusinessProof(clarificationFields) ?? chosen;
  const { value: kind, label } = proof;
  const { gstin, shopEstablishment } = record?.business ?? {};
  // Without a record the number fields aren't locked, as only a stored `true` locks them.
  const isLocked = record?.activation?.isFormLocked === true;

  // The MSME certificate is no longer offered, except to merchants who have uploaded one.
  const hasMsmeCertificate =
    getDefaultSelectedDocument(record, BUSINESS_PROOF_TYPES).value === 'msmeCertificate';
  const proofs = BUSINESS_PROOF_TYPES.filter(
    ({ value }) => value !== 'msmeCertificate' || hasMsmeCertificate,
  );

  // The effect event calls the newest callback while the effect depends on `kind` alone. A parent
  // that passes a new function on each render therefore isn't told the same kind again.
  const tellKind = useEffectEvent(() => onDocumentTypeChange?.(kind));
  useEffect(() => tellKind(), [kind]);

  const choose = (choice: typeof proof) => {
    // This applies to the next layout change, so it has to come before the state update that
    // causes one.
    LayoutAnimation.configureNext(LayoutAnimation.Presets.easeInEaseOut);
    setChosen(choice);
  };

  // Both number entries are left out while the merchant answers a reviewer. Whether the GSTIN is
  // asked for depends on the record and not on the form, so the entry doesn't vanish while
  // somebody types in it.
  return (
    <ActivationCard
      title={t('activation.documentUploadBusinessProofCardHeader')}
      titleTestID={testId('business-proof-card-heading')}
      eventTitle="Business Proof Card"
      tab="documentUpload"
      clarificationFields={clarificationFields}
    >
      <ProofPicker proofs={proofs} selected={proof} onSelect={choose} />
      <DocumentField
        {...props}
        kind={kind}
        eventNames={{ focused: label, filled: label, commented: label }}
      />
      {!clarificationFields &&
        kind === 'shopEstablishmentCertificate' &&
        shopEstablishment?.isVerifiableZone && (
          <TextField
            name="shopEstablishmentNumber"
            label={t('activation.documentUploadBusinessShopEstablishmentNumberTextInputLabel')}
            autoCapitalize="none"
            disabled={isLocked}
          />
        )}
      {!clarificationFields && kind === 'gstCertificate' && !gstin?.value && (
        <GstinEntry disabled={isLocked} />
      )}
    </ActivationCard>
  );
}
