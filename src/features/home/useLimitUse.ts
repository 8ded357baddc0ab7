import { useEscalations } from '#/features/activation/record/useEscalations';
import type { ActivationData } from '#/graphql/ActivationData';
import { useLoadFailure } from '#/shared/components/snackbar/useLoadFailure';

/** How much of its limit the merchant has used, if it has one. */
export function useLimitUse(activationData: ActivationData | undefined) {
  const escalations = useEscalations(activationData);
  useLoadFailure(escalations.error);
  return escalations;
}
