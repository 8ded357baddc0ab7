/*
 * Renders a card that asks for one fixed kind of bank proof. The picker box is disabled and just
 * shows the label of that kind, as there is nothing to choose, and DocumentPlace handles the
 * document with the caller's props passed through.
 */
import {
  ActivationCard,
  type ClarificationFields,
} from '#/features/activation/fields/ActivationCard';
import { BANK_PROOF_TYPES } from '#/features/activation/record/documentKinds';
import { useTranslation } from '#/i18n/i18n';
import { PickerBox } from '#/shared/forms/PickerBox';
import type { DocumentCardProps } from './DocumentCard';
import { DocumentPlace } from './DocumentPlace';

/**
 * Takes the first entry of the list, so the order of BANK_PROOF_TYPES decides what this card asks
 * for.
 */
const [CHEQUE] = BANK_PROOF_TYPES;

/**
 * The intersection makes the clarification fields required here, as the card exists to answer a
 * question.
 */
type BankAccountProofCardProps = DocumentCardProps & { clarificationFields: ClarificationFields };

/** Asks for a cheque when a reviewer has a question about the bank account, which stands above it. */
export function BankAccountProofCard(props: BankAccountProofCardProps) {
  const { t } = useTranslation();
  return (
    <ActivationCard
      title={t('activation.documentUploadBankAccountProofCardHeader')}
      eventTitle="Bank Details Card"
      tab="documentUpload"
      clarificationFields={props.clarificationFields}
    >
      <PickerBox label={t('activation.chooseProofType')} text={CHEQUE.label} disabled />
      <DocumentPlace
        {...props}
        kind={CHEQUE.value}
        helpText={t('activation.bankAccountProofHelpText')}
        eventNames={{ focused: CHEQUE.label, filled: CHEQUE.label }}
        isAlwaysDeleted
      />
    </ActivationCard>
  );
}
