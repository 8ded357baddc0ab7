import { useApolloClient } from '@apollo/client/react';
import { describeProgress, trackOnForm } from '#/features/activation/formEvents';
import type { ActivationUpdate } from '#/features/activation/record/activationFields';
import { findSubmission } from '#/features/activation/record/findSubmission';
import { useActivationUpdate } from '#/features/activation/record/useActivationUpdate';
import type { ActivationData } from '#/graphql/ActivationData';

/** Asks the company to review the merchant and its papers. */
export function useL2Submission(
  record: ActivationData,
  onSubmitted: (merchant: NonNullable<ActivationData>) => void,
) {
  const client = useApolloClient();
  const { send, isSending } = useActivationUpdate({
    find: () => findSubmission(client, record),
    onSuccess: onSubmitted,
    onFailure: ({ message }) =>
      trackOnForm('L2 Form', 'Result', { status: 'failure', errorMessage: message }),
  });

  const submit = (update: ActivationUpdate) => {
    trackOnForm('L2 Form', 'Initiated');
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
