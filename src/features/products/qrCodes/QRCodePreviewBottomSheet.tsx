/*
 * Opens a sheet with the picture of a new code and one button that leads on. It has no switch for
 * being visible: the parent shows it by mounting it and must unmount it on `onClose`. The picture
 * and a retry notice take turns in the same place, depending on whether loading failed. Views of
 * the sheet and presses of its button go to analytics from here, while the parent decides what
 * closing and pressing do.
 */
import { useEffect, useState } from 'react';
import { Image, StyleSheet, useWindowDimensions, View } from 'react-native';
import AnalyticsTracker from '#/core/analytics/AnalyticsTracker';
import { AppBottomSheetNames, AppScreenNames } from '#/core/analytics/screenNames';
import { useSheetView } from '#/core/analytics/useSheetView';
import { useTranslation } from '#/i18n/i18n';
import { Button } from '#/quarl/old/Button';
import { RetryNotice } from '#/shared/components/placeholders/RetryNotice';
import { Modal } from '#/shared/components/sheets/Modal';
import { testId } from '#/shared/theme/testIds';

const SHEET = AppBottomSheetNames.QR_CODE_PREVIEW;

type QRCodePreviewBottomSheetProps = {
  qrImageUrl: string;
  onClose: () => void;
  onCTAButtonClick: () => void;
};

/** Shows the code that was just made, for the customer's phone to scan. */
export function QRCodePreviewBottomSheet({
  qrImageUrl,
  onClose,
  onCTAButtonClick,
}: QRCodePreviewBottomSheetProps) {
  const { t } = useTranslation();
  const { height } = useWindowDimensions();
  // Set by the picture's `onError`. The notice then replaces the picture, so a retry, which clears
  // this, mounts a new `Image` and thereby asks for the address again.
  const [hasFailed, setHasFailed] = useState(false);
  const ctaLabel = t('qrCodes.previewCTA');
  const name = t('products.qrCodeTitle');

  // The empty list of dependencies ties this event to mounting, so a retry or another render
  // doesn't count as a second display.
  useEffect(() => {
    AnalyticsTracker.track({
      objectName: 'QR Code Preview',
      actionName: 'Displayed',
      screen: AppScreenNames.CREATE_QR_CODE,
    });
  }, []);
  useSheetView({ isVisible: true, screen: SHEET });

  // One press is counted twice on purpose of the two screens: once for the screen beneath, once
  // for the sheet. Both events go out before the parent is told, as its handler may take the sheet
  // away.
  const handlePress = () => {
    const properties = { ctaLabel };
    AnalyticsTracker.track({
      objectName: 'View All',
      actionName: 'Clicked',
      screen: AppScreenNames.CREATE_QR_CODE,
      properties,
    });
    AnalyticsTracker.track({
      objectName: 'Bottom Sheet CTA',
      actionName: 'Clicked',
      screen: SHEET,
      properties,
    });
    onCTAButtonClick();
  };

  return (
    <Modal
      variant="bottomsheet"
      visible
      onClose={onClose}
      onBackdropClick={onClose}
      accessibilityLabel={name}
      testID={testId('qr-code-preview-modal')}
    >
      <View style={[styles.place, { height: height * 0.8 }]}>
        {hasFailed ? (
          <RetryNotice message={t('error.subHeading')} onRetry={() => setHasFailed(false)} />
        ) : (
          <Image
            source={{ uri: qrImageUrl }}
            accessibilityLabel={name}
            resizeMode="contain"
            onError={() => setHasFailed(true)}
            style={styles.picture}
          />
        )}
      </View>
      <Modal.Footer>
        <Button
          size="large"
          block
          onClick={handlePress}
          testID={testId('qr-code-preview-modal-cta')}
        >
          {ctaLabel}
        </Button>
      </Modal.Footer>
    </Modal>
  );
}

/**
 * The place asks for 80% of the window's height, 640 of 800, but may shrink so that the footer
 * still fits.
 */
const styles = StyleSheet.create({
  place: { flexShrink: 1, justifyContent: 'center' },
  picture: { width: '100%', height: '100%' },
});
