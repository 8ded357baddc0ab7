import { addDays } from 'date-fns/addDays';
import { differenceInHours } from 'date-fns/differenceInHours';
import { parseISO } from 'date-fns/parseISO';
import { getReviewEtaDisplayDateFormat } from '#/core/formats/dates';

const NEWS_DAYS = 15;
const PROMISED_DAYS = 2;
const LATEST_ETA_DAYS = 4;

function countElapsedDays(instant: string) {
  return Math.floor(differenceInHours(new Date(), parseISO(instant)) / 24);
}

/** Whether merchants still hear of what was decided then. */
export function isStillNews(instant: string | null | undefined) {
  return instant ? countElapsedDays(instant) <= NEWS_DAYS : false;
}

/** By when a review that began then should have ended, and how far it is behind. */
export function getReviewProgress(createdAt: string) {
  const elapsedDays = countElapsedDays(createdAt);
  const days = Math.min(Math.max(elapsedDays, PROMISED_DAYS), LATEST_ETA_DAYS);
  return {
    isDelayed: elapsedDays > PROMISED_DAYS,
    isOverdue: elapsedDays >= LATEST_ETA_DAYS,
    eta: getReviewEtaDisplayDateFormat(addDays(parseISO(createdAt), days)),
  };
}
