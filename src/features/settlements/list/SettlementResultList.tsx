/*
 * Shows the rows that either kind of settlement search found. The callers run the query and pass
 * its state as `list`; this component reports the outcome, draws the rows and opens the one that
 * is pressed.
 */
import { type AppScreenName, AppScreenNames } from '#/core/analytics/screenNames';
import { getSettlementsDisplayDateFormat } from '#/core/formats/dates';
import { toAmount } from '#/core/formats/money';
import { ListItem } from '#/shared/components/rows/ListItem';
import type { SearchRequest } from '#/shared/components/search/searchFilters';
import type { ListPages } from '#/shared/lists/PagedList';
import { SearchResults } from '#/shared/lists/SearchResults';
import { useSearchOutcome } from '#/shared/lists/useSearchOutcome';
import { testId } from '#/shared/theme/testIds';
import { type ListedSettlement, useOpenSettlement } from './useOpenSettlement';

export interface SearchResultProps {
  search: SearchRequest;
  /** The screen around the search. */
  screen: AppScreenName;
}

interface SettlementResultListProps extends SearchResultProps {
  list: ListPages<ListedSettlement>;
}

export function SettlementResultList({ search, screen, list }: SettlementResultListProps) {
  const openSettlement = useOpenSettlement();
  // Gets the same `list` as SearchResults below, so the reported outcome and the rows on screen
  // come from one state.
  useSearchOutcome({
    search,
    list,
    screen,
    listing: AppScreenNames.SETTLEMENT_LISTING,
    tab: 'Settlements',
  });

  // A missing `createdAt` goes to the formatter as an empty string. The test ids have the same
  // form as in SettlementsList, so the screen tests find both kinds of row by one pattern.
  return (
    <SearchResults
      list={list}
      renderRow={(settlement, position) => (
        <ListItem
          amount={toAmount(settlement.amount.settlement.value)}
          status={settlement.status}
          details={getSettlementsDisplayDateFormat(settlement.createdAt ?? '')}
          onClick={() => openSettlement(settlement)}
          testID={testId(`settlements-item-${position}`)}
        />
      )}
    />
  );
}
