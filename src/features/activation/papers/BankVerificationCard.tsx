/*
 * Lets the merchant pick a kind of bank account proof and gives that kind a place for its file.
 * The pick lives in the card's own state: its `value` decides which document `DocumentPlace` shows
 * and uploads, and its `label` names that document in analytics. The help text is a sentence into
 * which the two names from the record are put.
 */
import { useState } from 'react';
import { constructTranslatedSentence } from '#/core/formats/text';
import { ActivationCard } from '#/features/activation/fields/ActivationCard';
import { trackOnForm } from '#/features/activation/formEvents';
import { getDefaultSelectedDocument } from '#/features/activation/record/documentCards';
import { BANK_VERIFICATION_PROOF_TYPES } from '#/features/activation/record/documentKinds';
import { useTranslation } from '#/i18n/i18n';
import type { DocumentCardProps } from './DocumentCard';
import { DocumentPlace } from './DocumentPlace';
import { ProofPicker } from './ProofPicker';

/**
 * The leading space is part of the result, so a sentence without a name keeps no gap: "Loom" gives
 * " (Loom)", while null, undefined and an empty name give an empty string.
 */
const inBrackets = (name: string | null | undefined) => (name ? ` (${name})` : '');

/** Asks for a proof of the bank account, whose holder goes by nearly the merchant's name. */
export function BankVerificationCard({ record }: Pick<DocumentCardProps, 'record'>) {
  const { t } = useTranslation();
  // The initializer runs on the first render only, so a record that is loaded again later doesn't
  // overturn the merchant's choice.
  const [proof, setProof] = useState(() =>
    getDefaultSelectedDocument(record, BANK_VERIFICATION_PROOF_TYPES),
  );
  const title = t('activation.documentUploadBankAccountProofCardHeader');
  // Without the empty object, destructuring would throw when there is no record.
  const { stakeholder, business } = record ?? {};
  const reason =
    business?.type?.value === 'PROPRIETORSHIP'
      ? 'activation.documentUploadProprietary'
      : 'activation.documentUploadOtherBusinessType';

  const choose = (choice: typeof proof) => {
    setProof(choice);
    trackOnForm('Form Field', 'Interacted', {
      ClickedOptions: choice.label,
      fieldValue: choice.value,
    });
  };

  return (
    <ActivationCard title={title} eventTitle="Bank Account Proof" tab="documentUpload">
      <ProofPicker
        proofs={BANK_VERIFICATION_PROOF_TYPES}
        selected={proof}
        onSelect={choose}
        title={title}
      />
      <DocumentPlace
        record={record}
        kind={proof.value}
        helpText={constructTranslatedSentence(t(reason), [
          inBrackets(stakeholder?.name?.value),
          inBrackets(business?.name?.value),
        ])}
        eventNames={{ focused: proof.label, filled: proof.label }}
      />
    </ActivationCard>
  );
}
