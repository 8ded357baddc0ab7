/*
 * Chooses the card for a role that isn't in charge of activation, first by whether payments are
 * enabled and then by status. `chooseActivationCard` passes in the rupee amounts from
 * `getLimitUse`. No card here has an action or a footer, so nothing is asked of the colleague.
 */
import { isPaymentsEnabled } from '#/features/activation/record/activationRecord';
import type { ActivationData } from '#/graphql/ActivationData';
import type { ActivationCard } from './activationCard';
import type { LimitUse } from './limitCards';

/** For those who work for the merchant but don't see to its activation. */
export function getColleagueCard(
  activationData: ActivationData,
  { received, limit }: LimitUse,
): ActivationCard | undefined {
  const card = {
    title: 'onboardingWidget.roleNotSupportedTitle',
    picture: 'underReview',
  } as const;
  // Comes before the status, so a merchant under review without payments gets this warning and not
  // the review card below.
  if (!isPaymentsEnabled(activationData)) {
    return {
      ...card,
      text: 'onboardingWidget.submitRemainingDetailsPostL1HelpText',
      strip: 'warning',
    };
  }

  switch (activationData?.activation?.status) {
    case 'INSTANTLY_ACTIVATED': {
      const limitedCard = {
        ...card,
        text: limit
          ? 'onboardingWidget.roleNotSupportedSubTitle'
          : 'onboardingWidget.completeAccountActivationDidNotBreachLimitSubtitle',
        amount: limit,
      } as const;
      // An unknown limit is undefined and takes the second branch, with a text that needs no
      // amount. Receiving 15,000 of 15,000 is already negative; 5,000 is a warning, and the title
      // set after the spread replaces the shared one.
      return limit && received >= limit
        ? { ...limitedCard, strip: 'negative' }
        : {
            ...limitedCard,
            title: 'onboardingWidget.accountKycUnderReview',
            strip: 'warning',
          };
    }
    case 'ACTIVATED_MCC_PENDING':
      return {
        title: 'onboardingWidget.roleNotSupportedActivatedMccTitle',
        text: 'onboardingWidget.roleNotSupportedActivatedMccSubtitle',
        strip: 'positive',
      };
    case 'NEEDS_CLARIFICATION':
      return {
        title: 'onboardingWidget.roleNotSupportedNeedsClarificationTitle',
        text: 'onboardingWidget.roleNotSupportedNeedsClarificationSubtitle',
        picture: 'underReviewRed',
      };
    case 'UNDER_REVIEW':
      return {
        title: 'onboardingWidget.accountKycUnderReview',
        text: 'onboardingWidget.accountUnderReviewWithPaymentsEnabledDedupePassHelptext',
        picture: 'underReview',
      };
    case 'ACTIVATED':
      return undefined;
    // Also catches a missing status.
    default:
      return {
        ...card,
        text: 'onboardingWidget.completeAccountActivationDidNotBreachLimitSubtitle',
      };
  }
}
