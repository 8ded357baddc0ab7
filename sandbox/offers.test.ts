import { expect, test } from 'vitest';
import { MERCHANT_REFERRAL_QUERY } from '#/features/home/referral/documents';
import { MERCHANT_CREDIT_BALANCE_QUERY } from '#/features/settings/payments/documents';
import { graphql } from '#/graphql/graphql';
import { demoSignIns } from './demoSignIns';
import { createScenario } from './scenarios/scenarios';
import { openTestClient } from './testClient';
import { OFFER_CREDITS } from './world/coupons';

const client = openTestClient();

test('a first payment turns the offered coupon into credits, which the app tells once', async () => {
  const OFFERS = graphql(`
    query offers {
      merchantConfig(namespace: "onboarding") {
        ... on MerchantOnboardingConfig {
          configData {
            isMtuCouponAvailable
            isMtuCouponCongratulatoryPopupEnabled
            couponPopupCount
          }
        }
      }
    }
  `);
  const WRITE = graphql(`
    mutation write($changes: MerchantOnboardingConfigurationInput) {
      merchantConfigurationUpdate(onboardingConfiguration: $changes) {
        success
      }
    }
  `);
  const PAGE = graphql(`
    mutation openPage {
      merchantPaymentHandleCreate {
        __typename
      }
    }
  `);
  const askOffers = async () => {
    const config = (await client.ask(OFFERS)).data?.merchantConfig;
    return config && 'configData' in config ? config.configData : undefined;
  };
  const askCredits = async () => {
    const answer = (await client.ask(MERCHANT_CREDIT_BALANCE_QUERY)).data?.merchantCreditBalance;
    return answer && 'balanceDetails' in answer ? answer.balanceDetails?.amountCredits : undefined;
  };

  await client.signIn(demoSignIns.offered);
  await client.ask(WRITE, { changes: { namespace: 'ONBOARDING', couponPopupCount: 1 } });
  const offered = { isMtuCouponAvailable: true, isMtuCouponCongratulatoryPopupEnabled: false };
  expect(await askOffers()).toEqual({ ...offered, couponPopupCount: 1 });
  const won = 10_000_000;
  expect(await askCredits()).toMatchObject({ value: won, currency: { code: 'INR' } });

  await client.ask(PAGE);
  await client.openPage('/tirrel.me/@copperkettle', { amount: '50' });
  const granted = { isMtuCouponAvailable: false, isMtuCouponCongratulatoryPopupEnabled: true };
  expect(await askOffers()).toEqual({ ...granted, couponPopupCount: 1 });
  expect(await askCredits()).toMatchObject({ value: won + OFFER_CREDITS });
});

test('free credits are offered to one person only', () => {
  const { merchants } = createScenario('everyday', new Date());
  const offered = merchants.filter(
    ({ onboarding }) =>
      onboarding.isMtuCouponAvailable ||
      onboarding.isMtuCouponCongratulatoryPopupEnabled ||
      onboarding.referralSuccessPopupCount,
  );
  expect(offered.map(({ name }) => name.display)).toEqual([demoSignIns.offered.shop]);
});

test('a referral link is for merchants who may refer, and leads to the sign-up', async () => {
  const askReferral = async () =>
    (await client.ask(MERCHANT_REFERRAL_QUERY)).data?.merchantReferral;
  await client.signIn(demoSignIns.limited);
  expect(await askReferral()).toMatchObject({ canRefer: false, referralLink: null });
  await client.signIn(demoSignIns.operations);
  const referral = await askReferral();
  if (referral?.__typename !== 'MerchantReferralSuccessResponse') throw new Error('No referral.');
  expect(referral.canRefer).toBe(true);
  expect(await client.openPage(referral.referralLink ?? '')).toContain('Signup');
});
