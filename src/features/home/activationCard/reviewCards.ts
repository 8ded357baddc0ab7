import { getDedupeStatus } from '#/features/activation/record/activationRecord';
import type { ActivationData } from '#/graphql/ActivationData';
import type { ActivationCard } from './activationCard';
import type { UpiNews } from './upiNews';

export const NOT_SUPPORTED = {
  isNotSupported: true,
  topPicture: 'reject',
  footer: 'onboardingWidget.contactUs',
  action: 'contactSupport',
} as const;

const GOT_IT = {
  footer: 'onboardingWidget.accountActivatedButton',
  action: 'acknowledge',
} as const;

function getUnderReviewCard(wasAsked: boolean): ActivationCard {
  if (wasAsked) {
    return {
      title: 'onboardingWidget.submittedClarificationTitleText',
      text: 'onboardingWidget.submittedClarificationSubtitleText',
      picture: 'letterBox',
      action: 'reviewDetails',
    };
  }
  return {
    title: 'onboardingWidget.accountKycUnderReview',
    text: 'onboardingWidget.accountUnderReviewWithPaymentsEnabledDedupePassHelptext',
    picture: 'underReview',
    action: 'reviewDetails',
  };
}

/** For a merchant who has sent all its papers: what the company makes of them. */
export function getReviewCard(
  activationData: NonNullable<ActivationData>,
  { upiNews, isAcknowledged }: { upiNews?: UpiNews; isAcknowledged?: boolean },
): ActivationCard | 'upiNews' | undefined {
  const { activation, isFundsOnHold } = activationData;
  const { status, dedupe, isHardLimitReached } = activation ?? {};
  const pastStatuses = activation?.activationStatusChangeLogs ?? [];
  const underReviewCard = getUnderReviewCard(pastStatuses.includes('NEEDS_CLARIFICATION'));

  if (status === 'REJECTED') {
    return { ...NOT_SUPPORTED, title: 'onboardingWidget.businessNotSupportedTitleTextAfterL2' };
  }
  if (isHardLimitReached) {
    return {
      title: 'onboardingWidget.accountKycUnderReview',
      heading: 'onboardingWidget.merchantHardLimitReachedTitle',
      points: [
        'onboardingWidget.merchantHardLimitReachedSubtitleFirstPoint',
        'onboardingWidget.merchantHardLimitReachedSubtitleSecondPoint',
      ],
      strip: 'positive',
    };
  }
  if (status === 'UNDER_REVIEW' && getDedupeStatus(dedupe) === 'passed') return underReviewCard;
  if (isFundsOnHold && pastStatuses.includes('ACTIVATED_MCC_PENDING')) {
    return {
      title: 'onboardingWidget.fundsOnHoldTitle',
      text: 'onboardingWidget.fundsOnHoldSubtitle',
      topPicture: 'securityCamera',
      footer: 'onboardingWidget.contactSupport',
      action: 'contactSupport',
    };
  }

  switch (status) {
    case 'NEEDS_CLARIFICATION':
      return {
        title: 'onboardingWidget.clarificationRequiredTitle',
        text: 'onboardingWidget.accountNeedsClarificationHelpText',
        strip: 'negative',
        footer: 'onboardingWidget.completeKYC',
        action: 'answerQuestions',
      };
    case 'ACTIVATED':
      if (isAcknowledged) return upiNews && 'upiNews';
      return {
        ...GOT_IT,
        title: 'onboardingWidget.accountActivatedTitleText',
        points: [
          'onboardingWidget.accountActivatedHelpTextFirstPoint',
          'onboardingWidget.accountActivatedHelpTextSecondPoint',
        ],
        strip: 'positive',
        upiNews,
        isPressCounted: true,
      };
    case 'ACTIVATED_MCC_PENDING':
      return {
        ...(upiNews && GOT_IT),
        title: 'onboardingWidget.submittedL2ActivatedMccTitle',
        points: [
          'onboardingWidget.submittedL2ActivatedMccSubtitleFirstPoint',
          'onboardingWidget.submittedL2ActivatedMccSubtitleSecondPoint',
        ],
        strip: 'positive',
        upiNews,
      };
    default:
      return underReviewCard;
  }
}
