import { addDays } from 'date-fns/addDays';
import { differenceInHours } from 'date-fns/differenceInHours';
import { parseISO } from 'date-fns/parseISO';
import { getReviewEtaDisplayDateFormat } from '#/core/formats/dates';

const NEWS_DAYS = 15;
const PROMISED_DAYS = 2;
const LATEST_ETA_DAYS = 4;

function countElapsedDays(instant: string, now: number) {
  return Math.floor(differenceInHours(now, parseISO(instant)) / 24);
}

/** Whether a decision of that time is recent enough to be shown. */
export function isStillNews(instant: string | null | undefined, now: number) {
  return instant ? countElapsedDays(instant, now) <= NEWS_DAYS : false;
}

/** When a review that began at `createdAt` should end, and whether it is late. */
export function getReviewProgress(createdAt: string, now: number) {
  const elapsedDays = countElapsedDays(createdAt, now);
  const days = Math.min(Math.max(elapsedDays, PROMISED_DAYS), LATEST_ETA_DAYS);
  return {
    isDelayed: elapsedDays > PROMISED_DAYS,
    isOverdue: elapsedDays >= LATEST_ETA_DAYS,
    eta: getReviewEtaDisplayDateFormat(addDays(parseISO(createdAt), days)),
  };
}
