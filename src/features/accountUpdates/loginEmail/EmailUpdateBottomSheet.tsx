/*
 * Tells the owner, after a successful request, which inbox to look in and what happens to the
 * current address. EmailUpdate decides when it is visible and what closing means. The sheet fills
 * both addresses into translated sentences and tracks its button before handing the press on.
 */
import { createTracker } from '#/core/analytics/createTracker';
import { AppBottomSheetNames } from '#/core/analytics/screenNames';
import { constructTranslatedSentence } from '#/core/formats/text';
import { NewsSheet } from '#/features/accountUpdates/NewsSheet';
import { useTranslation } from '#/i18n/i18n';
import { Illustration } from '#/quarl/Illustration';
import { Text } from '#/quarl/old/Text';
import { View } from '#/quarl/old/View';
import { testId } from '#/shared/theme/testIds';

/**
 * The same name goes to the tracker and to the sheet's view, so the click and the sheet are
 * reported under one screen.
 */
const screen = AppBottomSheetNames.EMAIL_UPDATE_BOTTOMSHEET;
const track = createTracker(screen);

type EmailUpdateBottomSheetProps = {
  visible: boolean;
  updatedEmail: string;
  currentEmail: string;
  /**
   * Called when the sheet is dismissed without its button; EmailUpdate then stays open.
   */
  handleClose: () => void;
  handleBottomsheetButtonClick: () => void;
};

/** Says what is left to do before the new address counts. */
export function EmailUpdateBottomSheet({
  visible,
  updatedEmail,
  currentEmail,
  handleClose,
  handleBottomsheetButtonClick,
}: EmailUpdateBottomSheetProps) {
  const { t } = useTranslation();
  // Kept in a constant because the event reports the very label on the button, in the owner's
  // language.
  const buttonLabel = t('emailUpdateBottomsheet.CTAButtonTitle');

  // Tracks first, since the handler closes the sheet and leaves the screen.
  const handleButtonClick = () => {
    track('Bottom Sheet CTA', 'Clicked', { ctaLabel: buttonLabel });
    handleBottomsheetButtonClick();
  };

  return (
    <NewsSheet
      visible={visible}
      view={{ screen }}
      picture={<Illustration name="mailbox" width={208} />}
      title={t('emailUpdateBottomsheet.headerTitle')}
      text={constructTranslatedSentence(t('emailUpdateBottomsheet.headerSubtitle'), [updatedEmail])}
      buttonLabel={buttonLabel}
      onButtonClick={handleButtonClick}
      buttonTestID={testId('email-modal-close-button')}
      onClose={handleClose}
    >
      <View padding={2} backgroundColor="background.400" style={{ borderRadius: 8 }}>
        <Text size="small" weight="bold" align="center">
          {constructTranslatedSentence(t('emailUpdateBottomsheet.highlightText'), [currentEmail])}
        </Text>
      </View>
    </NewsSheet>
  );
}
