import { useTranslation } from 'react-i18next';
import { Box } from '#/quarl/Box';
import { Heading } from '#/quarl/Heading';
import { PaymentsEmptyStateIllustration } from '#/shared/components/PaymentsEmptyStateIllustration';

export function NoRefundsFound() {
  const { t } = useTranslation();
  return (
    <Box alignItems="center" padding="spacing.7" gap="spacing.3">
      <PaymentsEmptyStateIllustration />
      <Heading size="large" align="center">
        {t('transactions.noRefundsFound')}
      </Heading>
    </Box>
  );
}
