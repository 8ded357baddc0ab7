/*
 * Shows one of two bottom sheets, or none, according to a step that the parent owns. The
 * introduction reports either "pause" or, on closing, no step at all; during the pause nothing is
 * drawn and a timer runs, which then reports "share" and so brings up the second sheet. No step is
 * stored here, so the parent must hand back as step what onStep reports, or the sequence stops.
 */
import { lazy, Suspense, useEffect, useEffectEvent } from 'react';
import { useTranslation } from 'react-i18next';
import AnalyticsTracker from '#/core/analytics/AnalyticsTracker';
import { AppScreenNames } from '#/core/analytics/screenNames';
import { constructTranslatedSentence } from '#/core/formats/text';
import { PAYMENT_HANDLE_DOMAIN_FOR_COPY } from '#/features/products/handle/paymentHandle';
import { Success } from '#/quarl/icons/Success';
import { useSnackbar } from '#/shared/components/snackbar/useSnackbar';

const PaymentHandleOnboardingBottomSheet = lazy(
  () => import('#/features/products/handle/PaymentHandleOnboardingBottomSheet'),
);
const PaymentHandleShareBottomSheet = lazy(
  () => import('#/features/products/handle/PaymentHandleShareBottomSheet'),
);

/** The first sheet leads to the second, after a pause. */
export type PaymentHandleStep = 'introduction' | 'pause' | 'share';

const PAUSE_MS = 1000;

type PaymentHandleSheetsProps = {
  step?: PaymentHandleStep;
  /**
   * Called without an argument when a sheet closes, which stands for showing neither.
   */
  onStep: (step?: PaymentHandleStep) => void;
  paymentHandleSlug: string;
  businessLabel: string;
};

export function PaymentHandleSheets({ step, onStep, ...handle }: PaymentHandleSheetsProps) {
  const { t } = useTranslation();
  const { show } = useSnackbar();

  // An effect event calls the newest onStep without being a dependency, so a parent that passes a
  // new function on each render doesn't restart the timer.
  const openShareSheet = useEffectEvent(() => onStep('share'));
  useEffect(() => {
    if (step !== 'pause') return;
    const timer = setTimeout(() => openShareSheet(), PAUSE_MS);
    // Leaving the pause or unmounting within the 1000 ms cancels the timer, so the share sheet
    // can't open by itself afterwards.
    return () => clearTimeout(timer);
  }, [step]);

  const handleShared = () => {
    show({
      variant: 'positive',
      icon: Success,
      title: constructTranslatedSentence(t('paymentHandle.shareSuccessSnackbarText'), [
        PAYMENT_HANDLE_DOMAIN_FOR_COPY,
      ]),
    });
    AnalyticsTracker.track({
      objectName: 'PH Share',
      actionName: 'Shared',
      screen: AppScreenNames.PRODUCTS,
    });
  };

  return (
    <Suspense fallback={null}>
      {step === 'introduction' && (
        <PaymentHandleOnboardingBottomSheet
          visible
          onClose={() => onStep()}
          paymentHandleSlug={handle.paymentHandleSlug}
          onPaymentHandleBottomSheetOpen={() => onStep('pause')}
        />
      )}
      {step === 'share' && (
        <PaymentHandleShareBottomSheet
          {...handle}
          visible
          onClose={() => onStep()}
          screenName={AppScreenNames.PRODUCTS}
          onPaymentHandleShareSuccess={handleShared}
        />
      )}
    </Suspense>
  );
}
