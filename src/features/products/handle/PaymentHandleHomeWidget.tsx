/*
 * Shows the merchant's payment handle on Home and runs the sheets around it. The slug comes from
 * usePaymentHandle; useIntroduction then tells whether to introduce it in a sheet and whether the
 * band may be shown. From the introduction the merchant can go on to sharing, which sets
 * isShareDue and opens the share sheet after a delay. Whether that sheet is open is kept in
 * useAppShortcuts rather than here, so the widget follows that flag whoever sets it.
 */
import { lazy, Suspense, useEffect, useEffectEvent, useState } from 'react';
import { useTranslation } from 'react-i18next';
import AnalyticsTracker from '#/core/analytics/AnalyticsTracker';
import { AppScreenNames } from '#/core/analytics/screenNames';
import { constructTranslatedSentence } from '#/core/formats/text';
import { AppShortcutsEnum } from '#/core/shortcuts/shortcuts';
import { useAppShortcuts } from '#/features/shortcuts/useAppShortcuts';
import { Success } from '#/quarl/icons/Success';
import { getFadeDuration } from '#/quarl/motion';
import RouteNames from '#/routes/RouteNames';
import { useAppNavigation } from '#/routes/useAppNavigation';
import { useSnackbar } from '#/shared/components/snackbar/useSnackbar';
import type { HomeWidgetProps } from '#/shared/homeWidgets/HomeWidgetProps';
import { countShare } from './countShare';
import { HandleBand } from './HandleBand';
import { PAYMENT_HANDLE_DOMAIN_FOR_COPY } from './paymentHandle';
import { useIntroduction } from './useIntroduction';
import { usePaymentHandle } from './usePaymentHandle';
import { usePaymentHandleAccess } from './usePaymentHandleAccess';

/**
 * Loaded when first rendered; until then Suspense shows nothing in their place, and the band
 * outside it isn't affected.
 */
const PaymentHandleShareBottomSheet = lazy(() => import('./PaymentHandleShareBottomSheet'));
const PaymentHandleOnboardingBottomSheet = lazy(
  () => import('./PaymentHandleOnboardingBottomSheet'),
);

/** In ms, between the sheet that introduces the handle and the one that shares it. */
const SHARE_DELAY = 1000;
/**
 * In ms, for the band when the slug arrives after the first render.
 */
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
  const { show } = useSnackbar();
  const { navigate } = useAppNavigation();
  const shortcuts = useAppShortcuts();
  const [isShareDue, setIsShareDue] = useState(false);
  const isAllowed = usePaymentHandleAccess(activationData);
  const slug = usePaymentHandle({ widgetData, activationData, isWidgetFallbackData }, isAllowed);
  // useState keeps the value of the first render. A slug known from the start gives a fade of 0,
  // so the band is simply there; for one that arrives later, getFadeDuration derives the fade from
  // FADE_DURATION.
  const [wasKnown] = useState(slug !== '');
  const { isRevealed, isIntroducing, endIntroduction } = useIntroduction(slug, () =>
    track('PH', 'Displayed', {
      activationStatus: activationData?.activation?.status,
      paymentHandle: slug,
    }),
  );
  const fill = (text: string) =>
    constructTranslatedSentence(text, [PAYMENT_HANDLE_DOMAIN_FOR_COPY]);

  // Who comes back from the handle's own screens has met it there.
  const isShown = slug !== '' && (isRevealed || Boolean(updatedPaymentHandleSlug));

  // As an effect event it may change between renders without running the effect again; the
  // shortcut is added when isShown turns true.
  const addShortcut = useEffectEvent(shortcuts.addShortcut);
  useEffect(() => {
    if (isShown) addShortcut(AppShortcutsEnum.SHARE_PAYMENT_HANDLE);
  }, [isShown]);

  const openShareSheet = useEffectEvent(() => {
    // Resetting the flag lets a later request turn it true and start the timer again.
    setIsShareDue(false);
    shortcuts.setShowPaymentHandleShareModal(true);
  });
  useEffect(() => {
    if (!isShareDue) return;
    // The cleanup cancels the timer when the widget unmounts, so the sheet can't be opened after
    // that.
    const timer = setTimeout(() => openShareSheet(), SHARE_DELAY);
    return () => clearTimeout(timer);
  }, [isShareDue]);

  const handleShareSuccess = () => {
    show({
      variant: 'positive',
      icon: Success,
      title: fill(t('paymentHandle.shareSuccessSnackbarText')),
    });
    track('PH Share', 'Shared');
    countShare();
  };

  return (
    <>
      {isShown && (
        <HandleBand
          paymentHandleSlug={slug}
          description={
            ('description' in widgetData && widgetData.description) ||
            fill(t('paymentHandle.shareHandle'))
          }
          fadeDuration={wasKnown ? 0 : getFadeDuration(FADE_DURATION)}
          onPreview={() => {
            navigate(RouteNames.PAYMENT_HANDLE_PREVIEW, {
              paymentHandleSlug: slug,
              screen: AppScreenNames.HOME,
            });
            track('PH Preview', 'Clicked', { paymentHandle: slug });
          }}
          onShare={() => {
            track('PH Share', 'Clicked');
            shortcuts.setShowPaymentHandleShareModal(true);
          }}
        />
      )}
      <Suspense fallback={null}>
        {isIntroducing && (
          <PaymentHandleOnboardingBottomSheet
            visible
            onClose={endIntroduction}
            paymentHandleSlug={slug}
            onPaymentHandleBottomSheetOpen={() => {
              // The introduction ends first and the share sheet follows 1000 ms later, so the two
              // aren't asked to show at the same moment.
              endIntroduction();
              setIsShareDue(true);
            }}
          />
        )}
        {shortcuts.showPaymentHandleShareModal && (
          <PaymentHandleShareBottomSheet
            visible
            onClose={() => shortcuts.setShowPaymentHandleShareModal(false)}
            paymentHandleSlug={slug}
            businessLabel={activationData?.business?.billingLabel?.value ?? ''}
            screenName={AppScreenNames.HOME}
            onPaymentHandleShareSuccess={handleShareSuccess}
          />
        )}
      </Suspense>
    </>
  );
}
