import { useQuery } from '@apollo/client/react';
import { getBankAccountDisplayDateFormat } from '#/core/formats/dates';
import { useFeatureGate } from '#/core/gates/FeatureGate';
import { useUserRole } from '#/core/gates/useUserRole';
import type { MerchantDetails } from '#/features/account/MerchantFacts';
import { getReviewProgress, isStillNews } from '#/features/accountUpdates/bankAccount/reviewDays';
import { useBankAccountUpdateV2 } from '#/features/accountUpdates/bankAccount/useBankAccountUpdateV2';
import { SETTLEMENT_CYCLE_QUERY } from '#/features/settlements/settlementCycleDocument';
import { useNow } from '#/platform/lifecycle/useEachMinute';
import type { BankAccountFacts } from './chooseNotice';
import { useAccountOnFile } from './useAccountOnFile';
import { useReviewSheet } from './useReviewSheet';

/** Whether money reaches the merchant's account, and how a change of the account stands. */
export function useSettlementAccount(bank: MerchantDetails['bank'] | undefined) {
  const { role } = useUserRole();
  const mayReadAccount = useFeatureGate('activationForm');
  const update = useBankAccountUpdateV2();
  const { activationData } = update;
  const reviewSheet = useReviewSheet();
  const { data: cycle } = useQuery(SETTLEMENT_CYCLE_QUERY, {
    skip: !role || role === 'SELLER_APP',
  });

  const accountNumber = bank?.accountNumber?.value;
  const activationStatus = activationData?.activation?.status;
  const accountOnFile = useAccountOnFile({
    isPaidTo:
      Boolean(accountNumber) &&
      (activationStatus === 'ACTIVATED' || activationStatus === 'ACTIVATED_MCC_PENDING'),
  });
  // The page may stay open until a review is late, or a decision no news any more.
  const now = useNow();
  const facts: BankAccountFacts = {
    isFundsOnHold: activationData?.isFundsOnHold,
    isCycleOnHold: cycle?.settlementCycle?.isOnHold,
    status: update.bankAccountStatus,
    review: update.workflowCreatedAt ? getReviewProgress(update.workflowCreatedAt, now) : undefined,
    isRejectionNews: isStillNews(update.workflowRejectedAt, now),
    requestedAccountId: update.bankAccountId,
    accountOnFile,
    isAccountNews: isStillNews(accountOnFile?.updatedAt, now),
  };

  return {
    /** The merchant's record. Without it, nobody can say what holds money back. */
    activationData,
    accountNumber,
    /**
     * Whether the merchant has no account; false if the role may not read it or the record hasn't
     * loaded.
     */
    hasNoAccount: bank !== undefined && mayReadAccount && !accountNumber,
    facts,
    isOnHold: activationData ? Boolean(facts.isFundsOnHold || facts.isCycleOnHold) : undefined,
    isLoading: update.bankAccountStatusLoading,
    rejectionMessage: update.rejectionMessage,
    reviewSheet,
    updatedOn:
      (accountOnFile?.updatedAt && getBankAccountDisplayDateFormat(accountOnFile.updatedAt)) || '-',
  };
}
