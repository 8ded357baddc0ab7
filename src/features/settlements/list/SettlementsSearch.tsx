import { useState } from 'react';
import AnalyticsTracker from '#/core/analytics/AnalyticsTracker';
import { type AppScreenName, AppScreenNames } from '#/core/analytics/screenNames';
import { useSelfServeEvents } from '#/core/analytics/useSelfServeEvents';
import { useTranslation } from '#/i18n/i18n';
import { View } from '#/quarl/old/View';
import { Search } from '#/shared/components/search/Search';
import type { SearchRequest } from '#/shared/components/search/searchFilters';
import { Divider } from '#/shared/components/surface/Divider';
import { useSearchContext } from '#/shared/lists/SearchContext';
import { SettlementByIdResult } from './SettlementByIdResult';
import { SettlementsByUtrResult } from './SettlementsByUtrResult';
import { trackListing } from './trackSettlements';

interface SettlementsSearchProps {
  selectedTab: string;
  /** The screen around the search. */
  screen: AppScreenName;
}

/** Finds a settlement by its id, or all that the bank sent in one transfer. */
export function SettlementsSearch({ selectedTab, screen }: SettlementsSearchProps) {
  const { t } = useTranslation();
  const { handleSearchVisibility } = useSearchContext();
  const { trackInitiatedEvent } = useSelfServeEvents(AppScreenNames.SETTLEMENT_LISTING);
  const [search, setSearch] = useState<SearchRequest & { attempt: number }>();

  const handleSearch = (request: SearchRequest) => {
    const { text, filter, searchTriggerSource } = request;
    setSearch({ ...request, attempt: (search?.attempt ?? 0) + 1 });
    trackInitiatedEvent('Settlement Details Searched');
    trackListing('Search', 'Requested', {
      tab: 'settlements',
      filterName: filter,
      filterValue: text,
      source: searchTriggerSource,
    });
    AnalyticsTracker.track({
      objectName: 'Search',
      actionName: 'Request',
      screen,
      properties: { searchingFor: searchTriggerSource },
    });
  };

  const Result = search?.filter === 'utr' ? SettlementsByUtrResult : SettlementByIdResult;

  return (
    <View flex={1}>
      <Search
        type="settlements"
        filters={[
          { value: 'settlementID', label: t('listViewSearch.filterOptionSettlementID') },
          { value: 'utr', label: t('listViewSearch.filterOptionUTR') },
        ]}
        placeholder={t('listViewSearch.placeholder')}
        onSearch={handleSearch}
        handleSearchVisibility={handleSearchVisibility}
        selectedTab={selectedTab}
        renderNewQuarl
      />
      {/* Each attempt asks the server anew, also for the same text. */}
      {search ? <Result key={search.attempt} search={search} screen={screen} /> : <Divider />}
    </View>
  );
}
