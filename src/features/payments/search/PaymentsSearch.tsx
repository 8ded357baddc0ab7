import { useState } from 'react';
import AnalyticsTracker from '#/core/analytics/AnalyticsTracker';
import { type AppScreenName, AppScreenNames } from '#/core/analytics/screenNames';
import { useSelfServeEvents } from '#/core/analytics/useSelfServeEvents';
import { isValidEmail } from '#/core/formats/text';
import { useTranslation } from '#/i18n/i18n';
import { View } from '#/quarl/old/View';
import { Search } from '#/shared/components/search/Search';
import type { SearchRequest } from '#/shared/components/search/searchFilters';
import { useSnackbar } from '#/shared/components/snackbar/useSnackbar';
import { useSearchContext } from '#/shared/lists/SearchContext';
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
  const { handleSearchVisibility } = useSearchContext();
  const snackbar = useSnackbar();
  const { trackInitiatedEvent } = useSelfServeEvents(AppScreenNames.TRANSACTIONS);
  const [search, setSearch] = useState<SearchRequest & { attempt: number }>();

  const handleSearch = (request: SearchRequest) => {
    const { text, filter, searchTriggerSource } = request;
    if (filter === 'email' && !isValidEmail(text)) {
      snackbar.show({
        variant: 'negative',
        title: t('listViewSearch.emailValidationErrorMessage'),
      });
      return;
    }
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
    setSearch({ ...request, attempt: (search?.attempt ?? 0) + 1 });
  };

  const Result = search?.filter === 'paymentID' ? PaymentByIdResult : PaymentsResult;

  return (
    <View flex={1}>
      <Search
        type="payments"
        filters={[
          { value: 'email', label: t('listViewSearch.filterOptionEmail') },
          { value: 'paymentID', label: t('listViewSearch.filterOptionPaymentID') },
          { value: 'notes', label: t('listViewSearch.filterOptionNotes') },
        ]}
        onSearch={handleSearch}
        handleSearchVisibility={handleSearchVisibility}
        selectedTab={selectedTab}
        showRecentSearches={!search}
      />
      {/* Each attempt asks the server anew, also for the same text. */}
      {search && <Result key={search.attempt} search={search} screen={screen} />}
    </View>
  );
}
