/*
 * Shows the merchant's handle as a band on Home and decides which of the handle's sheets is open
 * over it. The slug comes from usePaymentHandle and is empty until one is known; useIntroduction
 * then settles whether the band may appear at once or has to wait for the introduction. The open
 * sheet is derived from the introduction, a waiting share request and the local step, in that
 * order, and the steps that the sheets report go through one handler that clears the first two.
 */
import { useState } from 'react';
import AnalyticsTracker from '#/core/analytics/AnalyticsTracker';
import { AppScreenNames } from '#/core/analytics/screenNames';
import { useActivationStatus } from '#/features/activation/record/useActivationStatus';
import { fillInBrand } from '#/features/products/handle/paymentHandle';
import {
  PaymentHandleSheets,
  type PaymentHandleStep,
} from '#/features/products/handle/sharing/PaymentHandleSheets';
import { usePaymentHandleAccess } from '#/features/products/handle/usePaymentHandleAccess';
import { endShareRequest, useShareRequest } from '#/features/shortcuts/shareRequest';
import { useAppShortcut } from '#/features/shortcuts/useAppShortcut';
import { useTranslation } from '#/i18n/i18n';
import { getFadeDuration } from '#/quarl/motion';
import RouteNames from '#/routes/RouteNames';
import { useAppNavigation } from '#/routes/useAppNavigation';
import { useIsInFront } from '#/routes/useIsInFront';
import type { HomeWidgetProps } from '#/shared/homeWidgets/HomeWidgetProps';
import { countShare } from './countShare';
import { HandleBand } from './HandleBand';
import { useIntroduction } from './useIntroduction';
import { usePaymentHandle } from './usePaymentHandle';

/** In ms. */
const FADE_DURATION = 300;

function track(objectName: string, actionName: string, properties?: Record<string, unknown>) {
  AnalyticsTracker.track({ objectName, actionName, screen: AppScreenNames.HOME, properties });
}

/** On Home: the merchant's own payment link, ready to be shared. */
export function PaymentHandleHomeWidget({
  widgetData,
  activationData,
  isWidgetFallbackData,
  updatedPaymentHandleSlug,
}: HomeWidgetProps) {
  const { t } = useTranslation();
  const { navigate } = useAppNavigation();
  const isInFront = useIsInFront();
  const isShareRequested = useShareRequest();
  const [step, setStep] = useState<PaymentHandleStep>();
  const activationStatus = useActivationStatus(activationData);
  const isAllowed = usePaymentHandleAccess(activationData);
  const slug = usePaymentHandle({ widgetData, activationData, isWidgetFallbackData }, isAllowed);
  // Keeps the answer of the first render, as useState ignores later arguments. A slug that was
  // there from the start appears without a fade, while one that arrives later fades in.
  const [wasKnown] = useState(slug !== '');
  // With a slug on the first render the hook starts out revealed and never calls this back, so
  // 'Displayed' is tracked only for a handle that is revealed later.
  const { isRevealed, isIntroducing, endIntroduction } = useIntroduction(slug, () =>
    track('PH', 'Displayed', { activationStatus, paymentHandle: slug }),
  );

  // A merchant who comes back from the editor knows the handle, so it shows without an
  // introduction.
  const isShown = slug !== '' && (isRevealed || Boolean(updatedPaymentHandleSlug));

  useAppShortcut('sharePaymentHandle', isShown);

  // With a request waiting and the slug still empty, the result is the local step, undefined at
  // first, so no sheet opens. Once the slug arrives, the next render returns 'share' without
  // another tap.
  const getStep = () => {
    if (isIntroducing) return 'introduction';
    // The shortcut can open the app before the handle has loaded.
    return isShareRequested && slug ? 'share' : step;
  };

  // Ends the introduction and the share request as well as storing the step, because getStep would
  // otherwise go on returning 'introduction' or 'share' and the sheet could neither close nor move
  // on.
  const handleStep = (next?: PaymentHandleStep) => {
    endIntroduction();
    endShareRequest();
    setStep(next);
  };

  const handlePreview = () => {
    const screen = AppScreenNames.HOME;
    navigate(RouteNames.PAYMENT_HANDLE_PREVIEW, { paymentHandleSlug: slug, screen });
    track('PH Preview', 'Clicked', { paymentHandle: slug });
  };

  const handleShare = () => {
    track('PH Share', 'Clicked');
    setStep('share');
  };

  return (
    <>
      {isShown && (
        <HandleBand
          paymentHandleSlug={slug}
          description={
            ('description' in widgetData && widgetData.description) ||
            fillInBrand(t('paymentHandle.shareHandle'))
          }
          fadeDuration={wasKnown ? 0 : getFadeDuration(FADE_DURATION)}
          onPreview={handlePreview}
          onShare={handleShare}
        />
      )}
      {isInFront && (
        <PaymentHandleSheets
          step={getStep()}
          onStep={handleStep}
          paymentHandleSlug={slug}
          businessLabel={activationData?.business?.billingLabel?.value ?? ''}
          screenName={AppScreenNames.HOME}
          onShared={countShare}
        />
      )}
    </>
  );
}
