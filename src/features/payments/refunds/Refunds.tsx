/*
 * Puts the refunds list and its search into the shared list screen under one heading.
 */
import { useEffect } from 'react';
import { useTranslation } from '#/i18n/i18n';
import { ListScreen } from '#/shared/lists/ListScreen';
import { testId } from '#/shared/theme/testIds';
import { RefundsList } from './RefundsList';
import { RefundsSearch } from './RefundsSearch';
import { trackRefunds } from './trackRefunds';

export function Refunds() {
  const { t } = useTranslation();

  // The empty dependency list ties the report to mounting, so later renders don't repeat it.
  // `trackRefunds` returns nothing, so the effect has no cleanup.
  useEffect(() => trackRefunds('Refunds Screen', 'Rendered', { version: 'v2' }), []);

  return (
    <ListScreen
      title={t('transaction.refunds.heading')}
      list={<RefundsList />}
      search={<RefundsSearch />}
      headerTestID={testId('refund-payments-header')}
    />
  );
}
