import { useState } from 'react';
import { useTranslation } from '#/i18n/i18n';
import { View } from '#/quarl/old/View';
import { Divider } from '#/shared/components/rows/Divider';
import { Search } from '#/shared/components/search/Search';
import { useSearchContext } from '#/shared/lists/SearchContext';
import { RefundByIdResult, RefundsOfPaymentResult } from './RefundSearchResults';

/** Looks for a refund, or for all refunds of a payment, in place of the list. */
export function RefundsSearch() {
  const { t } = useTranslation();
  const { handleSearchVisibility } = useSearchContext();
  const [search, setSearch] = useState({ filter: '', text: '', attempt: 0 });

  const Result = search.filter === 'paymentID' ? RefundsOfPaymentResult : RefundByIdResult;

  return (
    <View flex={1}>
      <Search
        type="refunds"
        filters={[
          { value: 'refundID', label: t('listViewSearch.refundId') },
          { value: 'paymentID', label: t('listViewSearch.paymentId') },
        ]}
        onSearch={({ filter, text }) => setSearch({ filter, text, attempt: search.attempt + 1 })}
        handleSearchVisibility={handleSearchVisibility}
        selectedTab="payments"
      />
      {/* Each attempt asks the server anew, also for the same text. */}
      {search.attempt > 0 ? <Result key={search.attempt} id={search.text} /> : <Divider />}
    </View>
  );
}
