/*
 * Picks at most one banner to stand above the settlement cards. A merchant who isn't activated is
 * asked to finish KYC, one whose money is held is sent to support, and only then may the same-day
 * offer appear. The first two are components of their own, so their hooks and reports run only
 * while they are shown. The offer depends on a stored string, which changes when the merchant
 * closes it.
 */
import { useEffect } from 'react';
import { AppScreenNames } from '#/core/analytics/screenNames';
import { useFeatureGate } from '#/core/gates/FeatureGate';
import { useStorageString } from '#/core/store/storageHooks';
import { useSignupDetails } from '#/features/activation/record/useSignupDetails';
import { trackExperiment } from '#/features/settlements/list/trackSettlements';
import { useTranslation } from '#/i18n/i18n';
import RouteNames from '#/routes/RouteNames';
import { useAppNavigation } from '#/routes/useAppNavigation';
import { useSupportPage } from '#/shared/components/useSupportPage';
import { SameDaySettlementsBanner } from './SameDaySettlementsBanner';
import { SettlementsInfoBanner } from './SettlementsInfoBanner';
import type { SettlementHolds } from './settlementOverview';

interface SettlementListInfoBannerProps {
  /**
   * The plain flag of the activation record; a merchant who merely takes payments still gets the
   * KYC banner.
   */
  isActivated: boolean;
  holds: SettlementHolds;
  /** Whether money already reaches the merchant on the day on which it comes in. */
  hasSameDay?: boolean;
}

/**
 * Without the activationForm gate the text stays, but no button is offered.
 */
function KycBanner() {
  const { t } = useTranslation();
  const { navigate } = useAppNavigation();
  const { signupCampaign } = useSignupDetails();
  const mayActivate = useFeatureGate('activationForm');

  const completeKyc = () => {
    // Merchants of this campaign go through KYC in a web page, and the return keeps them from
    // being sent to the app's own form as well.
    if (signupCampaign === 'EASY_ONBOARDING') {
      navigate(RouteNames.ONBOARDING_WEBVIEW);
      return;
    }
    navigate(RouteNames.ACTIVATION_TABS, { tab: 'businessOverview' });
    trackExperiment('V1', 'Complete KYC', 'Clicked');
  };

  return (
    <SettlementsInfoBanner
      description={t('settlements.settlementInfoBannerNotActivatedDescription')}
      action={
        mayActivate ? { label: t('settlements.completeKyc'), onClick: completeKyc } : undefined
      }
    />
  );
}

/**
 * When both holds apply, the text for money on hold wins over the one for blocked settlements.
 */
function HoldBanner({ isOnHold }: Pick<SettlementHolds, 'isOnHold'>) {
  const { t } = useTranslation();
  const openSupport = useSupportPage(AppScreenNames.SETTLEMENT_LISTING);

  // Reported once per mount: if the hold changes from one kind to the other, the banner stays
  // mounted and only its text changes.
  useEffect(() => trackExperiment('V1', 'Contact Support Banner', 'Displayed'), []);

  return (
    <SettlementsInfoBanner
      description={t(
        isOnHold
          ? 'settlements.settlementInfoBannerOnHoldSettlementsDescription'
          : 'settlements.settlementInfoBannerBlockedSettlementsDescription',
      )}
      action={{ label: t('settlements.contactSupport'), onClick: openSupport }}
    />
  );
}

/** The one thing that a merchant should know or do about settlements, if there is any. */
export function SettlementListInfoBanner(props: SettlementListInfoBannerProps) {
  // The storage hook has to stay above the returns below, since React needs the same hooks in each
  // render.
  const { isActivated, holds, hasSameDay } = props;
  const [promotion, setPromotion] = useStorageString(
    'ON_DEMAND_SETTLEMENT_BANNER_SHOWN',
    'NOT_SHOWN',
  );

  if (!isActivated) return <KycBanner />;
  if (holds.isOnHold || holds.isBlocked) return <HoldBanner isOnHold={holds.isOnHold} />;

  // A missing hasSameDay counts as not having it. Any stored value but NOT_SHOWN hides the offer,
  // and SHOWN is written on closing, not on display.
  if (hasSameDay || promotion !== 'NOT_SHOWN') return null;
  return <SameDaySettlementsBanner onClose={() => setPromotion('SHOWN')} />;
}
