/*
 * Turns a submitted first half into an open dialog or a move to the activated screen. Refusals and
 * requests for more details are shown at once, while enabled payments may first start a search for
 * the payment handle. The dialogs follow the outcome state, which stays null during that search
 * and is cleared again by closeOutcome.
 */
import { useApolloClient } from '@apollo/client/react';
import { useState } from 'react';
import { AppScreenNames } from '#/core/analytics/screenNames';
import { useModalEvents } from '#/core/analytics/useModalEvents';
import { isFeatureAllowed } from '#/core/gates/isFeatureAllowed';
import { useUserRole } from '#/core/gates/useUserRole';
import { RemoteConfigKeys } from '#/core/remoteConfig/remoteConfigKeys';
import { useRemoteValue } from '#/core/remoteConfig/useRemoteValue';
import type { ActivationData } from '#/graphql/ActivationData';
import { useWork } from '#/shared/requests/useWork';
import { findPaymentHandle } from './findPaymentHandle';
import { getL1Outcome, type L1Outcome } from './l1Outcome';
import { useActivatedScreen } from './useActivatedScreen';

type Merchant = NonNullable<ActivationData>;

/** Tells a merchant what has come of the first half of the form. */
export function useL1Outcome() {
  const client = useApolloClient();
  const openActivatedScreen = useActivatedScreen();
  const { role } = useUserRole();
  const hasHandles = useRemoteValue(RemoteConfigKeys.FEATURE_ENABLE_PAYMENT_HANDLE_V1);
  const { trackModalViewed } = useModalEvents(AppScreenNames.ACTIVATION_FORM);
  const [outcome, setOutcome] = useState<L1Outcome | null>(null);

  const showPaymentsEnabled = () => {
    setOutcome('paymentsEnabled');
    trackModalViewed({ popUpLabel: 'Congrats! You can start accepting payments' });
  };

  // An answer without a slug, a failed request and a timeout all count as failure, so the merchant
  // still gets the congratulation dialog when no handle turns up.
  const handleSearch = useWork(
    ({ activation }: Merchant) =>
      findPaymentHandle(client, { activationStatus: activation?.status }),
    {
      subject: null,
      onSuccess: openActivatedScreen,
      onFailure: showPaymentsEnabled,
    },
  );

  const handleL1Submission = (merchant: Merchant) => {
    const reached = getL1Outcome(merchant);
    // Null means that nothing is decided yet or that the milestone is not 'L1_COMPLETED'; the form
    // then stays as it is.
    if (!reached) return;
    if (reached !== 'paymentsEnabled') {
      setOutcome(reached);
      if (reached === 'businessNotSupported') {
        trackModalViewed({ popUpLabel: 'Business Not Supported Pop Up' });
      }
      return;
    }
    const mayHaveHandle = isFeatureAllowed('paymentHandle', role, merchant.activation?.status);
    // The remote flag and the gate on role and status must both agree before a search starts; if
    // either refuses, the dialog shows without a request.
    if (hasHandles && mayHaveHandle) handleSearch.start(merchant);
    else showPaymentsEnabled();
  };

  return {
    outcome,
    closeOutcome: () => setOutcome(null),
    handleL1Submission,
    isFetchingPaymentHandle: handleSearch.isUnderWay,
  };
}
