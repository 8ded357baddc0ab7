/*
 * Sets up the shared ListSearch for settlements with two kinds of search, by id and by UTR. A
 * search goes to `handleSearch`, which only reports it, and to `renderResults`, whose component
 * runs the query.
 */
import { type AppScreenName, AppScreenNames } from '#/core/analytics/screenNames';
import { useSelfServeEvents } from '#/core/analytics/useSelfServeEvents';
import { useTranslation } from '#/i18n/i18n';
import type { SearchRequest } from '#/shared/components/search/searchFilters';
import { ListSearch } from '#/shared/lists/ListSearch';
import { trackSearch } from '#/shared/lists/trackSearch';
import { SettlementByIdResult } from './SettlementByIdResult';
import { SettlementsByUtrResult } from './SettlementsByUtrResult';

interface SettlementsSearchProps {
  /**
   * Not read here, only passed on to ListSearch.
   */
  selectedTab: string;
  /** The screen around the search. */
  screen: AppScreenName;
}

/** Finds a settlement by its id, or all that the bank sent in one transfer. */
export function SettlementsSearch({ selectedTab, screen }: SettlementsSearchProps) {
  const { t } = useTranslation();
  const { trackInitiatedEvent } = useSelfServeEvents(AppScreenNames.SETTLEMENT_LISTING);

  const handleSearch = (search: SearchRequest) => {
    trackInitiatedEvent('Settlement Details Searched');
    trackSearch(search, { screen, listing: AppScreenNames.SETTLEMENT_LISTING, tab: 'settlements' });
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
      onSearch={handleSearch}
      renderResults={(search) => {
        // Anything but 'utr' is looked up as a settlement id. The two are separate components, so
        // a change of kind makes React mount a fresh one with a query state of its own.
        const Result = search.filter === 'utr' ? SettlementsByUtrResult : SettlementByIdResult;
        return <Result search={search} screen={screen} />;
      }}
    />
  );
}
