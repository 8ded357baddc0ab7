/*
 * Joins the state of a bank account update to the shared changeable section and shows the account
 * below it. The account itself comes from the caller, while the status, the loading flag and the
 * rejection message come from the update hook, so the two can arrive at different times. Next to
 * the section stands a sheet that opens when the merchant returns from a change that went into
 * review.
 */
import { createTracker } from '#/core/analytics/createTracker';
import { AppScreenNames } from '#/core/analytics/screenNames';
import { AccountFact } from '#/features/account/AccountFact';
import { ChangeableSection } from '#/features/account/ChangeableSection';
import type { MerchantDetails } from '#/features/account/MerchantFacts';
import { BankDetailsReviewBottomsheet } from '#/features/accountUpdates/bankAccount/BankDetailsReviewBottomsheet';
import { useBankAccountUpdate } from '#/features/accountUpdates/bankAccount/useBankAccountUpdate';
import { useTranslation } from '#/i18n/i18n';
import RouteNames from '#/routes/RouteNames';
import { useAppNavigation } from '#/routes/useAppNavigation';
import { InfoBanner } from '#/shared/components/banners/InfoBanner';
import { testId } from '#/shared/theme/testIds';
import { useReviewSheet } from './useReviewSheet';

const track = createTracker(AppScreenNames.MY_ACCOUNT);

export interface BankAccountDetailsProps {
  bank: MerchantDetails['bank'] | undefined;
  /** Missing where the app can't change the account. */
  onChange?: () => void;
}

/** Where the merchant's money goes. */
export function BankAccountDetailsV1({ bank, onChange }: BankAccountDetailsProps) {
  const { t } = useTranslation();
  const { navigate } = useAppNavigation();
  const { bankAccountStatus, bankAccountStatusLoading, rejectionMessage } = useBankAccountUpdate();
  // The sheet goes by the route's params and not by the status above. Closing it remembers those
  // very params, so it opens again only when the route brings a new object with the same result.
  const reviewSheet = useReviewSheet();

  // The optional call satisfies the type; the handler is only passed on if onChange exists.
  const handleChange = () => {
    track('Bank Account Update Edit', 'Clicked', { bankAccountStatus });
    onChange?.();
  };

  // `onChange && handleChange` hands the section undefined where the account can't be changed;
  // passing handleChange alone would hide that from the header. The sheet stays outside the
  // section, so the loading shimmer doesn't replace it.
  return (
    <>
      <ChangeableSection
        title={t('account.bankAccountDetailsHeader')}
        status={bankAccountStatus}
        isLoading={bankAccountStatusLoading}
        onChange={onChange && handleChange}
        changeTestID={testId('bank-account-details-change-button')}
        reviewNotice={<InfoBanner message={t('bankAccountUpdate.underReview')} />}
        questionText={t('bankAccountUpdate.ncBankUpdateMessage')}
        onAnswer={() => navigate(RouteNames.BANK_ACCOUNT_UPDATE_NEEDS_CLARIFICATION)}
        answerTestID={testId('bank-account-details-complete-verification')}
        rejectionMessage={rejectionMessage}
      >
        <AccountFact title={t('account.bankAccountNumber')}>
          {bank?.accountNumber?.value || '-'}
        </AccountFact>
        <AccountFact title={t('account.ifscCode')}>{bank?.ifsc?.value || '-'}</AccountFact>
        <AccountFact title={t('account.beneficiary')}>
          {bank?.accountName?.value || '-'}
        </AccountFact>
      </ChangeableSection>
      <BankDetailsReviewBottomsheet {...reviewSheet} />
    </>
  );
}
