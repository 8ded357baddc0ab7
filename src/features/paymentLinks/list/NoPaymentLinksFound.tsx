import { useTranslation } from 'react-i18next';
import { EmptyState } from '#/shared/components/EmptyState';

export function NoPaymentLinksFound() {
  const { t } = useTranslation();
  return (
    <EmptyState
      picture="empty"
      title={t('paymentLinks.noPaymentLinkFound')}
      description={t('paymentLinks.noPaymentLinkFoundInfo')}
    />
  );
}
