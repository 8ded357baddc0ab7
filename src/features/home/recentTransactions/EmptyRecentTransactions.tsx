/*
 * Stands in for the payment rows when the list has loaded and is empty: an illustration with a
 * translated line below it, without state or actions.
 */
import { useTranslation } from '#/i18n/i18n';
import { Text } from '#/quarl/old/Text';
import { View } from '#/quarl/old/View';
import { PaymentsEmptyStateIllustration } from '#/shared/components/placeholders/PaymentsEmptyStateIllustration';

export function EmptyRecentTransactions() {
  const { t } = useTranslation();
  return (
    <View alignItems="center" gap={2} padding={[2, 1, 1]}>
      <PaymentsEmptyStateIllustration />
      <Text size="small" color="shade.960" align="center">
        {t('recentTransactions.noPaymentsFoundInfo')}
      </Text>
    </View>
  );
}
