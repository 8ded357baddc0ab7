import { skipToken, useQuery } from '@apollo/client/react';
import { useEffect, useEffectEvent, useState } from 'react';
import { useFeatureGate } from '#/core/gates/FeatureGate';
import { withTimeLimit } from '#/core/timeLimit';
import type { CurrencyCodeEnum } from '#/graphql/generated/enums';
import { PAYMENTS_INSTANT_REFUND_ELIGIBILITY } from '../documents';
import { isAllowed, isInstantFromStart, isRefundable } from './refundRules';

const CHECK_DELAY = 800;
const LONGEST_WAIT_MS = 5000;

interface InstantRefundOptions {
  paymentId: string;
  currencyCode: CurrencyCodeEnum;
  /** What is to be refunded and what can be, in the currency's lowest unit. */
  amount: number | undefined;
  pending: number;
}

/** Whether the money can go back at once, and whether the merchant wants that. */
export function useInstantRefund({
  paymentId,
  currencyCode,
  amount,
  pending,
}: InstantRefundOptions) {
  const mayRefund = useFeatureGate('payments.issueRefund');
  const [checkedAmount, setCheckedAmount] = useState(pending);
  const [isInstant, setIsInstant] = useState(false);
  const [hasAnswer, setHasAnswer] = useState(false);
  const isAsked = mayRefund && checkedAmount > 1;
  const { data, previousData, loading, refetch } = useQuery(
    PAYMENTS_INSTANT_REFUND_ELIGIBILITY,
    isAsked
      ? {
          variables: {
            id: paymentId,
            amount: { value: checkedAmount, currency: { code: currencyCode } },
          },
          fetchPolicy: 'cache-and-network' as const,
        }
      : skipToken,
  );
  // The former answer stays while a new one is loading.
  const answer = loading ? (data ?? previousData) : data;
  const eligibility = answer?.paymentInstantRefundEligibility;

  // The first answer preselects the speed; after that, only the merchant changes it.
  if (eligibility && !hasAnswer) {
    setHasAnswer(true);
    setIsInstant(isInstantFromStart(eligibility));
  }

  const checkAmount = useEffectEvent(() => {
    if (isRefundable(amount, pending)) setCheckedAmount(amount);
  });
  useEffect(() => {
    const timer = setTimeout(checkAmount, CHECK_DELAY);
    return () => clearTimeout(timer);
  }, [amount]);

  return {
    eligibility,
    isChecking: isAsked && loading,
    isInstant,
    setIsInstant,
    checkAgain: () => {
      refetch().catch(() => {});
    },
    /**
     * Waits for the first answer, though not for long, and tells whether it leaves the merchant's
     * choice as it is.
     */
    async isChoiceSettled() {
      if (hasAnswer || !isAsked) return true;
      const late = await withTimeLimit(refetch(), LONGEST_WAIT_MS).catch(() => undefined);
      const first = late?.data?.paymentInstantRefundEligibility;
      return !first || (isAllowed(first) && isInstantFromStart(first) === isInstant);
    },
  };
}

export type InstantRefund = ReturnType<typeof useInstantRefund>;
