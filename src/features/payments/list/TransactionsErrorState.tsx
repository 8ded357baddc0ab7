import { useTranslation } from 'react-i18next';
import { Box } from '#/quarl/Box';
import { Heading } from '#/quarl/Heading';
import { RefreshIcon } from '#/quarl/icons/Refresh';
import { LinkButton } from '#/quarl/LinkButton';
import { Text } from '#/quarl/Text';
import { TransactionErrorStateIcon } from './TransactionErrorStateIcon';
import type { TransactionListType } from './TransactionListType';

interface TransactionsErrorStateProps {
  type: TransactionListType;
  onRefreshClick: () => void;
}

export function TransactionsErrorState({ type, onRefreshClick }: TransactionsErrorStateProps) {
  const { t } = useTranslation();
  return (
    <Box alignItems="center" padding={['spacing.9', 'spacing.7']}>
      <TransactionErrorStateIcon />
      <Box margin={['spacing.5', 'spacing.0', 'spacing.3']}>
        <Heading size="large" align="center">
          {t(`transaction.${type}.errorText`)}
        </Heading>
      </Box>
      <Text type="subtle" align="center">
        {t('transaction.errorDesc')}
      </Text>
      <Text type="subtle" align="center">
        {t('transaction.tryAgain')}
      </Text>
      <Box height="spacing.5" />
      <LinkButton icon={RefreshIcon} onClick={onRefreshClick}>
        {t('transaction.refresh')}
      </LinkButton>
    </Box>
  );
}
