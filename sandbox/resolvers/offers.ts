/*
 * Tells merchants about referrals and checks coupon codes. Both work from the constants here and
 * change no record: validating a coupon neither redeems it nor credits anything.
 */
import { sandboxSettings } from '../../scripts/sandboxSettings.mjs';
import type { DomainResolvers } from '../schema';
import { member, memberAs } from '../visit';
import { toMoney } from '../world/money';
import { OFFER_READERS } from '../world/roles';
import { DONE, decline } from './outcomes';

/**
 * In hundredths of a rupee, so this is ₹100,000.
 */
const CREDIT_PER_REFERRAL = 10_000_000;
const MOST_REFERRALS = 5;

/**
 * Codes must be written in capitals here, because the lookup turns what the user types into
 * capitals.
 */
const COUPONS = new Map([['WELCOME2000', { expiryDays: 90, credits: 200_000 }]]);

export const offerResolvers: DomainResolvers = {
  Query: {
    merchantReferral: memberAs(OFFER_READERS, (_args, { merchant, origin }) => {
      if (merchant.country !== 'IN') {
        return decline(
          'There are no referrals in your country yet.',
          'MerchantReferralFailureResponse',
        );
      }
      // A merchant that isn't fully activated still gets the amount and the limit, but null for
      // the link.
      const canRefer = merchant.activation.status === 'ACTIVATED';
      const signUpPage = `${origin}${sandboxSettings.EXPO_PUBLIC_WEBSITE_URL}/signup`;
      return {
        __typename: 'MerchantReferralSuccessResponse',
        canRefer,
        referralLink: canRefer ? `${signUpPage}?friend=${merchant.id}` : null,
        referralAmount: toMoney(CREDIT_PER_REFERRAL, 'INR'),
        maxAllowedReferrals: MOST_REFERRALS,
      };
    }),
  },
  Mutation: {
    couponValidate: member(({ code }: { code: string }) => {
      const coupon = COUPONS.get(code.toUpperCase());
      if (!coupon) return decline('This coupon is not valid.');
      return { ...DONE, ...coupon };
    }),
  },
};
