import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { EmptyState } from '#/shared/components/EmptyState';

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
