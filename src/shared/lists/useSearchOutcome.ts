import { useEffect, useEffectEvent } from 'react';
import AnalyticsTracker from '#/core/analytics/AnalyticsTracker';
import type { AppScreenName } from '#/core/analytics/screenNames';
import type { SearchRequest } from '#/shared/components/search/searchFilters';
import type { ListPages } from './PagedList';

interface SearchOutcome {
  search: SearchRequest;
  list: ListPages<unknown>;
  /** The screen around the search. */
  screen: AppScreenName;
  /** The list whose place the search has taken. */
  listing: AppScreenName;
  tab: string;
  /** Whether the event of an error's message names the tab as well. */
  namesTabWithMessage?: boolean;
}

/** Reports how a search has ended, and each further page of what it found. */
export function useSearchOutcome({
  search,
  list,
  screen,
  listing,
  tab,
  namesTabWithMessage = false,
}: SearchOutcome) {
  const { rows, error, isLoading, isLoadingMore } = list;
  const isWaiting = isLoading || isLoadingMore;

  const reportFailure = (failureType: string, failureReason: string) =>
    AnalyticsTracker.track({
      objectName: 'Search',
      actionName: 'Result',
      screen: listing,
      properties: {
        tab,
        status: 'failure',
        filterName: search.filter,
        filterValue: search.text,
        source: search.searchTriggerSource,
        failureType,
        failureReason,
      },
    });

  const reportOutcome = useEffectEvent(() => {
    if (error) {
      reportFailure('Error', error.message);
      AnalyticsTracker.track({
        objectName: 'Search Input Error',
        actionName: 'Displayed',
        screen,
        properties: { tab: namesTabWithMessage ? tab : undefined, errorMessage: error.message },
      });
      return;
    }
    if (rows?.length === 0) reportFailure('No Data', 'No Data');
    AnalyticsTracker.track({
      objectName: 'Search Result',
      actionName: 'Displayed',
      screen,
      properties: { searchingFor: search.filter },
    });
  });

  useEffect(() => {
    if (!isWaiting) reportOutcome();
  }, [isWaiting]);
}
