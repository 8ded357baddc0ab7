import { useEffect } from 'react';
import AnalyticsTracker from '#/core/analytics/AnalyticsTracker';
import type { AppScreenName } from '#/core/analytics/screenNames';
import { Divider } from '#/shared/components/surface/Divider';
import { useSearchContext } from '#/shared/lists/SearchContext';
import { SettlementsList } from './SettlementsList';
import { SettlementsSearch } from './SettlementsSearch';
import { trackExperiment } from './trackSettlements';

interface SettlementsProps {
  /** The tab that is open, which needn't be this one. */
  selectedTab: 'payments' | 'settlements';
  /** The screen around the tab. */
  screen: AppScreenName;
}

/** The settlements tab: the list, or the search that takes its place. */
export function Settlements({ selectedTab, screen }: SettlementsProps) {
  const { isSearching } = useSearchContext();

  useEffect(() => {
    AnalyticsTracker.track({ objectName: 'Settlement Listing', actionName: 'Viewed', screen });
    trackExperiment('V1', 'Settlements Screen', 'Viewed');
  }, [screen]);

  return (
    <>
      <Divider />
      {isSearching ? (
        <SettlementsSearch selectedTab={selectedTab} screen={screen} />
      ) : (
        <SettlementsList screen={screen} />
      )}
    </>
  );
}
