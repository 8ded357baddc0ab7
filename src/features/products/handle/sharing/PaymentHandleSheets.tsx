/*
 * Shows the introduction, then nothing for a moment, then the share sheet, as `step` says. The
 * parent owns the step: this component asks for changes through onStep, and calling it without a
 * value ends the sequence. After a successful share it shows a notice, reports the event and tells
 * the parent.
 */
import { useEffect, useEffectEvent } from 'react';
import AnalyticsTracker from '#/core/analytics/AnalyticsTracker';
import { useOpenWindow } from '#/platform/windows/openWindows';
import { lazySheet } from '#/shared/components/sheets/lazySheet';
import type { PaymentHandleShare } from './usePaymentHandleShare';
import { useSharedNotice } from './useSharedNotice';

/**
 * Both sheets are imported when they are first needed, so their code doesn't burden the screens
 * that may open them.
 */
const PaymentHandleOnboardingBottomSheet = lazySheet(
  () => import('./PaymentHandleOnboardingBottomSheet'),
);
const PaymentHandleShareBottomSheet = lazySheet(() => import('./PaymentHandleShareBottomSheet'));

/** The first sheet leads to the second, after a pause. */
export type PaymentHandleStep = 'introduction' | 'pause' | 'share';

/**
 * The time with neither sheet on screen, in milliseconds.
 */
const PAUSE_MS = 1000;

type PaymentHandleSheetsProps = Omit<PaymentHandleShare, 'onPaymentHandleShareSuccess'> & {
  step?: PaymentHandleStep;
  onStep: (step?: PaymentHandleStep) => void;
  onShared?: () => void;
};

/** Introduces the merchant to the handle, shares it, and says that it was shared. */
export function PaymentHandleSheets({
  step,
  onStep,
  onShared,
  ...handle
}: PaymentHandleSheetsProps) {
  const showSharedNotice = useSharedNotice();
  // Keeps pop-ups from opening between the two sheets.
  useOpenWindow(step === 'pause');

  // Calls the latest onStep without making it a dependency of the effect. As a dependency, a new
  // function from a parent's render would restart the timer.
  const openShareSheet = useEffectEvent(() => onStep('share'));
  useEffect(() => {
    if (step !== 'pause') return;
    const timer = setTimeout(() => openShareSheet(), PAUSE_MS);
    // Stops the timer when the step changes or the component goes, so the share sheet can't open
    // after the parent has moved on.
    return () => clearTimeout(timer);
  }, [step]);

  // The share sheet has already called onClose by now, so the parent hears onStep() before
  // onShared.
  const handleShared = () => {
    showSharedNotice();
    AnalyticsTracker.track({
      objectName: 'PH Share',
      actionName: 'Shared',
      screen: handle.screenName,
    });
    onShared?.();
  };

  if (step === 'introduction') {
    return (
      <PaymentHandleOnboardingBottomSheet
        visible
        onClose={() => onStep()}
        paymentHandleSlug={handle.paymentHandleSlug}
        onPaymentHandleBottomSheetOpen={() => onStep('pause')}
      />
    );
  }
  return (
    step === 'share' && (
      <PaymentHandleShareBottomSheet
        {...handle}
        visible
        onClose={() => onStep()}
        onPaymentHandleShareSuccess={handleShared}
      />
    )
  );
}
