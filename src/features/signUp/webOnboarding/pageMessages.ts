import { type ConversionEvent, FirebaseConversionEvents } from '#/core/analytics/AnalyticsTracker';
import { hasSameOrigin } from '#/core/urls/sites';
import { buildConfig } from '#/platform/buildConfig';
import type { WebPageMessage } from '#/platform/webViews/WebPageView';

type PageActions = {
  leave: () => unknown;
  acceptUser: (data: unknown) => unknown;
  /** With the merchant's new payment handle, if the papers have brought one. */
  noteSubmission: (handleSlug: string | undefined) => unknown;
  refreshRecord: () => unknown;
  trackMilestone: (event: ConversionEvent) => unknown;
  offerPhoneNumber: () => unknown;
};

type Milestone = {
  milestone?: string;
  properties?: {
    businessType?: string;
    userBusinessCategory?: string;
    userBusinessSubCategory?: string;
    activationStatus?: string;
  };
};

const MILESTONE_EVENTS = new Map<string | undefined, ConversionEvent['event']>([
  ['L1_COMPLETED', FirebaseConversionEvents.L1_SUBMISSION],
  ['L2_COMPLETED', FirebaseConversionEvents.L2_SUBMISSION],
]);

function readMilestone({ milestone, properties }: Milestone): ConversionEvent {
  return {
    event: MILESTONE_EVENTS.get(milestone) ?? FirebaseConversionEvents.SAVE_AND_NEXT,
    businessType: properties?.businessType,
    businessCategory: properties?.userBusinessCategory,
    businessSubcategory: properties?.userBusinessSubCategory,
    activationStatus: properties?.activationStatus,
  };
}

/**
 * Does what the onboarding site asks of the app around it. The same view shows pages of others,
 * and none of these may sign anybody in. Throws when the site doesn't make sense.
 */
export function handlePageMessage({ text, pageUrl }: WebPageMessage, actions: PageActions) {
  if (!text || !hasSameOrigin(pageUrl, buildConfig.ONBOARDING_SITE_URL)) return;
  const { eventType, data } = JSON.parse(text) ?? {};
  switch (eventType) {
    case 'EXIT':
      return actions.leave();
    case 'USER_AUTH':
      return actions.acceptUser(data);
    case 'KYC_SUBMIT_END':
      actions.noteSubmission(data?.paymentHandleSlug);
      return actions.refreshRecord();
    case 'L1_COMPLETED':
    case 'NC_SUBMIT_END':
      return actions.refreshRecord();
    case 'ANALYTICS':
      return actions.trackMilestone(readMilestone(data ?? {}));
    case 'MOBILE_INPUT_FOCUS':
      return actions.offerPhoneNumber();
  }
}
