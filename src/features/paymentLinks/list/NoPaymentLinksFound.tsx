import { View } from 'react-native';
import { useTranslation } from '#/i18n/i18n';
import { EmptyState } from '#/shared/components/placeholders/EmptyState';

export function NoPaymentLinksFound() {
  const { t } = useTranslation();
  return (
    <View style={{ marginTop: '20%' }}>
      <EmptyState
        picture="empty"
        title={t('paymentLinks.noPaymentLinkFound')}
        description={t('paymentLinks.noPaymentLinkFoundInfo')}
      />
    </View>
  );
}
