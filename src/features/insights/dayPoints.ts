import { eachDayOfInterval } from 'date-fns/eachDayOfInterval';
import { formatISO } from 'date-fns/formatISO';
import type { ResultOf } from '#/graphql/graphql';
import type { paymentAnalytics } from './documents';
import type { DayRange } from './insightsPeriod';

type PaymentAnalyticsResult = ResultOf<typeof paymentAnalytics>['paymentAnalytics'];

/** What came in on one day: a bar of a chart. */
export interface AnalyticsDayPoint {
  /** The day as "yyyy-MM-dd", where the user is. */
  createdAt: string;
  /** In the currency's lowest unit. */
  sum: number;
  /** How many payments; missing where nobody asked for it. */
  count?: number;
}

const getDayText = (moment: Date | string) => formatISO(moment, { representation: 'date' });

const addUp = (figures: number[]) => figures.reduce((total, figure) => total + figure, 0);

/** The server's buckets by the user's days, which needn't be those of the server. */
export function foldAnalyticsByDay(result?: PaymentAnalyticsResult) {
  const figures = new Map<string, number>();
  for (const { createdAt, value } of result?.analytics ?? []) {
    if (!createdAt) continue;
    const day = getDayText(createdAt);
    const figure = Number.parseInt(value ?? '', 10) || 0;
    figures.set(day, (figures.get(day) ?? 0) + figure);
  }
  return figures;
}

/** What a chart shows of a period of which nothing is known: its days, without any money. */
export function generatePlaceholderData(range: DayRange): AnalyticsDayPoint[] {
  return eachDayOfInterval(range).map((day) => ({ createdAt: getDayText(day), sum: 0, count: 0 }));
}

/** The points of a single result, and their total. */
export function getDayPoints(result?: PaymentAnalyticsResult) {
  const points = [...foldAnalyticsByDay(result)].map(([createdAt, sum]) => ({ createdAt, sum }));
  return { points, total: addUp(points.map(({ sum }) => sum)) };
}

/**
 * The figures of a period that begins on `start`. The sums also cover the period
 * before it; without counts of its own, a period had no payments.
 */
export function getPeriodFigures(
  start: Date,
  sums?: PaymentAnalyticsResult,
  counts?: PaymentAnalyticsResult,
) {
  const countsByDay = foldAnalyticsByDay(counts);
  const days = countsByDay.size > 0 ? getDayPoints(sums).points : [];
  const firstDay = getDayText(start);
  const points: AnalyticsDayPoint[] = days
    .filter(({ createdAt }) => createdAt >= firstDay)
    .map((day) => ({ ...day, count: countsByDay.get(day.createdAt) }));
  const previousDays = days.filter(({ createdAt }) => createdAt < firstDay);

  return {
    points,
    currentAmount: addUp(points.map(({ sum }) => sum)),
    previousAmount: addUp(previousDays.map(({ sum }) => sum)),
    paymentCount: addUp(points.map(({ count = 0 }) => count)),
  };
}
