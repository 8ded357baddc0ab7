import { useTranslation } from '#/i18n/i18n';
import { EmptyState } from '#/shared/components/EmptyState';
import { PaymentsEmptyStateIllustration } from '#/shared/components/PaymentsEmptyStateIllustration';

export function NoRefundsFound() {
  const { t } = useTranslation();
  return (
    <EmptyState
      picture={<PaymentsEmptyStateIllustration />}
      title={t('transactions.noRefundsFound')}
    />
  );
}
