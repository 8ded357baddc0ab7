import type { Translate } from '#/i18n/i18n';

export function countPayments(count: number, t: Translate) {
  return `${count} ${t(count === 1 ? 'common.payment' : 'common.payments')}`;
}
