/*
 * Hides or shows parts of the app by handing the current role, activation status and country to
 * isFeatureAllowed. The component and the single-feature hook both go through useFeatureGates, so
 * they need a UserRoleProvider above them, without which useUserRole throws.
 */
import type { ReactNode } from 'react';
import { useCountry } from '#/core/country/CountryProvider';
import type { FeaturePath } from './featureGateConfig';
import { isFeatureAllowed } from './isFeatureAllowed';
import { useUserRole } from './useUserRole';

/** For components that ask about several features, or learn only later which one it is. */
export function useFeatureGates() {
  const { role, merchantActivationStatus } = useUserRole();
  const { activeCountry } = useCountry();
  // The function answers from the values of the render that made it, and each render makes a new
  // one.
  return (feature: FeaturePath) =>
    isFeatureAllowed(feature, role, merchantActivationStatus, activeCountry);
}

export function useFeatureGate(feature: FeaturePath) {
  return useFeatureGates()(feature);
}

export function FeatureGate({ feature, children }: { feature: FeaturePath; children: ReactNode }) {
  return useFeatureGate(feature) ? children : null;
}
