import { addDays } from 'date-fns/addDays';
import { getCouponExpiryDisplayDateFormat } from '#/core/formats/dates';
import { toAmount } from '#/core/formats/money';
import { constructTranslatedSentence } from '#/core/formats/text';
import type { Translate } from '#/i18n/i18n';

type Coupon = {
  /** In the currency's lowest unit. */
  credits: number | null;
  expiryDays: number | null;
};

/** Says what a coupon is worth, and until when if it ends. */
export function describeCoupon(t: Translate, { credits, expiryDays }: Coupon) {
  const lastDay = expiryDays && getCouponExpiryDisplayDateFormat(addDays(new Date(), expiryDays));
  const ending = lastDay
    ? ` ${t('contactDetails.couponCodeValidityDatePlaceholder')} ${lastDay}.`
    : '.';
  return constructTranslatedSentence(t('contactDetails.couponCodeAppliedText'), [
    toAmount(Number(credits ?? 0)),
    ending,
  ]);
}
