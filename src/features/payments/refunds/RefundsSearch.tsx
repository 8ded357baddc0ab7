import { useTranslation } from '#/i18n/i18n';
import { ListSearch } from '#/shared/lists/ListSearch';
import { RefundByIdResult, RefundsOfPaymentResult } from './RefundSearchResults';

/** Looks for a refund, or for all refunds of a payment, in place of the list. */
export function RefundsSearch() {
  const { t } = useTranslation();
  return (
    <ListSearch
      type="refunds"
      filters={[
        { value: 'refundID', label: t('listViewSearch.refundId') },
        { value: 'paymentID', label: t('listViewSearch.paymentId') },
      ]}
      selectedTab="payments"
      renderResults={({ filter, text }) =>
        filter === 'paymentID' ? (
          <RefundsOfPaymentResult id={text} />
        ) : (
          <RefundByIdResult id={text} />
        )
      }
    />
  );
}
