/*
 * Writes a count with its noun: singular for exactly 1, plural otherwise, also for 0.
 */
import { writeCount } from '#/core/formats/money';
import type { Translate } from '#/i18n/i18n';

export function countPayments(count: number, currency: string, t: Translate) {
  return `${writeCount(count, currency)} ${t(count === 1 ? 'common.payment' : 'common.payments')}`;
}
