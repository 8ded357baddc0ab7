import type { ApolloClient } from '@apollo/client';
import { readMerchant, readWorkflow } from '#/features/accountUpdates/serverRecord';
import type { VariablesOf } from '#/graphql/graphql';
import { getBankAccountStatus } from './bankAccountStatus';
import type { UPDATE_MERCHANT_BANK_ACCOUNT_MUTATION } from './documents';
import type { BankAccountChange } from './updateBankAccountCache';

/**
 * Whether a new bank account is under review. A merchant can have only one such request at a time.
 */
export async function findBankAccountReview(client: ApolloClient) {
  const workflow = await readWorkflow(client, 'MERCHANT_BANK_DETAILS_UPDATE');
  return getBankAccountStatus(workflow, false) === 'UNDER_REVIEW' || null;
}

/** The result of a request for a new bank account, if it has reached the server. */
export async function findBankAccountChange(
  client: ApolloClient,
  wanted: VariablesOf<typeof UPDATE_MERCHANT_BANK_ACCOUNT_MUTATION>,
): Promise<BankAccountChange | null> {
  const { accountNumber, ifscCode, beneficiaryName } = wanted;
  const bank = (await readMerchant(client))?.bank;
  const isOnFile =
    bank?.accountNumber.value === accountNumber &&
    bank.ifsc.value?.toUpperCase() === ifscCode.toUpperCase() &&
    bank.accountName.value === beneficiaryName.trim();
  if (isOnFile) {
    const bankAccountDetails = { accountNumber, ifscCode, beneficiaryName };
    return { isSyncFlow: true, isWorkFlowCreated: false, bankAccountDetails };
  }
  // Who wants to know at once is never sent to a reviewer.
  const isUnderReview = !wanted.isSyncOnly && (await findBankAccountReview(client));
  return isUnderReview
    ? { isSyncFlow: false, isWorkFlowCreated: true, bankAccountDetails: null }
    : null;
}
