/*
 * Decides whether payment handles are offered, from the remote switch, the active country, the
 * user's role and the merchant's activation status. The hooks all run before the answer is put
 * together, since React needs them called in the same order on each render.
 */
import { useCountry } from '#/core/country/CountryProvider';
import { Malaysia } from '#/core/country/countries';
import { isFeatureAllowed } from '#/core/gates/isFeatureAllowed';
import { useUserRole } from '#/core/gates/useUserRole';
import { RemoteConfigKeys } from '#/core/remoteConfig/remoteConfigKeys';
import { useRemoteValue } from '#/core/remoteConfig/useRemoteValue';
import { useActivationStatus } from '#/features/activation/record/useActivationStatus';
import type { ActivationData } from '#/graphql/ActivationData';

/** Whether the user may know of payment handles at all. */
export function usePaymentHandleAccess(activationData: ActivationData | undefined) {
  const { role } = useUserRole();
  const { activeCountry } = useCountry();
  const status = useActivationStatus(activationData);
  const isSwitchedOn = useRemoteValue(RemoteConfigKeys.FEATURE_ENABLE_PAYMENT_HANDLE_V1);
  // One failed condition is enough to hide the feature. The country counts apart from the switch:
  // in Malaysia the answer stays negative even when the feature is switched on.
  return (
    isSwitchedOn &&
    activeCountry !== Malaysia.code &&
    isFeatureAllowed('paymentHandle', role, status)
  );
}
