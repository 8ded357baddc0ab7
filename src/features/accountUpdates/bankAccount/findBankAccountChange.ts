import type { ApolloClient } from '@apollo/client';
import { readMerchant, readWorkflow } from '#/features/accountUpdates/serverRecord';
import type { VariablesOf } from '#/graphql/graphql';
import { getBankAccountStatus } from './bankAccountStatus';
import type { UPDATE_MERCHANT_BANK_ACCOUNT_MUTATION } from './documents';
import type { BankAccountChange } from './updateBankAccountCache';

/** Whether somebody looks at what the merchant wants to change. There is never more than one change. */
export async function findBankAccountReview(client: ApolloClient) {
  const workflow = await readWorkflow(client, 'MERCHANT_BANK_DETAILS_UPDATE');
  return getBankAccountStatus(workflow, false) === 'UNDER_REVIEW' || null;
}

/** What has become of a new account, if anything has. */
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
