import { useEffect, useEffectEvent } from 'react';
import { formatApolloError } from '#/core/formats/text';
import { useEscalations } from '#/features/activation/record/useEscalations';
import type { ActivationData } from '#/graphql/ActivationData';
import type { UserRolePaymentsEnum } from '#/graphql/generated/enums';
import { useFailureSnackbar } from '#/shared/components/snackbar/useFailureSnackbar';

/**
 * How much of its limit the merchant has used. Only those have one who take payments
 * before the company has seen their documents.
 */
export function useLimitUse(
  activationData: ActivationData | undefined,
  userRole: UserRolePaymentsEnum,
) {
  const { milestone, status } = activationData?.activation ?? {};
  const hasLimit = milestone === 'L1_COMPLETED' && status === 'INSTANTLY_ACTIVATED';
  const escalations = useEscalations({ skip: !hasLimit || userRole === 'SELLER_APP' });
  const { error } = escalations;

  const showFailure = useEffectEvent(useFailureSnackbar());
  useEffect(() => {
    if (error) showFailure(formatApolloError(error.message));
  }, [error]);

  return escalations;
}
