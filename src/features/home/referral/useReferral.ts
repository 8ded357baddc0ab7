import { skipToken, useQuery } from '@apollo/client/react';
import { useFeatureGate } from '#/core/gates/FeatureGate';
import { RemoteConfigKeys } from '#/core/remoteConfig/remoteConfigKeys';
import { useRemoteValue } from '#/core/remoteConfig/useRemoteValue';
import { MERCHANT_REFERRAL_QUERY } from './documents';

/** What the merchant gets for winning others for the company, as far as it is known. */
export function useReferral() {
  const isOn = useRemoteValue(RemoteConfigKeys.FEATURE_ENABLE_M2M_REFERRAL);
  const isAllowed = useFeatureGate('m2mReferral') && isOn;
  const { data, error, loading, refetch } = useQuery(
    MERCHANT_REFERRAL_QUERY,
    isAllowed ? { fetchPolicy: 'cache-and-network' as const } : skipToken,
  );
  return {
    isAllowed,
    referral: isAllowed ? data?.merchantReferral : undefined,
    error,
    isLoading: loading && !data,
    // Another failure shows like the first.
    reload: () => refetch().catch(() => {}),
  };
}
