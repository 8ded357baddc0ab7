import { useEffect } from 'react';
import AnalyticsTracker from '#/core/analytics/AnalyticsTracker';
import type { AppScreenName } from '#/core/analytics/screenNames';
import { PaymentsSearch } from '#/features/payments/search/PaymentsSearch';
import { Divider } from '#/shared/components/surface/Divider';
import { useSearchContext } from '#/shared/lists/SearchContext';
import { PaymentsList } from './PaymentsList';

interface PaymentsProps {
  /** The tab that is open, which needn't be this one. */
  selectedTab: 'payments' | 'settlements';
  /** The screen around the tab. */
  screen: AppScreenName;
}

/** The payments tab: the list, or the search that takes its place. */
export function Payments({ selectedTab, screen }: PaymentsProps) {
  const { isSearching } = useSearchContext();

  useEffect(() => {
    AnalyticsTracker.track({ objectName: 'Payment Listing', actionName: 'Viewed', screen });
  }, [screen]);

  return (
    <>
      <Divider />
      {isSearching ? (
        <PaymentsSearch selectedTab={selectedTab} screen={screen} />
      ) : (
        <PaymentsList screen={screen} />
      )}
    </>
  );
}
