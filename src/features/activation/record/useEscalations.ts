import { skipToken, useQuery } from '@apollo/client/react';
import { useStorageString } from '#/core/store/storageHooks';
import { MERCHANT_ACTIVATION_ESCALATION_QUERY } from '#/graphql/activationDocuments';

/** How much the merchant may take before the company knows more of it, and whether it has. */
export function useEscalations({ skip = false } = {}) {
  const [merchantId] = useStorageString('MERCHANT_ID');
  const { data, error, loading } = useQuery(
    MERCHANT_ACTIVATION_ESCALATION_QUERY,
    merchantId && !skip
      ? { variables: { id: merchantId }, fetchPolicy: 'cache-and-network' as const }
      : skipToken,
  );
  return {
    merchantEscalationData: data?.merchantById?.activation?.merchantEscalations ?? undefined,
    isLoading: !skip && loading && !data,
    error,
  };
}
