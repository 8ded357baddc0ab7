/*
 * Checks which pop-ups getDueOffers derives from a server record, and that a refusal or a missing
 * record gives none.
 */
import { expect, test } from 'vitest';
import { getDueOffers } from './dueOffers';

/**
 * All of `configData` starts as null, so a row names just the fields it is about. `changes` is
 * spread last to win over the nulls.
 */
const config = (changes: object) => ({
  __typename: 'MerchantOnboardingConfig' as const,
  configType: 'onboarding',
  success: true,
  configData: {
    couponPopupCount: null,
    referralSuccessPopupCount: null,
    refereeNames: null,
    referredCount: null,
    referralAmount: null,
    isSignedUpReferee: null,
    isMtuCouponCongratulatoryPopupEnabled: null,
    isMtuCouponAvailable: null,
    ...changes,
  },
});

// The cap passed below is 5. A stored count of 4 is under it and gives 5, the last offer; a stored
// 5 isn't, and gives none. A null count is read as 0 and gives 1.
test.each([
  [
    'the coupon, a last time',
    { isMtuCouponAvailable: true, couponPopupCount: 4 },
    { couponPopupCount: 5 },
  ],
  ['the coupon, a first time', { isMtuCouponAvailable: true }, { couponPopupCount: 1 }],
  ['no coupon after five times', { isMtuCouponAvailable: true, couponPopupCount: 5 }, {}],
  [
    'the credits, and no coupon beside them',
    { isMtuCouponAvailable: true, isMtuCouponCongratulatoryPopupEnabled: true },
    { areCreditsNew: true },
  ],
  [
    'a referral',
    { referralSuccessPopupCount: 1, refereeNames: ['Crumbs'], referralAmount: 100_000 },
    { referral: { refereeNames: ['Crumbs'], referralAmount: 100_000 } },
  ],
  ['no referral that names nobody', { referralSuccessPopupCount: 1, refereeNames: [] }, {}],
  ['no referral that was told', { referralSuccessPopupCount: 0, refereeNames: ['Crumbs'] }, {}],
])('Home tells of %s', (_, changes, offers) => {
  // Offers that aren't due come back as undefined keys, which toEqual ignores, so rows may leave
  // them out.
  expect(getDueOffers(config(changes), 5)).toEqual({ areCreditsNew: false, ...offers });
});

test('a refusal brings nothing', () => {
  const refusal = { __typename: 'MerchantConfigFailure' as const, success: false };
  expect(getDueOffers(refusal, 5)).toEqual({ areCreditsNew: false });
  expect(getDueOffers(undefined, 5)).toEqual({ areCreditsNew: false });
});
