import { useTranslation } from 'react-i18next';
import { AppBottomSheetNames } from '#/core/analytics/screenNames';
import { useSheetView } from '#/core/analytics/useSheetView';
import { Button } from '#/quarl/old/Button';
import { Text } from '#/quarl/old/Text';
import { View } from '#/quarl/old/View';
import { Modal } from '#/shared/components/Modal';
import { testId } from '#/shared/theme/testIds';
import { BankReviewDetailsIcon } from './BankReviewDetailsIcon';

type BankDetailsReviewBottomsheetProps = { visible: boolean; onClose: () => void };

/** Tells that a new bank account went into review. */
export function BankDetailsReviewBottomsheet({
  visible,
  onClose,
}: BankDetailsReviewBottomsheetProps) {
  const { t } = useTranslation();
  const title = t('bankDetailsReviewBottomsheet.headerTitle');

  useSheetView({
    isVisible: visible,
    screen: AppBottomSheetNames.BANK_DETAILS_REVIEW_BOTTOMSHEET,
    title,
  });

  return (
    <Modal variant="bottomsheet" visible={visible} onClose={onClose} onBackdropClick={onClose}>
      <Modal.Content>
        <View alignItems="center" gap={2}>
          <BankReviewDetailsIcon />
          <Text
            size="xlarge"
            weight="bold"
            color="shade.900"
            align="center"
            accessibilityRole="header"
          >
            {title}
          </Text>
          <Text color="shade.970" align="center">
            {t('bankDetailsReviewBottomsheet.headerSubtitle')}
          </Text>
        </View>
      </Modal.Content>
      <Modal.Footer>
        <Button size="large" block onClick={onClose} testID={testId('bank-details-review-footer')}>
          {t('bankDetailsReviewBottomsheet.footerCTA')}
        </Button>
      </Modal.Footer>
    </Modal>
  );
}
