/*
 * Tells a merchant how the request for a new GSTIN went, in one of two versions: a tick when the
 * number holds already, a scanned page and a further text when it is looked at first. The caller
 * decides when the sheet is visible and what follows its closing.
 */
import { createTracker } from '#/core/analytics/createTracker';
import { AppBottomSheetNames } from '#/core/analytics/screenNames';
import { NewsSheet } from '#/features/accountUpdates/NewsSheet';
import { useTranslation } from '#/i18n/i18n';
import { VectorAnimation } from '#/platform/motion/VectorAnimation';
import { Illustration } from '#/quarl/Illustration';
import { View } from '#/quarl/old/View';
import tick from '#/shared/components/tick.json';

const screen = AppBottomSheetNames.GSTIN_UPDATE_BOTTOMSHEET;
const track = createTracker(screen);

type GstinUpdateSuccessBottomSheetProps = {
  visible: boolean;
  /** The new GSTIN holds already; else somebody looks at it first. */
  isSyncFlow: boolean;
  onClose: () => void;
};

export function GstinUpdateSuccessBottomSheet({
  visible,
  isSyncFlow,
  onClose,
}: GstinUpdateSuccessBottomSheetProps) {
  const { t } = useTranslation();
  // Serves as the button's text and as the label in the event, so the two agree in any language.
  const buttonLabel = t('gstinUpdateSuccessBottomSheet.buttonLabel');

  // Handles the button and other ways of closing alike, so each of them reaches the caller's
  // onClose.
  const handleClose = () => {
    track('Bottom Sheet CTA', 'Clicked', { ctaLabel: buttonLabel });
    onClose();
  };

  // Only the version under review has a text; the other leaves that property out when spread
  // below.
  const news = isSyncFlow
    ? {
        picture: (
          <View width={13} height={13}>
            <VectorAnimation animation={tick} />
          </View>
        ),
        title: t('gstinUpdateSuccessBottomSheet.syncHeading'),
      }
    : {
        picture: <Illustration name="scannedPage" width={208} />,
        title: t('gstinUpdateSuccessBottomSheet.asyncHeading'),
        text: t('gstinUpdateSuccessBottomSheet.asyncFlowDescription'),
      };

  return (
    <NewsSheet
      {...news}
      visible={visible}
      view={{ screen, title: 'Self Serve Details Received Bottom Sheet' }}
      buttonLabel={buttonLabel}
      onButtonClick={handleClose}
      onClose={handleClose}
    />
  );
}
