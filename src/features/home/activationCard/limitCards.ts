import { toAmount } from '#/core/formats/money';
import { isFinalPaymentLimitBreached } from '#/features/activation/record/activationRecord';
import type { MerchantEscalations } from '#/graphql/ActivationData';
import type { ActivationCard } from './activationCard';

/** In rupees. */
const WARNING_DISTANCE = 3000;

export type LimitUse = {
  /** In rupees; 0 when it isn't known, or nothing has come in. */
  received: number;
  /** In rupees; missing for merchants without a limit, and when it isn't known. */
  limit?: number;
};

/** How much a merchant has taken of what it may take. `received` counts in paise. */
export function getLimitUse(escalations?: MerchantEscalations, received = 0): LimitUse {
  const limit = Number(escalations?.transactionLimit?.paymentLimit?.value ?? 0);
  const isBreached = isFinalPaymentLimitBreached(escalations);
  const total =
    isBreached && escalations && 'amount' in escalations
      ? Number(escalations.amount.value)
      : received;
  return { received: toAmount(total), limit: limit > 0 ? toAmount(limit) : undefined };
}

/** For a merchant who takes payments up to a limit, which ends with its KYC. */
export function getLimitCard({ received, limit }: LimitUse): ActivationCard {
  const card = { footer: 'onboardingWidget.completeKYC', action: 'completeKyc' } as const;
  if (!limit) {
    return {
      ...card,
      title: 'onboardingWidget.completeAccountActivation',
      text: 'onboardingWidget.completeAccountActivationDidNotBreachLimitSubtitle',
      picture: 'file',
    };
  }
  if (received >= limit) {
    return {
      ...card,
      title: 'onboardingWidget.hasSubmittedL1BreachedLimitTitle',
      text: 'onboardingWidget.hasSubmittedL1BreachedLimitSubtitle',
      amount: limit,
      strip: 'negative',
      topPicture: 'underReviewRed',
    };
  }
  if (received === 0) {
    return {
      ...card,
      title: 'onboardingWidget.accountL1CompleteNoPaymentReceivedTitle',
      text: 'onboardingWidget.accountL1CompleteNoPaymentReceivedSubtitle',
      amount: limit,
      picture: 'file',
    };
  }
  return {
    ...card,
    title: 'onboardingWidget.currentLimit',
    text: 'onboardingWidget.completeAccountActivationAcceptedPaymentDidNotBreachLimitSubtitle',
    amount: limit,
    limitUse: { received, limit },
    strip: received >= limit - WARNING_DISTANCE ? 'warning' : undefined,
    isPressCounted: true,
  };
}

/** For a merchant who has begun its KYC, or has to before anything else. */
export function getRemainingDetailsCard(
  { received, limit }: LimitUse,
  takesPayments: boolean,
): ActivationCard {
  const card = {
    title: 'onboardingWidget.accountL2MinLimitNotBreachedTitle',
    picture: 'file',
    footer: 'onboardingWidget.completeKYC',
    action: 'submitRemainingDetails',
  } as const;
  if (!takesPayments) {
    return { ...card, text: 'onboardingWidget.submitRemainingDetailsPostL1HelpText' };
  }
  if (!limit) {
    return {
      ...card,
      text: 'onboardingWidget.completeAccountActivationDidNotBreachLimitSubtitle',
    };
  }
  if (received === 0) {
    return {
      ...card,
      text: 'onboardingWidget.accountL2MinLimitNotBreachedSubtitle',
      amount: limit,
    };
  }
  return {
    title: 'onboardingWidget.currentLimit',
    text: 'onboardingWidget.completeAccountActivationAcceptedPaymentDidNotBreachLimitSubtitle',
    amount: limit,
    limitUse: { received, limit },
    footer: 'onboardingWidget.continueCompleteKYC',
    action: card.action,
    isPressCounted: true,
  };
}
