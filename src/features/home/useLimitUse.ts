import { useEffect, useEffectEvent } from 'react';
import { formatApolloError } from '#/core/formats/text';
import { useEscalations } from '#/features/activation/record/useEscalations';
import type { ActivationData } from '#/graphql/ActivationData';
import { useFailureSnackbar } from '#/shared/components/snackbar/useFailureSnackbar';

/** How much of its limit the merchant has used, if it has one. */
export function useLimitUse(activationData: ActivationData | undefined) {
  const escalations = useEscalations(activationData);
  const { error } = escalations;

  const showFailure = useEffectEvent(useFailureSnackbar());
  useEffect(() => {
    if (error) showFailure(formatApolloError(error.message));
  }, [error]);

  return escalations;
}
