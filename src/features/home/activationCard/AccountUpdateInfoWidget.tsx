/*
 * Shows a card that takes the merchant to the screen for one open question about an account
 * update. A table gives each kind of update its title, route and analytics property. The component
 * looks up its entry, reports that the card was seen, and on a press reports that and navigates.
 */
import { useEffect } from 'react';
import AnalyticsTracker from '#/core/analytics/AnalyticsTracker';
import { AppScreenNames } from '#/core/analytics/screenNames';
import { useTranslation } from '#/i18n/i18n';
import { Text } from '#/quarl/old/Text';
import RouteNames from '#/routes/RouteNames';
import { useAppNavigation } from '#/routes/useAppNavigation';
import { OnboardingCardFooter, OnboardingInfoWidget } from './OnboardingInfoWidget';

/**
 * The keys are also the allowed values of workflowType, so a further kind of update needs just an
 * entry here. The const assertion keeps the titles and routes as literal types.
 */
const updates = {
  MERCHANT_BANK_DETAILS_UPDATE: {
    title: 'onboardingWidget.bankActionRequiredTitle',
    route: RouteNames.BANK_ACCOUNT_UPDATE_NEEDS_CLARIFICATION,
    property: 'bankAccountClarificationRequired',
  },
  MERCHANT_UPDATE_GSTIN: {
    title: 'onboardingWidget.gstActionRequiredTitle',
    route: RouteNames.GSTIN_UPDATE_NEEDS_CLARIFICATION,
    property: 'gstinClarificationRequired',
  },
} as const;

function track(actionName: string, properties?: Record<string, boolean>) {
  AnalyticsTracker.track({
    objectName: 'Self Serve Needs Clarification Card',
    actionName,
    screen: AppScreenNames.HOME,
    properties,
  });
}

/** Leads to a question that a reviewer has about the merchant's new bank account or GSTIN. */
export function AccountUpdateInfoWidget({ workflowType }: { workflowType: keyof typeof updates }) {
  const { t } = useTranslation();
  const { navigate } = useAppNavigation();
  const { title, route, property } = updates[workflowType];

  // Runs after mounting and again only if the property changes. For a bank update the event
  // carries bankAccountClarificationRequired: true.
  useEffect(() => track('Viewed', { [property]: true }), [property]);

  return (
    <OnboardingInfoWidget
      heading={t(title)}
      topIndicatorStrip="negative"
      footer={<OnboardingCardFooter title={t('onboardingWidget.completeVerification')} />}
      onClick={() => {
        track('Clicked');
        navigate(route);
      }}
    >
      <Text size="small" color="tone.950">
        {t('onboardingWidget.gstAndBankActionRequiredSubTitle')}
      </Text>
    </OnboardingInfoWidget>
  );
}
