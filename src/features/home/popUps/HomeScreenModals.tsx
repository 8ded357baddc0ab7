/*
 * Gathers what each pop-up on Home depends on and mounts those that are due. Offers come from the
 * server's onboarding record, a gate and a remote setting can hold them back, and the API key
 * check feeds both the gateway dialog and the link to the keys. Several dialogs can be mounted at
 * once; each asks for its turn through usePopUp.
 */
import type { ReactNode } from 'react';
import { useFeatureGate } from '#/core/gates/FeatureGate';
import { RemoteConfigKeys } from '#/core/remoteConfig/remoteConfigKeys';
import { useRemoteValue } from '#/core/remoteConfig/useRemoteValue';
import { CouponAppliedSuccessModal } from '#/features/home/offers/CouponAppliedSuccessModal';
import { SuccessfulReferralModal } from '#/features/home/offers/SuccessfulReferralModal';
import { TransactionPromptModal } from '#/features/home/offers/TransactionPromptModal';
import { useOnboardingOffers } from '#/features/home/offers/useOnboardingOffers';
import { useCanRefer } from '#/features/home/referral/useCanRefer';
import type { ActivationData } from '#/graphql/ActivationData';
import { IntegrationModal } from './IntegrationModal';
import { NotificationsModal } from './NotificationsModal';
import { useApiKeyCheck } from './useApiKeyCheck';
import { useApiKeyLink } from './useApiKeyLink';

export type HomeScreenModalsProps = {
  /** Missing until it has loaded. */
  activationData?: ActivationData;
};

/** What opens over the home screen by itself, one after the other. */
export default function HomeScreenModals({ activationData }: HomeScreenModalsProps): ReactNode {
  // `updateConfig` doesn't refetch the offers, so a dialog stays mounted after its update and has
  // to remember its own answer.
  const { offers, updateConfig } = useOnboardingOffers();
  // The coupon's offer leads to a new payment link.
  const mayCreateLinks = useFeatureGate('paymentLink.create');
  const isReferralOn = useRemoteValue(RemoteConfigKeys.FEATURE_ENABLE_M2M_REFERRAL);
  const keyCheck = useApiKeyCheck(activationData);
  useApiKeyLink(keyCheck);
  const { couponPopupCount, areCreditsNew, referral } = offers;
  // The settings and the offer itself then find the answer in the cache.
  useCanRefer();

  // The coupons count when they open, the referral only when it is answered. A due coupon carries
  // its stored count plus one, so a stored 0 gives 1 and passes the `&&`.
  return (
    <>
      {mayCreateLinks && couponPopupCount && (
        <TransactionPromptModal onOpen={() => updateConfig({ couponPopupCount })} />
      )}
      {areCreditsNew && (
        <CouponAppliedSuccessModal
          onOpen={() => updateConfig({ isMtuCouponCongratulatoryPopupEnabled: false })}
        />
      )}
      {isReferralOn && referral && (
        <SuccessfulReferralModal
          referral={referral}
          onOkay={() => updateConfig({ referralSuccessPopupCount: 0 })}
        />
      )}
      <IntegrationModal isDue={keyCheck.isKeyMissing} />
      <NotificationsModal />
    </>
  );
}
