/*
 * Turns instants into the texts that screens show, in the app's locale and the user's time zone.
 * Nearly all formatters hand a date-fns pattern to one shared helper, which reads the input and
 * answers an empty text for an invalid date. The relative format does its own check first, because
 * it measures an age before it knows whether a pattern is needed. Callers can thus pass unchecked
 * text and test the result for emptiness.
 */
import { format } from 'date-fns/format';
import { formatDistanceToNowStrict } from 'date-fns/formatDistanceToNowStrict';
import { isValid } from 'date-fns/isValid';
import { parseISO } from 'date-fns/parseISO';
import { toDate } from 'date-fns/toDate';
import { dateLocale } from '#/i18n/i18n';

/** A text is ISO 8601, and a bare "yyyy-MM-dd" means that day where the user is. */
type Instant = Date | number | string;

const HOUR = 60 * 60 * 1000;

/**
 * Text goes through `parseISO` because the `Date` constructor would read a bare day as midnight
 * UTC, which is the day before in zones west of it.
 */
function readInstant(instant: Instant) {
  return typeof instant === 'string' ? parseISO(instant) : toDate(instant);
}

function formatInstant(instant: Instant, pattern: string) {
  const date = readInstant(instant);
  // `format` throws a RangeError on an invalid date, so the check has to come first.
  return isValid(date) ? format(date, pattern, { locale: dateLocale }) : '';
}

export function getFilterDisplayDates({ start, end }: { start: Instant; end: Instant }) {
  const firstDay = formatInstant(start, 'd MMM');
  const lastDay = formatInstant(end, 'd MMM');
  // If either day is invalid, its empty text ends the chain and the whole range is empty: no half
  // range such as "5 Jan - " appears.
  return firstDay && lastDay && `${firstDay} - ${lastDay}`;
}

export function getPaymentsDisplayTimeFormat(instant: Instant) {
  return formatInstant(instant, 'p');
}

/** "5 minutes ago" within the last day, the date before it. */
export function getRecentDisplayTimeFormat(instant: Instant) {
  const date = readInstant(instant);
  // Needed before the arithmetic: an invalid date has the time NaN, which would pass the
  // comparison below and make date-fns throw.
  if (!isValid(date)) return '';
  // What has just happened lies in the future of a clock that is slow.
  const age = Math.max(0, Date.now() - date.getTime());
  // Rounding puts the limit at 24.5 hours: 24 h 29 min rounds to 24 and stays relative, 24 h 30
  // min rounds to 25 and becomes a date.
  if (Math.round(age / HOUR) > 24) return formatInstant(date, 'dd MMM');
  // Counts back from now by the clamped age instead of passing the date, so a future instant reads
  // "0 seconds ago".
  return `${formatDistanceToNowStrict(Date.now() - age, { locale: dateLocale })} ago`;
}

export function getSettlementsDisplayDateFormat(instant: Instant) {
  return formatInstant(instant, 'MMM d');
}

export function getSectionHeaderDisplayDateFormat(instant: Instant) {
  return formatInstant(instant, 'd MMM, yyyy');
}

/** "05 Mar, 2027" */
export function getAccountDisplayDateFormat(instant: Instant) {
  return formatInstant(instant, 'dd MMM, yyyy');
}

/** "5/03/2027" */
export function getBankAccountDisplayDateFormat(instant: Instant) {
  return formatInstant(instant, 'd/MM/yyy');
}

/** "Mar 5, 2027" */
export function getReviewEtaDisplayDateFormat(instant: Instant) {
  return formatInstant(instant, 'MMM d, yyy');
}

/** "15 Jan 2027, 11:59 PM" */
export function getExpiryDisplayDateFormat(instant: Instant) {
  return formatInstant(instant, 'd MMM yyyy, p');
}

export function getSettlementsBreakupDisplayDateFormat(instant: Instant) {
  return formatInstant(instant, 'E MMM d');
}

/** "05 Mar, 02:30 pm", as the details of a payment or settlement say when it was created. */
export function getDetailsDisplayDateFormat(instant: Instant) {
  // `aaaaa` gives just "a" or "p", and the quoted m completes it to "am" or "pm".
  return formatInstant(instant, "dd MMM, hh:mm aaaaa'm'");
}

/** "5 Mar 2027, 02:30 pm" */
export function getFullDisplayDateFormat(instant: Instant) {
  return formatInstant(instant, 'd MMM yyy, hh:mm aaa');
}

export function getSettlementsBreakupDisplayTimeFormat(instant: Instant) {
  return formatInstant(instant, 'p');
}

/** "Tue Mar 5, 2024, 02:30 pm" */
export function getSettlementsTimelineDisplayFormat(instant: Instant) {
  return formatInstant(instant, "iii MMM d, yyyy, hh:mm aaaaa'm'");
}

/** "Fri Mar 05 2027" */
export function getCouponExpiryDisplayDateFormat(instant: Instant) {
  return formatInstant(instant, 'EEE MMM dd yyyy');
}

export function getApiKeyCreateAtDisplayDateFormat(instant?: Instant | null) {
  // Only a missing instant reads "Never"; an invalid one such as 'soon' gives an empty text.
  return instant ? formatInstant(instant, 'd MMM, yyyy | h:mm a') : 'Never';
}

export function getApiKeyCreateAtDisplayDateFormatV2(instant?: Instant | null) {
  // A missing instant and an invalid one both end up falsy here, so "Created on" never stands
  // alone.
  const date = instant && formatInstant(instant, 'MMM d, yyyy, h:mm a');
  return date ? `Created on ${date}` : '';
}
