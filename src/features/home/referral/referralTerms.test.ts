/*
 * Pins down how an answer and the defaults become the terms shown, with amounts given in
 * hundredths: 900 reads ₹9, and the default 10_000_000 reads ₹1,00,000.
 */
import { expect, test } from 'vitest';
import { getReferralTerms } from './referralTerms';

const defaults = { referralAmount: 10_000_000, maxAllowedReferrals: 5 };

/**
 * Changes are spread last, so each case overrides only the fields it names.
 */
const success = (changes: object) => ({
  __typename: 'MerchantReferralSuccessResponse' as const,
  canRefer: true,
  referralLink: 'https://refer.example/a',
  referralAmount: { value: 900, currency: { code: 'INR' as const } },
  maxAllowedReferrals: 3,
  ...changes,
});
const failure = { __typename: 'MerchantReferralFailureResponse' as const, code: '', message: '' };

// The last column is amount times referrals: ₹9 × 3 gives ₹27, and the text '123450' gives
// ₹1,234.5 × 3 = ₹3,703.5.
test.each([
  ['no answer', undefined, 5, '₹1,00,000', '₹5,00,000'],
  ['a refusal', failure, 5, '₹1,00,000', '₹5,00,000'],
  ['an offer', success({}), 3, '₹9', '₹27'],
  [
    'an offer without terms',
    success({ referralAmount: null, maxAllowedReferrals: null }),
    5,
    '₹1,00,000',
    '₹5,00,000',
  ],
  ['an offer for nobody', success({ maxAllowedReferrals: 0 }), 0, '₹9', '₹45'],
  ['terms that don’t hold yet', success({ canRefer: false }), 5, '₹1,00,000', '₹27'],
  [
    'an amount sent as text',
    success({ referralAmount: { value: '123450', currency: { code: 'INR' } } }),
    3,
    '₹1,234.5',
    '₹3,703.5',
  ],
])('%s', (_, referral, maxAllowedReferrals, referralAmount, maxCreditsReceived) => {
  // Compares these three fields only; the link and canRefer are not checked here.
  expect(getReferralTerms(referral, defaults)).toMatchObject({
    maxAllowedReferrals,
    referralAmount,
    maxCreditsReceived,
  });
});
