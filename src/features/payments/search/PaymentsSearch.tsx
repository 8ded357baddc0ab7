import AnalyticsTracker from '#/core/analytics/AnalyticsTracker';
import { type AppScreenName, AppScreenNames } from '#/core/analytics/screenNames';
import { useSelfServeEvents } from '#/core/analytics/useSelfServeEvents';
import { useTranslation } from '#/i18n/i18n';
import type { SearchRequest } from '#/shared/components/search/searchFilters';
import { ListSearch } from '#/shared/lists/ListSearch';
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

  const trackSearch = ({ text, filter, searchTriggerSource }: SearchRequest) => {
    trackInitiatedEvent('Payment Details Searched');
    AnalyticsTracker.track({
      objectName: 'Search',
      actionName: 'Requested',
      screen: AppScreenNames.PAYMENTS_LISTING,
      properties: {
        tab: 'Payments',
        filterName: filter,
        filterValue: text,
        source: searchTriggerSource,
      },
    });
    AnalyticsTracker.track({
      objectName: 'Search',
      actionName: 'Request',
      screen,
      properties: { searchingFor: searchTriggerSource },
    });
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
      onSearch={trackSearch}
      renderResults={(search) => {
        const Result = search.filter === 'paymentID' ? PaymentByIdResult : PaymentsResult;
        return <Result search={search} screen={screen} />;
      }}
    />
  );
}
