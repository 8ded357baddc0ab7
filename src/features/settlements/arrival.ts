import { addHours } from 'date-fns/addHours';
import { format } from 'date-fns/format';
import { isToday } from 'date-fns/isToday';
import { isTomorrow } from 'date-fns/isTomorrow';
import { dateLocale } from '#/i18n/i18n';

/** How long a settlement may take to the bank. */
export const SETTLEMENT_SLA_IN_HOURS = 3;

/** When a settlement should arrive. */
export function addSlaHours(createdAt: string) {
  return addHours(createdAt, SETTLEMENT_SLA_IN_HOURS);
}

/** "Today, 3:45 PM", "Tomorrow, 9:00 AM" or "17 Dec, 9:00 AM". */
export function getEtaTime(time?: Date | string | null) {
  if (!time) return '';
  const clock = format(time, 'p', { locale: dateLocale });
  if (isToday(time)) return `Today, ${clock}`;
  if (isTomorrow(time)) return `Tomorrow, ${clock}`;
  return `${format(time, 'd MMM', { locale: dateLocale })}, ${clock}`;
}
