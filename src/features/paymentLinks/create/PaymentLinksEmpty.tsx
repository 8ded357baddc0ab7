/*
 * Fills the place of the recent links when there are none: an illustration above a translated
 * line, centred in an area with a minimum height, so the section doesn't collapse.
 */
import { useTranslation } from '#/i18n/i18n';
import { Text } from '#/quarl/old/Text';
import { View } from '#/quarl/old/View';
import { PaymentsEmptyStateIllustration } from '#/shared/components/placeholders/PaymentsEmptyStateIllustration';

export function PaymentLinksEmpty() {
  const { t } = useTranslation();
  return (
    <View minHeight="232px" alignItems="center" justifyContent="center" gap={2.5}>
      <PaymentsEmptyStateIllustration />
      <Text size="large" weight="bold" align="center">
        {t('createPaymentLink.paymentLinkNotCreated')}
      </Text>
    </View>
  );
}
