/*
 * Shows the account number and IFSC as one unit, with at most one reviewer's comment above both.
 * That comment is read from `bankAccountNumber` but passed on under the name `bankProof`. The two
 * inputs stay visible whatever the reviewer has commented on, because they aren't wrapped in
 * `ActivationFormField`.
 */
import { useTranslation } from '#/i18n/i18n';
import { removeSeparators } from '#/shared/forms/removeSeparators';
import { TextField } from '#/shared/forms/TextField';
import { ActivationCard, type ClarificationFields } from './ActivationCard';
import { IfscField } from './IfscField';
import { ReviewerComment } from './ReviewerComment';
import { useFieldEvents } from './useFieldEvents';

/**
 * Tracks focus and blur for each input itself, as `ActivationFormField` would otherwise do.
 * Wrapping the inputs in it would hide the IFSC from a merchant who answers a reviewer, unless
 * there were a comment under `ifsc`.
 */
function AccountFields() {
  const { t } = useTranslation();
  const accountNumber = useFieldEvents('Bank Account Number');
  const ifsc = useFieldEvents('IFSC');
  return (
    <>
      <TextField
        name="bankAccountNumber"
        label={t('activation.bankAccountNumber')}
        edit={removeSeparators}
        autoCapitalize="none"
        onFocus={accountNumber.trackFocused}
        onBlur={accountNumber.trackFilled}
      />
      <IfscField name="ifsc" onFocus={ifsc.trackFocused} onBlur={ifsc.trackFilled} />
    </>
  );
}

type BankDetailsCardProps = {
  /** What a reviewer has said about the account stands under `bankAccountNumber`. */
  clarificationFields?: ClarificationFields;
};

/** The account that the merchant's payments go to. */
export function BankDetailsCard({ clarificationFields }: BankDetailsCardProps) {
  const { t } = useTranslation();
  return (
    <ActivationCard
      title={t('activation.bankDetails')}
      description={t('activation.bankDetailsSubHeading')}
      eventTitle="Bank Details Card"
      tab="bankAndCompanyDetails"
      clarificationFields={clarificationFields}
    >
      <ReviewerComment
        name="bankProof"
        comment={clarificationFields?.bankAccountNumber}
        eventName="Bank Proof"
      />
      <AccountFields />
    </ActivationCard>
  );
}
