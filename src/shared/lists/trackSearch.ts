import AnalyticsTracker from '#/core/analytics/AnalyticsTracker';
import type { AppScreenName } from '#/core/analytics/screenNames';
import type { SearchRequest } from '#/shared/components/search/searchFilters';

interface SearchPlace {
  /** The screen around the search. */
  screen: AppScreenName;
  /** The list whose place the search has taken. */
  listing: AppScreenName;
  tab: string;
}

/** Reports a search as it is sent. */
export function trackSearch(
  { text, filter, searchTriggerSource }: SearchRequest,
  { screen, listing, tab }: SearchPlace,
) {
  AnalyticsTracker.track({
    objectName: 'Search',
    actionName: 'Requested',
    screen: listing,
    properties: { tab, filterName: filter, filterValue: text, source: searchTriggerSource },
  });
  AnalyticsTracker.track({
    objectName: 'Search',
    actionName: 'Request',
    screen,
    properties: { searchingFor: searchTriggerSource },
  });
}
