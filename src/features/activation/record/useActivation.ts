import { NetworkStatus } from '@apollo/client';
import { skipToken, useQuery } from '@apollo/client/react';
import { useStorageString } from '#/core/store/storageHooks';
import { MERCHANT_ACTIVATION_QUERY } from '#/graphql/activationDocuments';
import { useLoadFailure } from '#/shared/components/snackbar/useLoadFailure';

/** The merchant's record, which says how far its activation has come. */
export function useActivation() {
  const [merchantId] = useStorageString('MERCHANT_ID');
  const { data, error, loading, networkStatus, refetch } = useQuery(
    MERCHANT_ACTIVATION_QUERY,
    merchantId
      ? { variables: { id: merchantId }, fetchPolicy: 'cache-and-network' as const }
      : skipToken,
  );

  useLoadFailure(error);

  return {
    activationData: data?.merchantById,
    queryLoading: loading && !data,
    /** The record on show may be an old one until then. */
    isRefreshing: loading,
    /** It was asked for once more, since something may have changed it. */
    isReloading: networkStatus === NetworkStatus.refetch,
    error,
    /** A failure is shown as that of the first request is. */
    reload: () => refetch().catch(() => {}),
  };
}
