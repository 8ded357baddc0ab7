import { useActivation } from '#/features/activation/record/useActivation';
import { useBankAccountWorkflow } from './useBankAccountWorkflow';

/** Where a change of the merchant's bank account stands. The account itself comes from the cache. */
export function useBankAccountUpdate() {
  const { activationData, queryLoading } = useActivation();
  return {
    activationData,
    activationLoading: queryLoading,
    ...useBankAccountWorkflow(activationData?.isFundsOnHold),
  };
}
