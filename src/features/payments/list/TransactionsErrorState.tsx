/*
 * Fills the shared empty state with the error picture, a heading for the list's type, a
 * description common to all types and a link that calls `onRefreshClick`.
 */
import { useTranslation } from '#/i18n/i18n';
import { RefreshIcon } from '#/quarl/icons/Refresh';
import { LinkButton } from '#/quarl/LinkButton';
import { EmptyState } from '#/shared/components/placeholders/EmptyState';
import { TransactionErrorStateIcon } from './TransactionErrorStateIcon';
import type { TransactionListType } from './TransactionListType';

interface TransactionsErrorStateProps {
  type: TransactionListType;
  onRefreshClick: () => void;
}

export function TransactionsErrorState({ type, onRefreshClick }: TransactionsErrorStateProps) {
  const { t } = useTranslation();
  // The type is part of the heading's key: 'refunds' reads `transaction.refunds.errorText`, so a
  // new type needs its own translation.
  return (
    <EmptyState
      picture={<TransactionErrorStateIcon />}
      title={t(`transaction.${type}.errorText`)}
      description={`${t('transaction.errorDesc')}\n${t('transaction.tryAgain')}`}
    >
      <LinkButton icon={RefreshIcon} onClick={onRefreshClick}>
        {t('transaction.refresh')}
      </LinkButton>
    </EmptyState>
  );
}
