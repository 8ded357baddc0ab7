/*
 * Fills the shared empty state with a picture and two translated texts. It passes no button, so
 * nothing can be retried from here.
 */
import { useTranslation } from '#/i18n/i18n';
import { EmptyState } from '#/shared/components/placeholders/EmptyState';
import { PaymentsEmptyStateIllustration } from '#/shared/components/placeholders/PaymentsEmptyStateIllustration';

export function NoPaymentsFound() {
  const { t } = useTranslation();
  return (
    <EmptyState
      picture={<PaymentsEmptyStateIllustration />}
      title={t('payments.noPaymentFound')}
      description={t('transactions.noPaymentsDescription')}
    />
  );
}
