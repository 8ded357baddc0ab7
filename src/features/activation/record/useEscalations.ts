import { skipToken, useQuery } from '@apollo/client/react';
import { useUserRole } from '#/core/gates/useUserRole';
import type { ActivationData } from '#/graphql/ActivationData';
import { MERCHANT_ACTIVATION_ESCALATION_QUERY } from '#/graphql/activationDocuments';

/**
 * How much the merchant may take before the company knows more of it, and how much it has. Only
 * those have a limit who take payments before the company has seen their documents.
 */
export function useEscalations(merchant: ActivationData | undefined) {
  const { role } = useUserRole();
  const { milestone, status } = merchant?.activation ?? {};
  const hasLimit = milestone === 'L1_COMPLETED' && status === 'INSTANTLY_ACTIVATED';
  const id = hasLimit && role !== 'SELLER_APP' ? merchant?.id : undefined;
  const { data, error, loading } = useQuery(
    MERCHANT_ACTIVATION_ESCALATION_QUERY,
    id ? { variables: { id }, fetchPolicy: 'cache-and-network' as const } : skipToken,
  );
  return {
    merchantEscalationData: id
      ? (data?.merchantById?.activation?.merchantEscalations ?? undefined)
      : undefined,
    isLoading: Boolean(id) && loading && !data,
    error,
  };
}
