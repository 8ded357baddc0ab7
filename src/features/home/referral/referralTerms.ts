/*
 * Turns the server's answer about referrals into terms ready to show: a flag, a link, a currency
 * code and formatted amounts. The answer is narrowed twice, first to a success response and then
 * to one that allows referring, and each value draws on one of these before it falls back.
 */
import { formatNumberToAmount, toAmount } from '#/core/formats/money';
import type { ResultOf } from '#/graphql/graphql';
import type { MERCHANT_REFERRAL_QUERY } from './documents';

type Referral = ResultOf<typeof MERCHANT_REFERRAL_QUERY>['merchantReferral'];

type DefaultTerms = {
  /** In paise. */
  referralAmount: number;
  maxAllowedReferrals: number;
};

export type ReferralTerms = ReturnType<typeof getReferralTerms>;

/** What a merchant gets for bringing others. Where the server doesn't say, the defaults hold. */
export function getReferralTerms(referral: Referral | undefined, defaults: DefaultTerms) {
  const known = referral?.__typename === 'MerchantReferralSuccessResponse' ? referral : undefined;
  const offer = known?.canRefer ? known : undefined;

  const defaultCredit = { value: defaults.referralAmount, currency: { code: 'INR' } };
  const credit = offer?.referralAmount ?? defaultCredit;
  const knownCredit = known?.referralAmount ?? defaultCredit;
  // With `||` a count of 0 also gives way to the default, while maxAllowedReferrals below keeps an
  // offered 0.
  const countForTotal = known?.maxAllowedReferrals || defaults.maxAllowedReferrals;
  // Multiplies before it formats: 20000 paise for 5 referrals hands 100000 to toAmount.
  const format = ({ value, currency }: typeof defaultCredit, count = 1) =>
    formatNumberToAmount({ amount: toAmount(Number(value) * count), currency: currency.code });

  return {
    canRefer: Boolean(offer),
    referralLink: known?.referralLink ?? '',
    currency: credit.currency.code,
    referralAmount: format(credit),
    maxAllowedReferrals: offer?.maxAllowedReferrals ?? defaults.maxAllowedReferrals,
    maxCreditsReceived: format(knownCredit, countForTotal),
  };
}
