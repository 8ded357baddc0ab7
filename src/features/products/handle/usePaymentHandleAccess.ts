import { useFeatureGate } from '#/core/gates/FeatureGate';
import { RemoteConfigKeys } from '#/core/remoteConfig/remoteConfigKeys';
import { useRemoteSwitch } from '#/core/remoteConfig/useRemoteSwitch';
import { useActivationStatus } from '#/features/activation/record/useActivationStatus';
import type { ActivationData } from '#/graphql/ActivationData';
import { isPaymentHandleAllowedForMerchant } from './paymentHandle';

/** Whether the user may know of payment handles at all. */
export function usePaymentHandleAccess(activationData: ActivationData | undefined) {
  const status = useActivationStatus(activationData);
  const isUserAllowed = useFeatureGate('paymentHandle');
  const isSwitchedOn = useRemoteSwitch(RemoteConfigKeys.FEATURE_ENABLE_PAYMENT_HANDLE_V1);
  return (
    isUserAllowed && isSwitchedOn && isPaymentHandleAllowedForMerchant({ activation: { status } })
  );
}
