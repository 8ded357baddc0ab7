import { useQuery } from '@apollo/client/react';
import { useFeatureGate } from '#/core/gates/FeatureGate';
import { RemoteConfigKeys } from '#/core/remoteConfig/remoteConfigKeys';
import { useRemoteSwitch } from '#/core/remoteConfig/useRemoteSwitch';
import { MERCHANT_REFERRAL_QUERY } from './documents';

/** Whether the merchant may win others for the company, as far as it is known. */
export function useCanRefer() {
  const isOn = useRemoteSwitch(RemoteConfigKeys.FEATURE_ENABLE_M2M_REFERRAL);
  const isAllowed = useFeatureGate('m2mReferral');
  const isAsked = isOn && isAllowed;
  const { data } = useQuery(MERCHANT_REFERRAL_QUERY, {
    skip: !isAsked,
    fetchPolicy: 'cache-and-network',
  });
  const referral = data?.merchantReferral;
  return (
    isAsked &&
    referral?.__typename === 'MerchantReferralSuccessResponse' &&
    referral.canRefer === true
  );
}
