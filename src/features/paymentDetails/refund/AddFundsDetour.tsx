import { useState } from 'react';
import { AppBottomSheetNames } from '#/core/analytics/screenNames';
import { AddFundsModal } from '#/features/funds/AddFundsModal';
import { useTopUp } from '#/features/funds/useTopUp';
import { InsufficientBalanceModal } from './InsufficientBalanceModal';
import type { Money } from './refundRules';

interface AddFundsDetourProps {
  balance: Money;
  /** Empty for those who can't add funds in the app. */
  apiKey: string;
  onLeave: () => void;
  /** The money is there, and the refund can go on. */
  onFundsAdded: () => void;
}

/** Leads from a balance that is too low for a refund to one that isn't. */
export function AddFundsDetour({ balance, apiKey, onLeave, onFundsAdded }: AddFundsDetourProps) {
  const { completeTopUp, isCompleting, handleCheckoutFailure } = useTopUp({
    screen: AppBottomSheetNames.ISSUE_REFUND_BOTTOMSHEET,
    onAdded() {
      onLeave();
      onFundsAdded();
    },
    onNotAdded: onLeave,
  });
  const [isAdding, setIsAdding] = useState(false);

  if (isCompleting) return null;
  if (!isAdding) {
    return (
      <InsufficientBalanceModal
        balance={balance}
        onClose={onLeave}
        onCTAClick={apiKey ? () => setIsAdding(true) : undefined}
      />
    );
  }
  return (
    <AddFundsModal
      apiKey={apiKey}
      currency={balance.currency.code}
      onClose={onLeave}
      onSuccessCheckout={completeTopUp}
      onFailureCheckout={(error) => {
        onLeave();
        handleCheckoutFailure(error);
      }}
    />
  );
}
