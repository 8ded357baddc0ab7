/*
 * Tells the merchant that the payment link was shared and offers two ways on: to the dashboard or
 * to sharing it once more. The slug comes from the route, but a newer handle in the cache goes
 * before it, and the same value then feeds the page, the share sheet and the params for the home
 * screen. The only local state is whether the sheet is open.
 */
import { useState } from 'react';
import { AppScreenNames } from '#/core/analytics/screenNames';
import { useActivation } from '#/features/activation/record/useActivation';
import { useTranslation } from '#/i18n/i18n';
import RouteNames from '#/routes/RouteNames';
import { useAppNavigation, useAppRoute } from '#/routes/useAppNavigation';
import { lazySheet } from '#/shared/components/sheets/lazySheet';
import { useCurrentSlug } from './currentAddress';
import PaymentHandleBase from './PaymentHandleBase';
import { fillInBrand } from './paymentHandle';
import seal from './seal.json';
import { useSharedNotice } from './useSharedNotice';

const PaymentHandleShareBottomSheet = lazySheet(() => import('./PaymentHandleShareBottomSheet'));

/** Confirms that the link was shared for the first time. */
export function PaymentHandleShareSuccess() {
  const { t } = useTranslation();
  const { navigate } = useAppNavigation();
  const { params } = useAppRoute<'PaymentHandleShareSuccess'>();
  // A slug in the cache wins over the route's: opened with "paperlanterns", the screen shows
  // "paperlamps" once the cache names that.
  const slug = useCurrentSlug(params?.paymentHandleSlug);
  const { activationData } = useActivation();
  const showSharedNotice = useSharedNotice();
  // The sheet is mounted only while this is true, so closing it drops its state and the next
  // opening starts afresh.
  const [isSharing, setIsSharing] = useState(false);

  return (
    <>
      <PaymentHandleBase
        paymentHandleSlug={slug}
        icon={seal}
        header={fillInBrand(t('paymentHandle.urlSharedTitle'))}
        subHeader={t('paymentHandle.urlSharedSubTitle')}
        showPreviewButton={false}
        showBanner={false}
        primaryButtonText={t('paymentHandle.goToDashBoard')}
        onPrimaryButtonPress={() =>
          navigate(RouteNames.HOME, { screen: 'Home', params: { updatedPaymentHandleSlug: slug } })
        }
        secondaryButtonText={t('paymentHandle.shareAgain')}
        onSecondaryButtonPress={() => setIsSharing(true)}
      />
      {isSharing && (
        <PaymentHandleShareBottomSheet
          visible
          onClose={() => setIsSharing(false)}
          paymentHandleSlug={slug}
          businessLabel={activationData?.business?.billingLabel?.value ?? ''}
          screenName={AppScreenNames.PAYMENT_HANDLE_SHARE_SUCCESS}
          onPaymentHandleShareSuccess={showSharedNotice}
        />
      )}
    </>
  );
}
