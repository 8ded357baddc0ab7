/*
 * Sends a tab's update marked as the end of the L1 form, and reports each attempt to analytics.
 * The press is reported before the update goes to send; onEnd then reports how it ended, and
 * onSubmitted is handed on as what follows a success.
 */
import { FirebaseConversionEvents } from '#/core/analytics/AnalyticsTracker';
import {
  describeProgress,
  trackConversion,
  trackL1Answer,
  trackOnForm,
} from '#/features/activation/formEvents';
import type { ActivationUpdate } from '#/features/activation/record/activationFields';
import {
  type FirstStep,
  useActivationUpdate,
} from '#/features/activation/record/useActivationUpdate';
import type { ActivationData } from '#/graphql/ActivationData';
import { useTranslation } from '#/i18n/i18n';

/** Hands in what the company has to know of a merchant before its first payment. */
export function useL1Submission(
  record: ActivationData,
  onSubmitted: (merchant: NonNullable<ActivationData>) => void,
) {
  const { t } = useTranslation();
  const { send, isSending } = useActivationUpdate({
    subject: t('activation.activationDetails'),
    onEnd: (outcome) => {
      // The result is read only at the end 'DONE'. Every other end counts as a failure and is
      // reported with its message.
      if (outcome.end === 'DONE') {
        trackOnForm('L1 Form', 'Result', { status: 'success' });
        trackConversion(FirebaseConversionEvents.L1_SUBMISSION, record);
        return trackL1Answer(outcome.result);
      }
      // Reports on the two tabs that submit know the reason by different names.
      const { message } = outcome;
      trackOnForm('L1 Form', 'Result', {
        status: 'failure',
        errorMessage: message,
        failureReason: message,
      });
    },
    onSuccess: onSubmitted,
  });

  const submit = (update: ActivationUpdate, firstStep?: FirstStep) => {
    trackOnForm('L1 Form', 'Submitted', describeProgress(record));
    // The milestone stands behind the spread, so it replaces one that the update may bring along.
    return send({ ...update, activationFormMilestone: 'L1_COMPLETED' }, firstStep);
  };

  return { submit, isSubmitting: isSending };
}
