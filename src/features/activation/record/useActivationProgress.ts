import { skipToken, useQuery } from '@apollo/client/react';
import { useStorageString } from '#/core/store/storageHooks';
import { MERCHANT_ACTIVATION_STATUS_QUERY } from '#/graphql/activationDocuments';
import { useLoadFailure } from '#/shared/components/snackbar/useLoadFailure';

/** How far the merchant's activation has come, for those who need nothing else of the record. */
export function useActivationProgress() {
  const [merchantId] = useStorageString('MERCHANT_ID');
  const { data, error, loading } = useQuery(
    MERCHANT_ACTIVATION_STATUS_QUERY,
    merchantId
      ? { variables: { id: merchantId }, fetchPolicy: 'cache-and-network' as const }
      : skipToken,
  );

  useLoadFailure(error);

  return { merchant: data?.merchantById, isLoading: loading && !data };
}
