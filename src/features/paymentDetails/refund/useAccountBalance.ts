import { useQuery } from '@apollo/client/react';
import { useFeatureGate } from '#/core/gates/FeatureGate';
import { SETTLEMENT_CYCLE_QUERY } from '#/features/settlements/settlementCycleDocument';

/** The merchant's balance, from which refunds are paid. */
export function useAccountBalance() {
  const maySeeBalance = useFeatureGate('settings.settlementBalance');
  const { data, refetch } = useQuery(SETTLEMENT_CYCLE_QUERY, {
    fetchPolicy: 'cache-and-network',
    skip: !maySeeBalance,
  });
  return {
    balance: data?.settlementCycle?.accountBalance ?? undefined,
    /** Answers nothing when the balance can't be had. */
    askForBalance: () =>
      refetch().then(
        (answer) => answer.data?.settlementCycle?.accountBalance ?? undefined,
        () => undefined,
      ),
  };
}
