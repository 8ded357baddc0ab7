import { isFinalPaymentLimitBreached } from '#/features/activation/record/activationRecord';
import type { MerchantEscalations } from '#/graphql/ActivationData';
import type { MerchantActivationStatusEnum } from '#/graphql/generated/enums';

type Money = { value: number; currency: { code: string } };

type ShopFacts = {
  activationStatus?: MerchantActivationStatusEnum | null;
  escalations?: MerchantEscalations;
};

/** Whether the shop may take payments up to a limit only, and hasn't reached it yet. */
export function isBelowLimit({ activationStatus, escalations }: ShopFacts) {
  return activationStatus === 'INSTANTLY_ACTIVATED' && !isFinalPaymentLimitBreached(escalations);
}

type BalanceFacts = ShopFacts & {
  accountBalance?: Money | null;
  /** What customers have paid so far, in the lowest unit; missing when it isn't known. */
  received?: number;
};

/** What a shop has or, while there is a limit to what it may take, how much of that it has taken. */
export function getBalance({ accountBalance, received, ...shop }: BalanceFacts) {
  const { activationStatus, escalations } = shop;
  if (isBelowLimit(shop)) {
    const limit = escalations?.transactionLimit?.paymentLimit;
    const currency = (limit ?? accountBalance)?.currency;
    return {
      money: received !== undefined && currency ? { value: received, currency } : undefined,
      limit: Number(limit?.value) > 0 ? limit : undefined,
    };
  }
  if (activationStatus === 'INSTANTLY_ACTIVATED' && escalations && 'amount' in escalations) {
    return { money: escalations.amount, limit: escalations.amount };
  }
  return { money: accountBalance };
}
