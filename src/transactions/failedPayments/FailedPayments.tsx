/*
 * Fills the shared ListScreen with the failed payments: their list, a payments search tied to this
 * screen's name, and a translated heading.
 */
import { useEffect } from 'react';
import { useTranslation } from 'react-i18next';
import { AppScreenNames } from '#/navigation/names/screenNames';
import { testId } from '#/shared/theme/testIds';
import { ListScreen } from '#/transactions/list/ListScreen';
import { PaymentsSearch } from '#/transactions/search/PaymentsSearch';
import { FailedPaymentsList } from './FailedPaymentsList';
import { trackFailedPayments } from './trackFailedPayments';

export function FailedPayments() {
  const { t } = useTranslation();

  // The empty list makes this run on mount, not on later renders. The arrow hands the call's
  // result to React as a cleanup, so that must be a function or nothing.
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
