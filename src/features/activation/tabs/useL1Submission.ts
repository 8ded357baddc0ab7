import { FirebaseConversionEvents } from '#/core/analytics/AnalyticsTracker';
import { describeProgress, trackConversion, trackOnForm } from '#/features/activation/formEvents';
import type { ActivationUpdate } from '#/features/activation/record/activationFields';
import { useActivationUpdate } from '#/features/activation/record/useActivationUpdate';
import type { ActivationData } from '#/graphql/ActivationData';

/** Hands in what the company has to know of a merchant before its first payment. */
export function useL1Submission(
  record: ActivationData,
  onSubmitted: (merchant: NonNullable<ActivationData>) => void,
) {
  const { send, isSending } = useActivationUpdate({
    onSuccess: (merchant) => {
      trackOnForm('L1 Form', 'Result', { status: 'success' });
      trackConversion(FirebaseConversionEvents.L1_SUBMISSION, record);
      onSubmitted(merchant);
    },
    // Reports of the two tabs that submit read the reason from different properties.
    onFailure: ({ message }) =>
      trackOnForm('L1 Form', 'Result', {
        status: 'failure',
        errorMessage: message,
        failureReason: message,
      }),
  });

  const submit = (update: ActivationUpdate) => {
    trackOnForm('L1 Form', 'Submitted', describeProgress(record));
    return send({ ...update, activationFormMilestone: 'L1_COMPLETED' });
  };

  return { submit, isSubmitting: isSending };
}
