/*
 * Shows the merchant's API key with its creation date, or offers to generate one. A single hook
 * supplies the key, the loading flag and the failure, and the component picks from these one of
 * three cards: the key, a retry notice or the offer. Generating isn't done here: the button
 * reports the press and moves on to the verification screen.
 */
import { AppScreenNames } from '#/core/analytics/screenNames';
import { getApiKeyCreateAtDisplayDateFormatV2 } from '#/core/formats/dates';
import { useApiKeyDetails } from '#/features/products/gateway/useApiKeyDetails';
import { LinkedCard } from '#/features/settings/groups/LinkedCard';
import { useTrackButton } from '#/features/settings/groups/useTrackButton';
import { useTranslation } from '#/i18n/i18n';
import { Text } from '#/quarl/old/Text';
import { View } from '#/quarl/old/View';
import RouteNames from '#/routes/RouteNames';
import { useAppNavigation } from '#/routes/useAppNavigation';
import { TouchableText } from '#/shared/components/buttons/TouchableText';
import { RetryNotice } from '#/shared/components/placeholders/RetryNotice';
import { SettingsItemCard } from '#/shared/settingsCards/SettingsItemCard';
import { testId } from '#/shared/theme/testIds';

/** The key in use, or the way to a first one. */
export function ApiKeys({ showAssistOption }: { showAssistOption: boolean }) {
  const { t } = useTranslation();
  const { navigate } = useAppNavigation();
  const trackButton = useTrackButton(AppScreenNames.WEBSITE_AND_APP_SETTINGS);
  const { updatedApiKey, createdAt, apiKeysLoading, hasFailed, reload } = useApiKeyDetails();

  const handleGenerateApiKeys = () => {
    trackButton('Generate API Keys Button');
    navigate(RouteNames.WEBSITE_AND_APP_VERIFICATION);
  };

  // These props are spread into each of the three cards, so the title, loading state and test ID
  // stay the same whichever one is drawn.
  const card = {
    title: t('websiteAndAppDetails.apiKeys'),
    isLoading: apiKeysLoading,
    testID: 'api-keys-card',
  };

  // The key is checked before the failure, so a key that is already known stays on show even if
  // hasFailed is set as well.
  if (updatedApiKey) {
    return (
      <LinkedCard {...card}>
        <SettingsItemCard.ListItem
          title={t('websiteAndAppDetails.apiKeyID')}
          value={updatedApiKey}
        />
        <SettingsItemCard.ListItem
          title={getApiKeyCreateAtDisplayDateFormatV2(createdAt)}
          showDivider={false}
        />
      </LinkedCard>
    );
  }

  // This has to come before the offer. Without it a failed load would fall through, and a merchant
  // who already has a key would be invited to generate a first one.
  if (hasFailed) {
    return (
      <LinkedCard {...card}>
        <View padding={2}>
          <RetryNotice message={t('error.subHeading')} onRetry={reload} />
        </View>
      </LinkedCard>
    );
  }

  // Reached with neither a key nor a failure, which is also the case while the first load is
  // running; isLoading from the shared props tells the card so.
  return (
    <LinkedCard
      {...card}
      button={{
        title: t('websiteAndAppDetails.generateApiKeysButtonTitle'),
        onClick: handleGenerateApiKeys,
        testID: 'add-website-button',
      }}
    >
      <SettingsItemCard.ListItem
        title={t('websiteAndAppDetails.apiKeysPlaceHolderText')}
        showDivider={false}
      />
      {showAssistOption && (
        <View padding={[0, 2, 2]}>
          <Text size="xsmall" color="shade.960">
            {t('websiteAndAppDetails.paymentGatewayDescription')}
            <TouchableText
              weight="bold"
              color="primary.900"
              onPress={() => navigate(RouteNames.KESTRANE_ASSIST)}
              testID={testId('kestrane-assist-button-text')}
            >
              {t('websiteAndAppDetails.kestraneAssist')}
            </TouchableText>
          </Text>
        </View>
      )}
    </LinkedCard>
  );
}
