import type { MerchantActivationStatusEnum, UserRolePaymentsEnum } from '#/graphql/generated/enums';
import { type FeatureGateRule, type FeaturePath, featureGateConfig } from './featureGateConfig';

function isAllowed<Value>(allowed: readonly Value[] | undefined, value: Value | null | undefined) {
  return !allowed || allowed.some((entry) => entry === value);
}

/**
 * Whether the user's role, the merchant's activation status and the country
 * open a feature. A new merchant has the status null; only a status that has
 * not been read yet (undefined) closes every feature.
 */
export function isFeatureAllowed(
  feature: FeaturePath,
  role: UserRolePaymentsEnum | null | undefined,
  activationStatus: MerchantActivationStatusEnum | null | undefined,
  country?: string,
): boolean {
  if (!role || activationStatus === undefined) return false;
  const rule: FeatureGateRule = featureGateConfig[feature];
  return (
    isAllowed(rule.allowedActivationStatus, activationStatus) &&
    isAllowed(rule.allowedRoles, role) &&
    isAllowed(rule.allowedCountries, country)
  );
}
