/*
 * Fills the space it is given with a centred, translated notice that payment links are disabled.
 * The text used is the one without a support link.
 */
import { useTranslation } from '#/i18n/i18n';
import { View } from '#/quarl/old/View';
import { EmptyState } from '#/shared/components/placeholders/EmptyState';
import { testId } from '#/shared/theme/testIds';

export function PaymentLinksDisabled() {
  const { t } = useTranslation();
  return (
    <View flex={1} justifyContent="center">
      <EmptyState
        picture="unavailable"
        title={t('paymentLinks.paymentLinkDisabledText')}
        description={t('paymentLinks.paymentLinkDisableTextWithoutSupportLink')}
        testID={testId('payment-links-disabled')}
      />
    </View>
  );
}
