import { StyleSheet, View } from 'react-native';
import AnalyticsTracker from '#/core/analytics/AnalyticsTracker';
import { AppScreenNames } from '#/core/analytics/screenNames';
import { FeatureGate } from '#/core/gates/FeatureGate';
import { useApiKeyDetails } from '#/features/products/gateway/useApiKeyDetails';
import { useTranslation } from '#/i18n/i18n';
import { Button } from '#/quarl/old/Button';
import RouteNames from '#/routes/RouteNames';
import { useAppNavigation } from '#/routes/useAppNavigation';
import { ScreenFloor } from '#/shared/components/snackbar/ScreenFloor';
import { testId } from '#/shared/theme/testIds';

/** Floats over the guide, and leads on to the merchant's first key or to those there are. */
export function ApiKeyButton({ bottom }: { bottom: number }) {
  const { t } = useTranslation();
  const { navigate } = useAppNavigation();
  const { updatedApiKey, apiKeysLoading, hasFailed } = useApiKeyDetails();

  if (apiKeysLoading) return null;

  const getLabel = () => {
    // The screen that it opens asks once more.
    if (hasFailed) return t('paymentGateway.apiKeysScreenTitle');
    return updatedApiKey ? t('paymentGateway.viewOldAPIKeys') : t('paymentGateway.generateAPIKeys');
  };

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
      <View style={[styles.place, { paddingBottom: bottom }]}>
        <ScreenFloor />
        <Button
          onClick={handleApiKeyGeneration}
          testID={updatedApiKey ? undefined : testId('generate-api-key-button')}
        >
          {getLabel()}
        </Button>
      </View>
    </FeatureGate>
  );
}

const styles = StyleSheet.create({
  // What lies beside the button can be pressed.
  place: { position: 'absolute', bottom: 0, alignSelf: 'center', pointerEvents: 'box-none' },
});
