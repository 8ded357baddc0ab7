/*
 * Greets the merchant with the handle on PaymentHandleBase and offers to share it now or later.
 * The slug comes from useCurrentSlug, starting from the route's param, and goes on to the page,
 * the sheet, the events and the next routes. Sharing opens a sheet over the page, and its success
 * leads to the success page; Later and the back press both lead Home with the slug.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import AnalyticsTracker from '#/core/analytics/AnalyticsTracker';
import { AppScreenNames } from '#/core/analytics/screenNames';
import { useActivation } from '#/features/activation/record/useActivation';
import { useCurrentSlug } from '#/features/products/handle/currentAddress';
import { fillInBrand } from '#/features/products/handle/paymentHandle';
import { markIntroduced } from '#/features/products/handle/sharing/introduction';
import { useTranslation } from '#/i18n/i18n';
import { useBackPress } from '#/platform/input/useBackPress';
import RouteNames from '#/routes/RouteNames';
import { useAppNavigation, useAppRoute } from '#/routes/useAppNavigation';
import { lazySheet } from '#/shared/components/sheets/lazySheet';
import joiningLinks from './joiningLinks.json';
import { PaymentHandleBase } from './PaymentHandleBase';

const PaymentHandleShareBottomSheet = lazySheet(
  () => import('#/features/products/handle/sharing/PaymentHandleShareBottomSheet'),
);

const SCREEN = AppScreenNames.PAYMENT_HANDLE_ONBOARDING;

function track(objectName: string, actionName: string, properties?: Record<string, unknown>) {
  AnalyticsTracker.track({ objectName, actionName, screen: SCREEN, properties });
}

/** Greets a merchant whose handle has just been made or changed. */
export function PaymentHandleOnBoarding() {
  const { t } = useTranslation();
  const { navigate } = useAppNavigation();
  const { params } = useAppRoute<'PaymentHandle'>();
  const slug = useCurrentSlug(params?.paymentHandleSlug);
  const { activationData } = useActivation();
  const activationStatus = activationData?.activation?.status;
  // Set to true just when the slug isn't empty, so Share Now pressed with '' leaves the sheet
  // closed.
  const [isSharing, setIsSharing] = useState(false);

  // Done on mount, so the greeting counts as an introduction whichever way the merchant leaves it.
  useEffect(() => markIntroduced(), []);

  const trackHandle = useEffectEvent(() =>
    track('PH', 'Displayed', { activationStatus, paymentHandle: slug }),
  );
  // Status and slug are dependencies here, so the event goes out again when either changes, for
  // example when the status arrives after the first render.
  useEffect(() => trackHandle(), [activationStatus, slug]);

  // The slug travels with the navigation so that Home receives the one shown here.
  const goHome = () =>
    navigate(RouteNames.HOME, { screen: 'Home', params: { updatedPaymentHandleSlug: slug } });

  useBackPress(() => {
    goHome();
    // By React Native's convention, true marks the press as handled, so the default step back
    // isn't taken on top of goHome.
    return true;
  });

  return (
    <>
      <PaymentHandleBase
        paymentHandleSlug={slug}
        icon={joiningLinks}
        header={fillInBrand(t('paymentHandle.greetTitle'))}
        subHeader={t('paymentHandle.greetSubTitle')}
        showPreviewButton
        showBanner
        primaryButtonText={t('paymentHandle.shareNow')}
        onPrimaryButtonPress={() => setIsSharing(slug !== '')}
        secondaryButtonText={t('paymentHandle.shareLater')}
        onSecondaryButtonPress={() => {
          // The back press calls goHome as well but sends no Skipped event, which stands for this
          // button alone.
          goHome();
          track('PH Share', 'Skipped');
        }}
      />
      {isSharing && (
        <PaymentHandleShareBottomSheet
          visible
          onClose={() => setIsSharing(false)}
          paymentHandleSlug={slug}
          businessLabel={activationData?.business?.billingLabel?.value ?? ''}
          screenName={SCREEN}
          onPaymentHandleShareSuccess={() => {
            navigate(RouteNames.PAYMENT_HANDLE_SHARE_SUCCESS, { paymentHandleSlug: slug });
            track('PH Share', 'Shared');
          }}
        />
      )}
    </>
  );
}
