/*
 * Draws the sheet from its props and keeps no state, so the owner decides when it opens, closes
 * and counts as busy. The one thing it looks up itself is the name of the pending change, which
 * `useFeaturePart` reads from the auth context for the title.
 */
import { constructTranslatedSentence } from '#/core/formats/text';
import { useTranslation } from '#/i18n/i18n';
import { Button } from '#/quarl/old/Button';
import { Text } from '#/quarl/old/Text';
import { View } from '#/quarl/old/View';
import { Modal } from '#/shared/components/sheets/Modal';
import { testId } from '#/shared/theme/testIds';
import { TwoFactorBottomSheetIcon } from './TwoFactorBottomSheetIcon';
import { useFeaturePart } from './useFeaturePart';

type TwoFactorSetupBottomSheetProps = {
  visible: boolean;
  /**
   * Disables the button, so a second tap can't start the set-up twice. Closing stays possible
   * meanwhile.
   */
  footerLoading: boolean;
  onCTAButtonClick: () => void;
  onClose: () => void;
};

/** Asks users without two-factor authentication to set it up before a sensitive change. */
export function TwoFactorSetupBottomSheet({
  visible,
  footerLoading,
  onCTAButtonClick,
  onClose,
}: TwoFactorSetupBottomSheetProps) {
  const { t } = useTranslation();
  // Brings its own blanks: an `EMAIL_UPDATE` gives the translated `account.email` with a blank on
  // either side, and a source without a name gives a single blank.
  const featurePart = useFeaturePart();
  return (
    <Modal
      visible={visible}
      variant="bottomsheet"
      onClose={onClose}
      onBackdropClick={onClose}
      testID={testId('two-factor-setup-bottom-sheet')}
    >
      <Modal.Content>
        <View alignItems="center" gap={2}>
          <TwoFactorBottomSheetIcon />
          <Text size="xlarge" weight="bold" align="center" accessibilityRole="header">
            {constructTranslatedSentence(t('twoFactorAuth.bottomSheetTitle'), [featurePart])}
          </Text>
          <Text align="center">{t('twoFactorAuth.bottomSheetSubTitle')}</Text>
        </View>
      </Modal.Content>
      <Modal.Footer>
        <Button
          size="large"
          block
          disabled={footerLoading}
          onClick={onCTAButtonClick}
          testID={testId('two-factor-bottomsheet-cta-button')}
        >
          {t('twoFactorAuth.bottomSheetCTALabel')}
        </Button>
      </Modal.Footer>
    </Modal>
  );
}
