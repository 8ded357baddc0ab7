import { useState } from 'react';
import { AppBottomSheetNames } from '#/core/analytics/screenNames';
import { toAmount } from '#/core/formats/money';
import { AddFundsModal } from '#/features/funds/AddFundsModal';
import { useTopUp } from '#/features/funds/useTopUp';
import { InsufficientBalanceModal } from './InsufficientBalanceModal';

interface AddFundsDetourProps {
  /** In the currency's lowest unit. */
  balance: number;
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
        currentBalance={String(toAmount(balance))}
        onClose={onLeave}
        onCTAClick={apiKey ? () => setIsAdding(true) : undefined}
      />
    );
  }
  return (
    <AddFundsModal
      apiKey={apiKey}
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
