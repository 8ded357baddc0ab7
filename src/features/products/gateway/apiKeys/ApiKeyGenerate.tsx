/*
 * Asks the merchant to generate an API key, with the website and a note about a lost secret above
 * the button where they apply. It holds no state: the owner passes in what to show, and starts the
 * request in `onGenerate`.
 */
import { useTranslation } from '#/i18n/i18n';
import { Button } from '#/quarl/old/Button';
import { Text } from '#/quarl/old/Text';
import { View } from '#/quarl/old/View';
import { testId } from '#/shared/theme/testIds';

interface ApiKeyGenerateProps {
  /** Empty when there is none to show. */
  websiteUrl: string;
  /** True if a key exists whose secret was lost, so that it can't be used. */
  isSecretLost: boolean;
  /**
   * Puts the button in its loading state while the owner's request runs.
   */
  isLoading: boolean;
  onGenerate: () => void;
}

export function ApiKeyGenerate(props: ApiKeyGenerateProps) {
  const { websiteUrl, isSecretLost, isLoading, onGenerate } = props;
  const { t } = useTranslation();
  return (
    <View gap={3} padding={3}>
      {websiteUrl !== '' && (
        <View gap={0.5}>
          <Text size="small" color="shade.960">
            {t('paymentGateway.websiteUrlLabel')}
          </Text>
          <Text>{websiteUrl}</Text>
        </View>
      )}
      {isSecretLost && <Text>{t('paymentGateway.secretLost')}</Text>}
      <Button
        size="large"
        block
        loading={isLoading}
        onClick={onGenerate}
        testID={testId('generate-api-key-button')}
      >
        {t('paymentGateway.generateApiKeyButtonText')}
      </Button>
    </View>
  );
}
