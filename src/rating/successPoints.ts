import { appStore } from '#/core/store/appStore';

/** How much each useful thing that the app did counts towards asking for a store rating. */
export const SuccessPoints = {
  DETAILS_VIEW_OPENED: 1,
  PAYMENT_LINK_CREATE: 3,
  ANALYTICS_OPENED: 1,
  REFUND_SUCCESS: 5,
  ADD_FUNDS: 3,
} as const;

/** After so many times the merchant isn't asked again. */
export const RATING_ATTEMPT_THRESHOLD = 3;

const readNumber = (key: 'TIMES_RATING_SHOWN' | 'SUCCESS_POINTS') =>
  Number(appStore.getString(key) ?? 0);

export function addSuccessPoints(points: number) {
  if (appStore.getString('RATING_SUBMITTED')) return;
  if (readNumber('TIMES_RATING_SHOWN') >= RATING_ATTEMPT_THRESHOLD) return;
  appStore.set('SUCCESS_POINTS', String(readNumber('SUCCESS_POINTS') + points));
}
