import type { ReactNode } from 'react';
import { useCountry } from '#/core/country/CountryProvider';
import type { FeaturePath } from './featureGateConfig';
import { isFeatureAllowed } from './isFeatureAllowed';
import { useUserRole } from './useUserRole';

export function useFeatureGate(feature: FeaturePath) {
  const { role, merchantActivationStatus } = useUserRole();
  const { activeCountry } = useCountry();
  return isFeatureAllowed(feature, role, merchantActivationStatus, activeCountry);
}

export function FeatureGate({ feature, children }: { feature: FeaturePath; children: ReactNode }) {
  return useFeatureGate(feature) ? children : null;
}
