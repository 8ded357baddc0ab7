/*
 * Offers a button that leads from the guide to the API keys screen, if the feature gate lets it.
 * What is known about the merchant's keys decides only the wording, the analytics label and the
 * test id; the tap opens the same screen in each case, and that screen works out the step for
 * itself.
 */
import AnalyticsTracker from '#/core/analytics/AnalyticsTracker';
import { AppScreenNames } from '#/core/analytics/screenNames';
import { FeatureGate } from '#/core/gates/FeatureGate';
import { useApiKeyDetails } from '#/features/products/gateway/useApiKeyDetails';
import { useTranslation } from '#/i18n/i18n';
import { Button } from '#/quarl/old/Button';
import RouteNames from '#/routes/RouteNames';
import { useAppNavigation } from '#/routes/useAppNavigation';
import { ScreenFooter } from '#/shared/components/pages/ScreenFooter';
import { testId } from '#/shared/theme/testIds';

/** Stands below the guide, and leads on to the merchant's first key or to those there are. */
export function ApiKeyButton() {
  const { t } = useTranslation();
  const { navigate } = useAppNavigation();
  const { updatedApiKey, apiKeysLoading, hasFailed } = useApiKeyDetails();

  // Waits for the keys, so that the label doesn't change under the reader's finger.
  if (apiKeysLoading) return null;

  // Failure is checked first: without an answer, a missing key doesn't mean that there is none.
  const getLabel = () => {
    // After a failure, the screen that opens loads the keys again.
    if (hasFailed) return t('paymentGateway.apiKeysScreenTitle');
    return updatedApiKey ? t('paymentGateway.viewOldAPIKeys') : t('paymentGateway.generateAPIKeys');
  };

  // Reports the tap before leaving, with a fixed English label instead of the translated one on
  // the button.
  const handleApiKeyGeneration = () => {
    AnalyticsTracker.track({
      objectName: 'Generate API CTA',
      actionName: 'Clicked',
      screen: AppScreenNames.ASSIST,
      properties: {
        ctaLabel: updatedApiKey ? 'Regenerate API key' : 'Generate API key',
        ctaLocation: 'Card',
        screen: AppScreenNames.ASSIST,
      },
    });
    navigate(RouteNames.WEBSITE_AND_APP_VERIFICATION);
  };

  return (
    <FeatureGate feature="paymentGateway.generateApiKeys">
      <ScreenFooter>
        <Button
          size="large"
          block
          onClick={handleApiKeyGeneration}
          testID={updatedApiKey ? undefined : testId('generate-api-key-button')}
        >
          {getLabel()}
        </Button>
      </ScreenFooter>
    </FeatureGate>
  );
}
