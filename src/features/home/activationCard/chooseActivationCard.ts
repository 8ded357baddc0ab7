import { differenceInDays } from 'date-fns/differenceInDays';
import { formatNumberToAmount } from '#/core/formats/money';
import {
  getDedupeStatus,
  isCheckFailed,
  isPaymentsEnabled,
  isUnRegisteredBusinessUnderAsyncPanVerification,
} from '#/features/activation/record/activationRecord';
import type { ActivationData, MerchantEscalations } from '#/graphql/ActivationData';
import type { MerchantActivationStatusEnum, MerchantRoleEnum } from '#/graphql/generated/enums';
import type { ActivationCard } from './activationCard';
import { getColleagueCard } from './colleagueCard';
import { getLimitCard, getLimitUse, getRemainingDetailsCard } from './limitCards';
import { getReviewCard, NOT_SUPPORTED } from './reviewCards';
import type { UpiNews } from './upiNews';

export type ActivationFacts = {
  activationData?: ActivationData;
  escalations?: MerchantEscalations;
  /** What customers have paid so far, in paise; missing when it isn't known. */
  received?: number;
  /** Something that the choice depends on is still on its way. */
  isLoading?: boolean;
  /** A reviewer waits for the merchant's answer about a new bank account. */
  isBankAccountAsked?: boolean;
  /** The same about a new GSTIN. */
  isGstinAsked?: boolean;
  upiNews?: UpiNews;
  /** The merchant has read that its account is activated. */
  isAcknowledged?: boolean;
  now: Date;
  maxVisibilityDays: number;
  isOnboardingPaused?: boolean;
  /** In rupees, for merchants who take payments by UPI only; missing while there are none. */
  upiLimit?: number;
};

const IN_CHARGE: MerchantRoleEnum[] = ['OWNER', 'ADMIN', 'MANAGER', 'FINANCE'];

const COMPLETE_KYC = {
  picture: 'file',
  footer: 'onboardingWidget.completeKYC',
  action: 'completeKyc',
} as const;

function isLongActivated({ activationData, now, maxVisibilityDays }: ActivationFacts) {
  const { status, paymentsActivatedAt } = activationData?.activation ?? {};
  return (
    (status === 'ACTIVATED' || status === 'ACTIVATED_MCC_PENDING') &&
    Boolean(paymentsActivatedAt) &&
    differenceInDays(now, new Date(String(paymentsActivatedAt))) > maxVisibilityDays
  );
}

/** Whether the first forms have not led to a complete set of papers yet. */
function hasFormsLeft(activationData: NonNullable<ActivationData>) {
  const { activation, business, stakeholder } = activationData;
  const { milestone, flow } = activation ?? {};
  if (milestone === 'L1_COMPLETED') return true;
  if (milestone === 'L2_COMPLETED') return false;
  const isPanWrong = isCheckFailed(stakeholder?.panVerificationStatus);
  return flow?.domestic === 'GREYLIST' || (business?.type?.value === 'UNREGISTERED' && isPanWrong);
}

function getFirstFormsCard({ business }: NonNullable<ActivationData>): ActivationCard {
  const hasBegun =
    business?.type?.value ||
    business?.category?.value ||
    business?.subCategory?.value ||
    business?.address?.registered?.line1?.value;
  return {
    title: 'onboardingWidget.activateYourAccount',
    text: hasBegun
      ? 'onboardingWidget.startedFillingL1FormSubtitle'
      : 'onboardingWidget.accountActivateHelpText',
    picture: 'file',
    footer: 'onboardingWidget.activateCTA',
    action: 'startForms',
  };
}

/** While no new merchants are taken on, some are told so. */
function getPauseCard(status: MerchantActivationStatusEnum | null | undefined) {
  if (!status) {
    return {
      ...COMPLETE_KYC,
      title: 'onboardingWidget.onboardingPausedTitle',
      text: 'onboardingWidget.onboardingPausedSubText',
    } as const;
  }
  if (status !== 'UNDER_REVIEW') return undefined;
  return {
    title: 'onboardingWidget.accountKycUnderReview',
    text: 'onboardingPaused.L2SubmitModalContent',
    picture: 'letterBox',
    action: 'reviewDetails',
  } as const;
}

/**
 * The one thing that Home says about the merchant's activation. Some of the cards are drawn
 * by components of their own, and have only a name here.
 */
export function chooseActivationCard(
  facts: ActivationFacts,
): ActivationCard | 'bankAccountAsked' | 'gstinAsked' | 'loading' | 'upiNews' | undefined {
  const { activationData, escalations, received, upiLimit } = facts;
  const { status, milestone, dedupe, isFormSubmitted } = activationData?.activation ?? {};

  if (facts.isBankAccountAsked) return 'bankAccountAsked';
  if (facts.isGstinAsked) return 'gstinAsked';
  if (isLongActivated(facts)) return undefined;
  if (facts.isLoading) return 'loading';
  if (!activationData) return undefined;

  const limitUse = getLimitUse(escalations, received);
  const { role } = activationData;
  if (role && !IN_CHARGE.includes(role)) return getColleagueCard(activationData, limitUse);
  if (status === 'KYC_QUALIFIED_UNACTIVATED') {
    return {
      title: 'onboardingWidget.unqualifiedKycTitle',
      text: 'onboardingWidget.unqualifiedKycSubText',
    };
  }
  const pauseCard = facts.isOnboardingPaused && getPauseCard(status);
  if (pauseCard) return pauseCard;

  const dedupeStatus = getDedupeStatus(dedupe);
  if (dedupeStatus === 'blocked') {
    return { ...NOT_SUPPORTED, title: 'onboardingWidget.businessNotSupportedTitleText' };
  }
  if (upiLimit && status === 'P2PM_ACTIVATED' && milestone === 'P2PM') {
    return {
      title: 'onboardingWidget.acceptPaymentDescription',
      amount: formatNumberToAmount({ amount: upiLimit }),
      picture: 'upiPlane',
    };
  }

  const isL1Completed = milestone === 'L1_COMPLETED';
  if (isL1Completed && isUnRegisteredBusinessUnderAsyncPanVerification(activationData)) {
    return {
      ...COMPLETE_KYC,
      title: 'onboardingWidget.completeAccountActivation',
      text: 'onboardingWidget.submitRemainingDetailsPanVerificationNotCompletedSubtitle',
      action: 'startForms',
    };
  }
  if (isL1Completed && !status) {
    return {
      ...COMPLETE_KYC,
      title: 'onboardingWidget.completeAccountActivation',
      text: 'onboardingWidget.accountNotInstantlyActivatedSubtext',
    };
  }
  if (isL1Completed && isPaymentsEnabled(activationData) && dedupeStatus === 'passed') {
    return getLimitCard(limitUse);
  }
  if (hasFormsLeft(activationData)) {
    return getRemainingDetailsCard(limitUse, status === 'INSTANTLY_ACTIVATED');
  }
  if (!isFormSubmitted && milestone !== 'L2_COMPLETED') return getFirstFormsCard(activationData);
  return getReviewCard(activationData, facts);
}
