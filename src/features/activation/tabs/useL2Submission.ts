/*
 * Sends the last update of the activation form with the L2 milestone, and reports the attempt to
 * analytics. Two events go out before the update does, and onEnd adds the answer or the failure
 * once the sending is over.
 */
import { describeProgress, trackL2Answer, trackOnForm } from '#/features/activation/formEvents';
import type { ActivationUpdate } from '#/features/activation/record/activationFields';
import { useActivationUpdate } from '#/features/activation/record/useActivationUpdate';
import type { ActivationData } from '#/graphql/ActivationData';
import { useTranslation } from '#/i18n/i18n';

/** Asks the company to review the merchant and its papers. */
export function useL2Submission(
  record: ActivationData,
  onSubmitted: (merchant: NonNullable<ActivationData>) => void,
) {
  const { t } = useTranslation();
  const { send, isSending } = useActivationUpdate({
    subject: t('activation.submitKyc'),
    onEnd: (outcome) => {
      if (outcome.end === 'DONE') return trackL2Answer(record, outcome.result);
      trackOnForm('L2 Form', 'Result', { status: 'failure', errorMessage: outcome.message });
    },
    onSuccess: onSubmitted,
  });

  const submit = (update: ActivationUpdate) => {
    trackOnForm('L2 Form', 'Initiated');
    // The tab stands behind the spread, so 'Document Upload' is reported even if describeProgress
    // names another tab.
    trackOnForm('L2 Form', 'Submitted', {
      ctaLabel: 'Submit KYC',
      ctaLocation: 'Documents Upload Tab',
      ...describeProgress(record),
      tab: 'Document Upload',
    });
    send({ ...update, activationFormMilestone: 'L2_COMPLETED' });
  };

  return { submit, isSubmitting: isSending };
}
