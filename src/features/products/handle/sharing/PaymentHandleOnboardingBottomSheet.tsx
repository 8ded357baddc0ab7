/*
 * Introduces merchants to their handle in a bottom sheet, and reports that it was viewed and which
 * of its buttons were used. Editing and previewing close the sheet and navigate away, while trying
 * it out leaves the change of sheets to the owner. The content is a component of its own, and its
 * unmounting is what marks the merchant as introduced, through the cleanup of an effect.
 */
import { useEffect, useEffectEvent } from 'react';
import AnalyticsTracker from '#/core/analytics/AnalyticsTracker';
import { AppBottomSheetNames } from '#/core/analytics/screenNames';
import { ProductIconDisc } from '#/features/products/catalogue/ProductIconDisc';
import { PaymentHandleElevatedView } from '#/features/products/handle/PaymentHandleElevatedView';
import { fillInBrand } from '#/features/products/handle/paymentHandle';
import { useTranslation } from '#/i18n/i18n';
import {
  BottomSheet,
  BottomSheetBody,
  BottomSheetFooter,
  BottomSheetHeader,
} from '#/quarl/BottomSheet';
import { Button } from '#/quarl/Button';
import { ArrowRightIcon } from '#/quarl/icons/ArrowRight';
import type { OldIcon } from '#/quarl/icons/drawIcon';
import { Rupee } from '#/quarl/icons/Rupee';
import { UserSwitch } from '#/quarl/icons/UserSwitch';
import { LinkButton } from '#/quarl/LinkButton';
import { Text } from '#/quarl/old/Text';
import { View } from '#/quarl/old/View';
import RouteNames from '#/routes/RouteNames';
import { useAppNavigation } from '#/routes/useAppNavigation';
import { testId } from '#/shared/theme/testIds';
import { markIntroduced } from './introduction';

const SHEET = AppBottomSheetNames.PAYMENT_HANDLE_FTUX_BOTTOMSHEET;

/**
 * The screen is the sheet's name, which keeps these events apart from those that Home tracks under
 * its own.
 */
function track(objectName: string, actionName: string, properties: Record<string, unknown>) {
  AnalyticsTracker.track({ objectName, actionName, screen: SHEET, properties });
}

/**
 * The sheet holds no open state of its own. It stays open until the owner changes visible, so both
 * callbacks have to lead to that.
 */
interface PaymentHandleOnboardingBottomSheetProps {
  visible: boolean;
  onClose: () => void;
  paymentHandleSlug: string;
  /** Asks the owner to go on to the sheet that shares the link. */
  onPaymentHandleBottomSheetOpen: () => void;
}

/** Shows merchants the link that they have, and what it is good for. */
export default function PaymentHandleOnboardingBottomSheet({
  visible,
  ...introduction
}: PaymentHandleOnboardingBottomSheetProps) {
  return (
    <BottomSheet isOpen={visible} onDismiss={introduction.onClose}>
      <Introduction {...introduction} />
    </BottomSheet>
  );
}

function Introduction({
  onClose,
  paymentHandleSlug,
  onPaymentHandleBottomSheetOpen,
}: Omit<PaymentHandleOnboardingBottomSheetProps, 'visible'>) {
  const { t } = useTranslation();
  const { navigate } = useAppNavigation();
  const title = fillInBrand(t('paymentHandle.introducingPaymentHandleTitle'));
  // Adds the slug to the event. The action defaults to a click, as only the view of the sheet
  // passes another.
  const trackHandle = (objectName: string, actionName = 'Clicked') =>
    track(objectName, actionName, { paymentHandle: paymentHandleSlug });

  // An effect event, so that the title can be read here without being a dependency; a change of
  // language then doesn't count as another view.
  const trackView = useEffectEvent(() => {
    trackHandle('PH FTUX', 'Displayed');
    track('Bottom Sheet', 'Viewed', { title });
  });
  // Depends on the slug alone, so a different handle in the open sheet is reported as a new view.
  useEffect(() => trackView(), [paymentHandleSlug]);

  // Closing the sheet in any way counts as having seen the introduction.
  useEffect(() => markIntroduced, []);

  // Closes the sheet first, so that it doesn't stay open over the editor. Without a slug there is
  // nothing to edit: the sheet closes and the click is tracked, but no page opens.
  const handleEdit = () => {
    onClose();
    if (paymentHandleSlug) navigate(RouteNames.PAYMENT_HANDLE_EDIT, { paymentHandleSlug });
    trackHandle('PH Edit');
  };

  // Hands over the sheet's name as screen, which the preview puts into its own 'Displayed' event.
  const handlePreview = () => {
    onClose();
    navigate(RouteNames.PAYMENT_HANDLE_PREVIEW, { paymentHandleSlug, screen: SHEET });
    trackHandle('PH Preview');
  };

  // Doesn't call onClose, because the owner replaces this sheet with the one for sharing. A single
  // tap sends three events, two with the handle and one with the label. That label is a fixed text
  // and not the translated one on the button, so it reads the same in each language.
  const handleTry = () => {
    trackHandle('PH FTUX OK');
    trackHandle('PH Next CTA');
    track('Bottom Sheet CTA', 'Clicked', { ctaLabel: 'Try it out' });
    onPaymentHandleBottomSheetOpen();
  };

  return (
    <>
      <BottomSheetHeader
        title={title}
        subtitle={t('paymentHandle.introducingPaymentHandleSubTitle')}
      />
      <BottomSheetBody>
        <View gap={2} padding={[1, 3]} testID={testId('ph-onboarding-bottomsheet')}>
          <PaymentHandleElevatedView
            value={paymentHandleSlug}
            buttonText={t('paymentHandle.edit')}
            onClickButton={handleEdit}
          />
          <View alignItems="center">
            <LinkButton
              icon={ArrowRightIcon}
              onClick={handlePreview}
              testID={testId('ph-base-preview-button')}
            >
              {t('paymentHandle.previewOnboarding')}
            </LinkButton>
          </View>
          <Text weight="bold" accessibilityRole="header">
            {fillInBrand(t('paymentHandle.paymentHandleIntroTitle'))}
          </Text>
          <Use icon={UserSwitch}>{t('paymentHandle.paymentHandleIntroDescription1')}</Use>
          <Use icon={Rupee}>{t('paymentHandle.paymentHandleIntroDescription2')}</Use>
        </View>
      </BottomSheetBody>
      <BottomSheetFooter>
        <Button
          size="large"
          isFullWidth
          onClick={handleTry}
          testID={testId('ph-onboarding-bottomsheet-button')}
        >
          {t('paymentHandle.tryItOut')}
        </Button>
      </BottomSheetFooter>
    </>
  );
}

/**
 * The flex of 1 gives the text the width that the icon leaves, so a long translation wraps instead
 * of running out of the row.
 */
function Use({ icon, children }: { icon: OldIcon; children: string }) {
  return (
    <View flexDirection="row" alignItems="center" gap={2}>
      <ProductIconDisc icon={icon} />
      <View flex={1}>
        <Text>{children}</Text>
      </View>
    </View>
  );
}
