import AnalyticsTracker from '#/core/analytics/AnalyticsTracker';
import { AppScreenNames } from '#/core/analytics/screenNames';
import { RemoteConfigKeys } from '#/core/remoteConfig/remoteConfigKeys';
import type { ActivationTab } from '#/features/activation/record/activationTabs';
import RouteNames from '#/routes/RouteNames';
import { useAppNavigation } from '#/routes/useAppNavigation';
import { useSupportPage } from '#/shared/components/useSupportPage';
import type { CardAction } from './activationCard';

type FormAction = Extract<
  CardAction,
  'startForms' | 'completeKyc' | 'reviewDetails' | 'submitRemainingDetails'
>;

/** The tab at which each press opens the forms, and what analytics hears of it. */
const FORM_PRESSES: Record<
  FormAction,
  { tab: ActivationTab; objectName: string; ctaLocation: string; ctaLabel: string }
> = {
  startForms: {
    tab: 'businessOverview',
    objectName: 'L1 Form',
    ctaLocation: 'Reviewing your KYC details Card',
    ctaLabel: 'Reviewing your KYC details',
  },
  completeKyc: {
    tab: 'bankAndCompanyDetails',
    objectName: 'L2 Form',
    ctaLocation: 'Complete Account Activation Card',
    ctaLabel: 'Complete Account Activation',
  },
  reviewDetails: {
    tab: 'bankAndCompanyDetails',
    objectName: 'L2 Form',
    ctaLocation: 'Account Activation Card',
    ctaLabel: 'Account Activation',
  },
  submitRemainingDetails: {
    tab: 'bankAndCompanyDetails',
    objectName: 'L2 Form',
    ctaLocation: 'Activate Your Account Card',
    ctaLabel: 'Submit Remaining Details',
  },
};

type Options = {
  /** The user goes on where the activation began, on the company's web page. */
  isActivatedOnWeb: boolean;
  onAcknowledge: () => void;
};

/** What the cards' presses do. */
export function useCardActions({ isActivatedOnWeb, onAcknowledge }: Options) {
  const { navigate } = useAppNavigation();
  const openSupportPage = useSupportPage(
    AppScreenNames.HOME,
    RemoteConfigKeys.SUPPORT_SCREEN_HEADER,
  );

  const openForms = (action: FormAction) => {
    const { tab, objectName, ctaLocation, ctaLabel } = FORM_PRESSES[action];
    AnalyticsTracker.track({
      objectName,
      actionName: 'Initiated',
      screen: AppScreenNames.HOME,
      properties: { ctaLocation, ctaLabel },
    });
    if (isActivatedOnWeb) navigate(RouteNames.ONBOARDING_WEBVIEW);
    else navigate(RouteNames.ACTIVATION_TABS, { tab });
  };

  const openQuestions = () => {
    AnalyticsTracker.track({
      objectName: 'Clarification CTA',
      actionName: 'Clicked',
      screen: AppScreenNames.HOME,
    });
    navigate(isActivatedOnWeb ? RouteNames.ONBOARDING_WEBVIEW : RouteNames.NEEDS_CLARIFICATION);
  };

  return (action: CardAction) => {
    switch (action) {
      case 'answerQuestions':
        return openQuestions();
      case 'contactSupport':
        return openSupportPage();
      case 'acknowledge':
        return onAcknowledge();
      default:
        return openForms(action);
    }
  };
}
