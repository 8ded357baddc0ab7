import { RemoteConfig } from '#/core/remoteConfig/RemoteConfig';
import { RemoteConfigKeys } from '#/core/remoteConfig/remoteConfigKeys';
import type { MerchantRoleEnum } from '#/graphql/generated/enums';

/** Why a user may not enter; each names a text of the "loginBlockModal" group. */
export type LoginRefusal =
  | 'RoleNotSupportedDescription'
  | 'LinkedAccountOwnerRoleNotSupportedDescription'
  | 'OneKycNotCompleteDescription'
  | 'MultipleKycNotCompleteDescription';

type LoginDecision = { canLogin: true } | { canLogin: false; description: LoginRefusal };

const ALWAYS_ALLOWED: readonly MerchantRoleEnum[] = ['ADMIN', 'OWNER', 'MANAGER', 'OPERATIONS'];
const ALLOWED_WITH_ROLE_BASED_ACCESS: readonly MerchantRoleEnum[] = [
  'FINANCE',
  'SELLERAPP',
  'SUPPORT',
];

/**
 * A user needs an allowed role for every merchant, since the app lets them switch between these.
 */
export function canUserLogin(
  merchants: readonly { role: MerchantRoleEnum | null }[],
  hasRoleBasedAccess = RemoteConfig.getValue(RemoteConfigKeys.FEATURE_ENABLE_ROLE_BASED_ACCESS),
): LoginDecision {
  const roles = merchants.map(({ role }) => role);
  const allowedRoles = hasRoleBasedAccess
    ? [...ALWAYS_ALLOWED, ...ALLOWED_WITH_ROLE_BASED_ACCESS]
    : ALWAYS_ALLOWED;

  if (roles.includes('LINKED_ACCOUNT_OWNER')) {
    return { canLogin: false, description: 'LinkedAccountOwnerRoleNotSupportedDescription' };
  }
  if (!roles.every((role) => role && allowedRoles.includes(role))) {
    return { canLogin: false, description: 'RoleNotSupportedDescription' };
  }
  return { canLogin: true };
}

const BLOCKING_REASONS = new Map<string, string>([
  // Reports over these events group by the text with its leading blank.
  ['RoleNotSupportedDescription', ' No access role'],
  ['LinkedAccountOwnerRoleNotSupportedDescription', 'Linked account'],
  ['OneKycNotCompleteDescription', 'KYC incomplete'],
  ['MultipleKycNotCompleteDescription', 'Associated account KYC incomplete'],
]);

export function getBlockingReason(description: string) {
  return BLOCKING_REASONS.get(description) ?? '';
}
