/*
 * Holds the rules for choosing a span of days, as pure functions that take a selection and return
 * a new one. A selection begins with clearSelection or startSelection, each tap passes through
 * selectDay, and markSpan turns the result into markings keyed by day text. Custom spans take two
 * taps, while weeks and months are filled by one and cut to the selectable window.
 */
import { eachDayOfInterval } from 'date-fns/eachDayOfInterval';
import { endOfMonth } from 'date-fns/endOfMonth';
import { endOfWeek } from 'date-fns/endOfWeek';
import { startOfMonth } from 'date-fns/startOfMonth';
import { startOfWeek } from 'date-fns/startOfWeek';
import {
  addDaysToDay,
  type CalendarDateObject,
  type DateRange,
  type DaySpan,
  getOlderDate,
  getRestrictedDateRange,
  type SelectableWindow,
  toDate,
  toDayText,
} from './calendarDates';

export interface RangeRules {
  type: 'custom' | 'week' | 'month';
  range: SelectableWindow;
  /** How many days after its first day a custom span may end. */
  maxDaysAllowed: number;
}

export interface RangeSelection extends DaySpan {
  /**
   * Null means that no latest day applies. For weeks and months it is range.max; for custom spans
   * it moves with the start.
   */
  latestDay: Date | null;
}

export interface DayMarking {
  selected?: true;
  startingDay?: true;
  endingDay?: true;
}

export type MarkedDates = Record<string, DayMarking>;

export function clearSelection({ range }: RangeRules): RangeSelection {
  return { startDate: null, endDate: null, latestDay: range.max ?? null };
}

/**
 * Needs both ends, otherwise the selection is cleared. The limit counts from the start as given,
 * before range.min can move it: 1 March with 31 days gives 1 April even when min shifts the start
 * to 10 March.
 */
export function startSelection(defaultValue: DateRange, rules: RangeRules): RangeSelection {
  const { start, end } = defaultValue;
  if (!start || !end) return clearSelection(rules);

  const limit = getOlderDate(addDaysToDay(start, rules.maxDaysAllowed), rules.range.max);
  const span = getRestrictedDateRange(
    { startDate: start, endDate: end },
    { startDate: rules.range.min ?? start, endDate: limit },
  );
  // No start is left when the span lies wholly outside the window.
  if (!span.startDate) return clearSelection(rules);
  return { ...span, latestDay: rules.type === 'custom' ? limit : (rules.range.max ?? null) };
}

/**
 * A missing bound falls back to the period's own end, which leaves that side uncut.
 */
function selectPeriod(startDate: Date, endDate: Date, { min, max }: SelectableWindow): DaySpan {
  return getRestrictedDateRange(
    { startDate, endDate },
    { startDate: min ?? startDate, endDate: max ?? endDate },
  );
}

export function selectDay(
  selection: RangeSelection,
  day: CalendarDateObject,
  { type, range, maxDaysAllowed }: RangeRules,
): RangeSelection {
  const date = toDate(day.dateString);
  if (type === 'week') {
    return { ...selection, ...selectPeriod(startOfWeek(date), endOfWeek(date), range) };
  }
  if (type === 'month') {
    return { ...selection, ...selectPeriod(startOfMonth(date), endOfMonth(date), range) };
  }

  const { startDate, endDate } = selection;
  // Day texts sort in the order of their days.
  if (startDate && !endDate && day.dateString >= startDate.dateString) {
    // The same day tapped twice is a one-day span. The spread keeps the latestDay set by the first
    // tap; the end is not compared with it here, so callers must not offer later days.
    return { ...selection, endDate: day };
  }
  return {
    startDate: day,
    endDate: null,
    latestDay: getOlderDate(addDaysToDay(day.dateString, maxDaysAllowed), range.max),
  };
}

/**
 * Both ends are included, and a one-day span carries both end flags on its single key.
 */
export function markSpan({ startDate, endDate }: DaySpan): MarkedDates {
  if (!startDate) return {};
  if (!endDate) return { [startDate.dateString]: { selected: true, startingDay: true } };

  const days = eachDayOfInterval({
    start: toDate(startDate.dateString),
    end: toDate(endDate.dateString),
  }).map(toDayText);
  return Object.fromEntries(
    days.map((day): [string, DayMarking] => [
      day,
      {
        selected: true,
        ...(day === startDate.dateString && { startingDay: true }),
        ...(day === endDate.dateString && { endingDay: true }),
      },
    ]),
  );
}
