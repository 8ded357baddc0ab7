/*
 * Watches a list's loading state and, once it settles, sends one event if filters are set and no
 * rows came.
 */
import { useEffect, useEffectEvent } from 'react';
import AnalyticsTracker from '#/core/analytics/AnalyticsTracker';
import type { AppScreenName } from '#/core/analytics/screenNames';
import type { ListPages } from './PagedList';

interface FilterOutcome {
  list: ListPages<unknown> & {
    filters: {
      status?: readonly string[] | null;
      fromDate?: string | null;
      toDate?: string | null;
    };
  };
  screen: AppScreenName;
  tab: string;
}

/** Reports each time that the filters of a list have left nothing to show, or a failure. */
export function useFilterOutcome({ list, screen, tab }: FilterOutcome) {
  const { rows, error, isLoading, filters } = list;

  // As an effect event it reads the latest rows, error and filters, though the effect below runs
  // only when `isLoading` changes. Further pages from `usePagedList` leave `isLoading` false and
  // so report nothing.
  const reportNothing = useEffectEvent(() => {
    const filter = [
      { filterName: 'status', filterValue: filters.status?.[0] },
      { filterName: 'fromDate', filterValue: filters.fromDate },
      { filterName: 'toDate', filterValue: filters.toDate },
    ].filter(({ filterValue }) => filterValue);
    // Without a filter in effect an empty list isn't the filters' doing, and even an error goes
    // unreported while there are rows.
    if (filter.length === 0 || rows?.length) return;
    AnalyticsTracker.track({
      objectName: 'Filter',
      actionName: 'Result',
      screen,
      properties: {
        tab,
        status: 'failure',
        filter,
        failureType: error ? 'Error' : 'No Data',
        failureReason: error ? error.message : 'No Data',
      },
    });
  });

  useEffect(() => {
    if (!isLoading) reportNothing();
  }, [isLoading]);
}
