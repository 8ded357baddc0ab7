/*
 * Shows the handle again after a share, with the ways on to the dashboard or to sharing once more.
 * It fills PaymentHandleBase with its own texts and leaves out preview and banner. Sharing again
 * opens the same sheet as on the greeting page, but its success brings up a notice here in place
 * of a navigation.
 */
import { useState } from 'react';
import { AppScreenNames } from '#/core/analytics/screenNames';
import { useActivation } from '#/features/activation/record/useActivation';
import { useCurrentSlug } from '#/features/products/handle/currentAddress';
import { fillInBrand } from '#/features/products/handle/paymentHandle';
import { useSharedNotice } from '#/features/products/handle/sharing/useSharedNotice';
import { useTranslation } from '#/i18n/i18n';
import RouteNames from '#/routes/RouteNames';
import { useAppNavigation, useAppRoute } from '#/routes/useAppNavigation';
import { lazySheet } from '#/shared/components/sheets/lazySheet';
import { PaymentHandleBase } from './PaymentHandleBase';
import seal from './seal.json';

const PaymentHandleShareBottomSheet = lazySheet(
  () => import('#/features/products/handle/sharing/PaymentHandleShareBottomSheet'),
);

/** Confirms that the link was shared for the first time. */
export function PaymentHandleShareSuccess() {
  const { t } = useTranslation();
  const { navigate } = useAppNavigation();
  const { params } = useAppRoute<'PaymentHandleShareSuccess'>();
  // The route may come without params, in which case useCurrentSlug is called with undefined. Its
  // result goes to the page, to the sheet and Home, so the three show the same name.
  const slug = useCurrentSlug(params?.paymentHandleSlug);
  const { activationData } = useActivation();
  // Called by the sheet on success. Navigating as the greeting page does would lead to the page
  // that is open already.
  const showSharedNotice = useSharedNotice();
  // The sheet is mounted just while this is true, so closing it discards the state it held.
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
