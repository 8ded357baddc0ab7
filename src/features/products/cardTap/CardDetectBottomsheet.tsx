/*
 * Shows advice in a bottom sheet with a single button, and reports both its view and the click. It
 * keeps no state: the parent decides on `visible` and must turn it off in handleClose, or the
 * sheet stays open.
 */
import AnalyticsTracker from '#/core/analytics/AnalyticsTracker';
import { AppBottomSheetNames } from '#/core/analytics/screenNames';
import { useSheetView } from '#/core/analytics/useSheetView';
import { useTranslation } from '#/i18n/i18n';
import { Button } from '#/quarl/old/Button';
import { Text } from '#/quarl/old/Text';
import { View } from '#/quarl/old/View';
import { Modal } from '#/shared/components/sheets/Modal';
import { NfcReaderIcon } from './NfcReaderIcon';

const SHEET = AppBottomSheetNames.CARD_DETECT_BOTTOMSHEET;

/** What to look at when the phone has found no card anywhere. */
export function CardDetectBottomsheet(props: { visible: boolean; handleClose: () => void }) {
  const { t } = useTranslation();
  // One text serves as heading, as accessibility label of the sheet and as title in the view
  // event, so the three can't drift apart.
  const title = t('tapOnGlass.cardDetectBottomsheetTitleText');
  const ctaLabel = t('tapOnGlass.cardDetectBottomsheetContentButtonText');
  useSheetView({ isVisible: props.visible, screen: SHEET, title });

  // The button is the one way out that this component offers, as Modal gets no handler for
  // closing. In TapOnGlassPayment, handleClose also puts the tap area back to the top.
  const handlePress = () => {
    AnalyticsTracker.track({
      objectName: 'Bottom Sheet CTA',
      actionName: 'Clicked',
      screen: SHEET,
      properties: { ctaLabel },
    });
    props.handleClose();
  };

  return (
    <Modal variant="bottomsheet" visible={props.visible} accessibilityLabel={title}>
      <View gap={1} padding={[2, 3]}>
        <Text size="large" weight="bold" accessibilityRole="header">
          {title}
        </Text>
        <View flexDirection="row" flexWrap="wrap" alignItems="center" gap={0.5}>
          <Text size="small">{t('tapOnGlass.cardDetectBottomsheetContentText1')}</Text>
          <NfcReaderIcon />
          <Text size="small">{t('tapOnGlass.cardDetectBottomsheetContentText2')}</Text>
          <Text size="small">{t('tapOnGlass.cardDetectBottomsheetContentText3')}</Text>
        </View>
      </View>
      <Modal.Footer>
        <Button size="large" block onClick={handlePress}>
          {ctaLabel}
        </Button>
      </Modal.Footer>
    </Modal>
  );
}
