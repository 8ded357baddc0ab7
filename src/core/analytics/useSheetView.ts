/*
 * Sends a view event when a sheet is visible on mount or becomes visible later.
 */
import { useEffect, useEffectEvent } from 'react';
import AnalyticsTracker, { type AnalyticsEvent } from './AnalyticsTracker';

export type SheetView = { isVisible: boolean; screen: AnalyticsEvent['screen']; title?: string };

/** Reports each time that a sheet comes into view. */
export function useSheetView({ isVisible, screen, title }: SheetView) {
  const trackView = useEffectEvent(() =>
    AnalyticsTracker.track({
      objectName: 'Bottom Sheet',
      actionName: 'Viewed',
      screen,
      properties: { title },
    }),
  );
  // Depends on visibility alone: a new title while the sheet is open sends nothing, and the next
  // opening reports the latest one.
  useEffect(() => {
    if (isVisible) trackView();
  }, [isVisible]);
}
