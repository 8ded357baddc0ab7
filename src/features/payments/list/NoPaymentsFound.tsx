import { useTranslation } from 'react-i18next';
import { Box } from '#/quarl/Box';
import { Heading } from '#/quarl/Heading';
import { Text } from '#/quarl/Text';
import { PaymentsEmptyStateIllustration } from '#/shared/components/PaymentsEmptyStateIllustration';

export function NoPaymentsFound() {
  const { t } = useTranslation();
  return (
    <Box alignItems="center" padding={['spacing.7', 'spacing.7']} gap="spacing.3">
      <PaymentsEmptyStateIllustration />
      <Heading size="large" align="center">
        {t('payments.noPaymentFound')}
      </Heading>
      <Text type="subtle" align="center">
        {t('transactions.noPaymentsDescription')}
      </Text>
    </Box>
  );
}
