/*
 * Supplies the shared clarification page with what is particular to the bank account: its
 * workflow, texts and test IDs. The status and the question come from useBankAccountUpdate.
 */
import { AppScreenNames } from '#/core/analytics/screenNames';
import { ClarificationPage } from '#/features/accountUpdates/clarification/ClarificationPage';
import { useTranslation } from '#/i18n/i18n';
import { testId } from '#/shared/theme/testIds';
import { useBankAccountUpdate } from './useBankAccountUpdate';

/** A question about a new bank account, which may be answered with a cheque. */
export function BankAccountUpdateNeedsClarification() {
  const { t } = useTranslation();
  const { bankAccountStatus, bankAccountStatusLoading, clarificationMessage } =
    useBankAccountUpdate();
  // A missing or empty message gives way to the general banner text, so the page has a question to
  // show. Loading is passed on only as long as no status is known; a later load keeps the question
  // in place.
  return (
    <ClarificationPage
      workflow="MERCHANT_BANK_DETAILS_UPDATE"
      screen={AppScreenNames.BANK_ACCOUNT_UPDATE_NEEDS_CLARIFICATION}
      title={t('bankAccountUpdate.cardHeading')}
      question={clarificationMessage || t('bankAccountUpdate.bannerDescription')}
      isLoading={bankAccountStatusLoading && !bankAccountStatus}
      documentTitle={t('bankAccountUpdate.documentUploadCTALabel')}
      documentHelpText={t('bankAccountUpdate.documentUploadFileFormatDescription')}
      loadingTestID={testId('bank-account-update-content-shimmer')}
      backTestID={testId('bank-account-clarification-back-button')}
      commentTestID={testId('self-serve-bank-account-clarification-text-input')}
    />
  );
}
