import AnalyticsTracker, {
  addAnalyticsTraces,
  FirebaseConversionEvents,
  trackFirebaseConversionEvent,
} from '#/core/analytics/AnalyticsTracker';
import { AppScreenNames } from '#/core/analytics/screenNames';
import { getL1Outcome } from '#/features/activation/outcomes/l1Outcome';
import { getDedupeStatus } from '#/features/activation/record/activationRecord';
import type { ActivationData } from '#/graphql/ActivationData';

export function trackOnForm(
  objectName: string,
  actionName: string,
  properties?: Record<string, unknown>,
) {
  const screen = AppScreenNames.ACTIVATION_FORM;
  AnalyticsTracker.track({ objectName, actionName, screen, properties });
}

/** Reports a milestone of the activation to the service that measures advertising. */
export function trackConversion(
  event: (typeof FirebaseConversionEvents)[keyof typeof FirebaseConversionEvents],
  record: ActivationData,
) {
  const { business, activation } = record ?? {};
  trackFirebaseConversionEvent({
    event,
    businessType: business?.type?.value ?? undefined,
    businessCategory: business?.category?.value ?? undefined,
    businessSubcategory: business?.subCategory?.value ?? undefined,
    activationStatus: activation?.status ?? undefined,
  });
}

/** Reports what the company makes of a merchant who has told the first half. */
export function trackL1Answer(answer: ActivationData) {
  // Reports expect it besides the one of the submission itself.
  trackOnForm('L1 Form', 'Result', { status: 'success' });
  const outcome = getL1Outcome(answer);
  const { activation, business } = answer ?? {};
  const dedupeStatus = getDedupeStatus(activation?.dedupe);
  const paymentsActivated = activation?.isActivated;
  const merchant = { businessType: business?.type?.value, paymentsActivated };

  if (outcome === 'paymentsEnabled') {
    trackOnForm('L1 Submit', 'Result', { status: 'success', dedupeStatus, paymentsActivated });
  } else if (outcome && dedupeStatus !== 'passed') {
    trackOnForm('L1 Submit', 'Result', { dedupeStatus, ...merchant });
  }
  if (outcome === 'submitKycDetails' && activation?.flow?.domestic === 'GREYLIST') {
    trackOnForm('L1 Submit', 'Result', merchant);
  }
}

/** Reports an answer that shows the merchant's papers as submitted. `record` is from before it. */
export function trackL2Answer(record: ActivationData, answer: ActivationData) {
  const { milestone, dedupe } = answer?.activation ?? {};
  if (milestone !== 'L2_COMPLETED') return;
  const dedupeStatus = getDedupeStatus(dedupe);
  addAnalyticsTraces('L2 complete', 'Successfully activated', 'info');
  trackOnForm('L2 Form', 'Result', { status: 'success', dedupeStatus });
  trackConversion(FirebaseConversionEvents.L2_SUBMISSION, record);
  trackOnForm('L2 Submit', 'Result', { dedupeStatus });
}

/** How far a merchant has come, and with what business. */
export function describeProgress(record: ActivationData) {
  const { business, activation } = record ?? {};
  return {
    currentActivationStatus: activation?.status,
    previousActivationStatus: activation?.activationStatusChangeLogs?.at(-1) ?? '',
    businessType: business?.type?.value,
    userBusinessCategory: business?.category?.value,
    userBusinessSubCategory: business?.subCategory?.value,
  };
}
