/*
 * Draws the picture and the translated title that the refunds list shows in place of rows when it
 * has none.
 */
import { useTranslation } from '#/i18n/i18n';
import { EmptyState } from '#/shared/components/placeholders/EmptyState';
import { PaymentsEmptyStateIllustration } from '#/shared/components/placeholders/PaymentsEmptyStateIllustration';

export function NoRefundsFound() {
  const { t } = useTranslation();
  return (
    <EmptyState
      picture={<PaymentsEmptyStateIllustration />}
      title={t('transactions.noRefundsFound')}
    />
  );
}
