/*
 * Holds the values that banners share: their variants, their verification states, and the lookup
 * tables from these to a background and an event name. The hook at the end uses the second table
 * to report a banner when it mounts.
 */
import { useEffect, useEffectEvent } from 'react';
import AnalyticsTracker, { type AnalyticsEvent } from '#/core/analytics/AnalyticsTracker';
import type { OldColor } from '#/quarl/themes';

export const BANNER_VARIANT = { success: 'SUCCESS', warning: 'WARNING', error: 'ERROR' } as const;
export type BannerVariant = (typeof BANNER_VARIANT)[keyof typeof BANNER_VARIANT];

/** How a change that people at the company verify stands. */
export const BANNER_TYPE = {
  verified: 'VERIFIED',
  nc: 'NC',
  rejected: 'REJECTED',
  underReview: 'UNDER_REVIEW',
} as const;
export type BannerType = (typeof BANNER_TYPE)[keyof typeof BANNER_TYPE];

export const BANNER_BACKGROUNDS: Record<BannerVariant, OldColor> = {
  SUCCESS: 'positive.930',
  WARNING: 'neutral.930',
  ERROR: 'negative.930',
};

/**
 * Being a Record over BannerType, this fails to compile when a new state has no event name.
 */
const EVENT_NAMES: Record<BannerType, string> = {
  VERIFIED: 'Manual Verification Success Banner',
  NC: 'Manual Verification Clarification Required Banner',
  REJECTED: 'Manual Verification Failure Banner',
  UNDER_REVIEW: 'Manual Verification Under Review Banner',
};

/** Reports once that the banner was shown, unless it tells of no verification. */
export function useBannerEvent(type: BannerType | undefined, screen: AnalyticsEvent['screen']) {
  const trackDisplay = useEffectEvent(() => {
    if (!type) return;
    AnalyticsTracker.track({
      objectName: EVENT_NAMES[type],
      actionName: 'Displayed',
      screen,
      properties: { version: 'v2' },
    });
  });
  // The empty list ties the report to mounting: a type that changes later sends no second event.
  useEffect(() => trackDisplay(), []);
}
