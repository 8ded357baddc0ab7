/*
 * Joins the list of failed payments and the payments search in one `ListScreen`, which supplies
 * the heading around them. The search is the one for all payments; only the screen name it is
 * given is particular to failures.
 */
import { useEffect } from 'react';
import { AppScreenNames } from '#/core/analytics/screenNames';
import { PaymentsSearch } from '#/features/payments/search/PaymentsSearch';
import { useTranslation } from '#/i18n/i18n';
import { ListScreen } from '#/shared/lists/ListScreen';
import { testId } from '#/shared/theme/testIds';
import { FailedPaymentsList } from './FailedPaymentsList';
import { trackFailedPayments } from './trackFailedPayments';

export function FailedPayments() {
  const { t } = useTranslation();

  // The empty dependencies report the screen once per mount, not on every render.
  useEffect(() => trackFailedPayments('Failed Payments Screen', 'Rendered'), []);

  return (
    <ListScreen
      title={t('transaction.failedPayments.heading')}
      list={<FailedPaymentsList />}
      search={<PaymentsSearch selectedTab="payments" screen={AppScreenNames.FAILED_PAYMENTS} />}
      headerTestID={testId('failed-payments-header')}
    />
  );
}
