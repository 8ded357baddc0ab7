import AnalyticsTracker from '#/core/analytics/AnalyticsTracker';
import { type AppScreenName, AppScreenNames } from '#/core/analytics/screenNames';
import { useSelfServeEvents } from '#/core/analytics/useSelfServeEvents';
import { useTranslation } from '#/i18n/i18n';
import type { SearchRequest } from '#/shared/components/search/searchFilters';
import { ListSearch } from '#/shared/lists/ListSearch';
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
  const { trackInitiatedEvent } = useSelfServeEvents(AppScreenNames.SETTLEMENT_LISTING);

  const trackSearch = ({ text, filter, searchTriggerSource }: SearchRequest) => {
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

  return (
    <ListSearch
      type="settlements"
      filters={[
        { value: 'settlementID', label: t('listViewSearch.filterOptionSettlementID') },
        { value: 'utr', label: t('listViewSearch.filterOptionUTR') },
      ]}
      placeholder={t('listViewSearch.placeholder')}
      selectedTab={selectedTab}
      renderNewQuarl
      onSearch={trackSearch}
      renderResults={(search) => {
        const Result = search.filter === 'utr' ? SettlementsByUtrResult : SettlementByIdResult;
        return <Result search={search} screen={screen} />;
      }}
    />
  );
}
