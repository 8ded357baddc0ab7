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
  const { completeTopUp, handleCheckoutFailure } = useTopUp(
    AppBottomSheetNames.ISSUE_REFUND_BOTTOMSHEET,
  );
  const [isAdding, setIsAdding] = useState(false);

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
      onSuccessCheckout={async (paymentId) => {
        onLeave();
        if (await completeTopUp(paymentId)) onFundsAdded();
      }}
      onFailureCheckout={(error) => {
        onLeave();
        handleCheckoutFailure(error);
      }}
    />
  );
}
