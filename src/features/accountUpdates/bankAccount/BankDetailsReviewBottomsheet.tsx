/*
 * Fills the shared NewsSheet with the texts and picture of a bank account under review. It keeps
 * no state, so the parent has to clear visible in onClose.
 */
import { AppBottomSheetNames } from '#/core/analytics/screenNames';
import { NewsSheet } from '#/features/accountUpdates/NewsSheet';
import { useTranslation } from '#/i18n/i18n';
import { testId } from '#/shared/theme/testIds';
import { BankReviewDetailsIcon } from './BankReviewDetailsIcon';

type BankDetailsReviewBottomsheetProps = { visible: boolean; onClose: () => void };

/** Tells that a new bank account went into review. */
export function BankDetailsReviewBottomsheet({
  visible,
  onClose,
}: BankDetailsReviewBottomsheetProps) {
  const { t } = useTranslation();
  // Shared by the heading and the analytics view, so the title reported is the translated one.
  const title = t('bankDetailsReviewBottomsheet.headerTitle');

  // The button does the same as swiping the sheet away: both call onClose.
  return (
    <NewsSheet
      visible={visible}
      view={{ screen: AppBottomSheetNames.BANK_DETAILS_REVIEW_BOTTOMSHEET, title }}
      picture={<BankReviewDetailsIcon />}
      title={title}
      text={t('bankDetailsReviewBottomsheet.headerSubtitle')}
      buttonLabel={t('bankDetailsReviewBottomsheet.footerCTA')}
      onButtonClick={onClose}
      buttonTestID={testId('bank-details-review-footer')}
      onClose={onClose}
    />
  );
}
