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
    /** True while a newer record is loading; the one on show may be outdated. */
    isRefreshing: loading,
    /** True while the record is loaded again after a change. */
    isReloading: networkStatus === NetworkStatus.refetch,
    error,
    /** The failure shows through `error`, as that of the first request does. */
    reload: () => refetch().catch(() => {}),
  };
}
