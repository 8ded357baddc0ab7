/*
 * Offers payment search by three filters, reports each search to analytics and picks the component
 * that shows the result. The search request that ListSearch builds goes to onSearch, which here
 * only tracks, and to renderResults, which only draws, so neither depends on the other.
 */
import { type AppScreenName, AppScreenNames } from '#/core/analytics/screenNames';
import { useSelfServeEvents } from '#/core/analytics/useSelfServeEvents';
import { useTranslation } from '#/i18n/i18n';
import type { SearchRequest } from '#/shared/components/search/searchFilters';
import { ListSearch } from '#/shared/lists/ListSearch';
import { trackSearch } from '#/shared/lists/trackSearch';
import { PaymentByIdResult } from './PaymentByIdResult';
import { PaymentsResult } from './PaymentsResult';

interface PaymentsSearchProps {
  selectedTab: string;
  /** The screen around the search. */
  screen: AppScreenName;
}

/** Looks through all payments of the merchant, in place of a list. */
export function PaymentsSearch({ selectedTab, screen }: PaymentsSearchProps) {
  const { t } = useTranslation();
  const { trackInitiatedEvent } = useSelfServeEvents(AppScreenNames.TRANSACTIONS);

  const handleSearch = (search: SearchRequest) => {
    // The first event belongs to the transactions screen whatever `screen` says; the caller's
    // screen goes only into the second.
    trackInitiatedEvent('Payment Details Searched');
    trackSearch(search, { screen, listing: AppScreenNames.PAYMENTS_LISTING, tab: 'Payments' });
  };

  return (
    <ListSearch
      type="payments"
      filters={[
        { value: 'email', label: t('listViewSearch.filterOptionEmail') },
        { value: 'paymentID', label: t('listViewSearch.filterOptionPaymentID') },
        { value: 'notes', label: t('listViewSearch.filterOptionNotes') },
      ]}
      selectedTab={selectedTab}
      hasRecentSearches
      onSearch={handleSearch}
      renderResults={(search) => {
        // An id gets a component of its own, while email and notes share PaymentsResult, as would
        // a filter added above. React drops the state of the one when a change of filter brings in
        // the other.
        const Result = search.filter === 'paymentID' ? PaymentByIdResult : PaymentsResult;
        return <Result search={search} screen={screen} />;
      }}
    />
  );
}
