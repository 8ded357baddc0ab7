import { useBankAccountUpdate } from './useBankAccountUpdate';

/** Also tells since when a change is under way, and for which account. */
export function useBankAccountUpdateV2() {
  const { workflow, ...update } = useBankAccountUpdate();
  return {
    ...update,
    bankAccountStatusLoading: update.bankAccountStatusLoading || update.activationLoading,
    workflowCreatedAt: workflow?.createdAt,
    workflowRejectedAt: workflow?.rejectedAt,
    bankAccountId: workflow?.bankAccountId,
  };
}
