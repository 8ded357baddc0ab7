/*
 * Decides from the account's record whether a product may start, and returns the first obstacle
 * found or `undefined` for none. The order of the checks is the rule: a blocked business outranks
 * the exemption of payment pages, which outranks the rest.
 */
import { getDedupeStatus } from '#/features/activation/record/activationRecord';
import { takesPayments } from '#/features/activation/record/takesPayments';
import type { ActivationData } from '#/graphql/ActivationData';
import type { PaymentsProductType } from './supportedProducts';

/** What keeps a merchant from accepting payments. */
export type AccountObstacle = 'businessNotSupported' | 'kycQualified' | 'inactiveAccount';

type Activation = Partial<NonNullable<NonNullable<ActivationData>['activation']>>;

/** Payment pages can be made ready before the account is active. */
export function findObstacle(
  type: PaymentsProductType | 'PAYMENT_HANDLE',
  { status, isActivated, dedupe }: Activation,
): AccountObstacle | undefined {
  if (getDedupeStatus(dedupe) === 'blocked' && status !== 'ACTIVATED') {
    return 'businessNotSupported';
  }
  if (type === 'payment_pages') return undefined;
  if (status === 'KYC_QUALIFIED_UNACTIVATED') return 'kycQualified';
  // Either is enough: `UNDER_REVIEW` passes once `isActivated` is true, `INSTANTLY_ACTIVATED` even
  // without it.
  return takesPayments(status) || isActivated ? undefined : 'inactiveAccount';
}
