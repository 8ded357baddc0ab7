import AuthStorage from '#/core/store/AuthStorage';

/** How much each useful thing that the app did counts towards asking for a store rating. */
export const SuccessPoints = {
  DETAILS_VIEW_OPENED: 1,
  PAYMENT_LINK_CREATE: 3,
  ANALYTICS_OPENED: 1,
  REFUND_SUCCESS: 5,
  ADD_FUNDS: 3,
} as const;

/** The merchant is asked for a rating above this number of points. */
export const SUCCESS_POINTS_THRESHOLD = 50;

/** The merchant isn't asked for a rating more often than this. */
const RATING_ATTEMPT_THRESHOLD = 3;

/** How often the user was asked for a rating, as far as the store knows. */
export async function readTimesShown() {
  return Number((await AuthStorage.getItem('TIMES_RATING_SHOWN').catch(() => null)) ?? 0);
}

export async function readRatingHistory() {
  const [submitted, timesShown = '0', successPoints = '0'] = await Promise.all([
    AuthStorage.getItem('RATING_SUBMITTED'),
    AuthStorage.getItem('TIMES_RATING_SHOWN'),
    AuthStorage.getItem('SUCCESS_POINTS'),
  ]);
  const mayAskAgain = !submitted && Number(timesShown) < RATING_ATTEMPT_THRESHOLD;
  return { mayAskAgain, timesShown, successPoints };
}

/** Adds points in the background; losing some does no harm. */
export async function addSuccessPoints(points: number) {
  try {
    const { mayAskAgain, successPoints } = await readRatingHistory();
    if (!mayAskAgain) return;
    await AuthStorage.setItem('SUCCESS_POINTS', String(Number(successPoints) + points));
  } catch {}
}
