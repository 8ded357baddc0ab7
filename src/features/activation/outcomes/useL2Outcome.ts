/*
 * Decides what follows once the documents are submitted, and waits a little where an activation
 * may come quickly. An answer either sets the outcome at once or stores the merchant as awaited,
 * which starts a timer. When it fires, the record is loaded again and, if the merchant is now
 * activated and may have a handle, the handle is fetched. A handle opens the activated screen; a
 * failure shows the documents-submitted dialog.
 */
import type { ApolloClient } from '@apollo/client';
import { useApolloClient } from '@apollo/client/react';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { formatApolloError } from '#/core/formats/text';
import { isFeatureAllowed } from '#/core/gates/isFeatureAllowed';
import { useUserRole } from '#/core/gates/useUserRole';
import { RemoteConfigKeys } from '#/core/remoteConfig/remoteConfigKeys';
import { useRemoteValue } from '#/core/remoteConfig/useRemoteValue';
import { useStorageString } from '#/core/store/storageHooks';
import { withTimeLimit } from '#/core/timeLimit';
import { trackOnForm } from '#/features/activation/formEvents';
import { getDedupeStatus } from '#/features/activation/record/activationRecord';
import type { ActivationData } from '#/graphql/ActivationData';
import { MERCHANT_ACTIVATION_QUERY } from '#/graphql/activationDocuments';
import { useWork } from '#/shared/requests/useWork';
import { findPaymentHandle, type HandleFinding } from './findPaymentHandle';
import { useActivatedScreen } from './useActivatedScreen';

type Merchant = NonNullable<ActivationData>;

/** What a merchant reads after submitting its documents. */
export type L2Outcome = 'businessNotSupported' | 'documentsSubmitted';

/**
 * In milliseconds. Each of the two requests that may follow has a limit of 10 seconds, so the
 * whole wait comes to about 5 + 10 + 10 = 25 seconds at worst.
 */
const WAIT_TIME_TO_REFETCH_MERCHANT_ACTIVATED_STATE = 5000;
const LONGEST_WAIT_MS = 10_000;
const TAB = { tab: 'Document Upload' };

/** The server may activate a merchant within seconds, without a reviewer. */
function mayEndSoon({ activation }: Merchant) {
  // A merchant that is already activated qualifies too, since its handle is fetched only after the
  // second load.
  const status = activation?.status;
  return (
    activation?.isActivated === true ||
    status === 'UNDER_REVIEW' ||
    status === 'KYC_QUALIFIED_UNACTIVATED'
  );
}

/** Loads the merchant's record again after a few seconds; resolves with nothing if that fails. */
async function askAgain(client: ApolloClient, id: string, userRole: unknown) {
  const trackRefetch = (properties: object) =>
    trackOnForm('Activation Query', 'Refetch', { ...properties, ...TAB, userRole });
  try {
    const { data } = await withTimeLimit(
      client.query({
        query: MERCHANT_ACTIVATION_QUERY,
        variables: { id },
        fetchPolicy: 'network-only',
      }),
      LONGEST_WAIT_MS,
    );
    const merchant = data?.merchantById;
    // Caught below, so an answer without the merchant is reported as a failure and gives null,
    // just like a failed request.
    if (!merchant) throw new Error('The answer lacks the merchant');
    const { status, isActivated } = merchant.activation ?? {};
    trackRefetch({ status: 'success', activationStatus: status, isActivated });
    return merchant;
  } catch (error) {
    const errorMessage = formatApolloError((error as Error).message);
    trackRefetch({ status: 'failure', errorMessage });
    return null;
  }
}

/** Tells a merchant what has come of its papers. */
export function useL2Outcome() {
  const client = useApolloClient();
  const openActivatedScreen = useActivatedScreen();
  const { role } = useUserRole();
  const hasHandles = useRemoteValue(RemoteConfigKeys.FEATURE_ENABLE_PAYMENT_HANDLE_V1);
  const [introduced] = useStorageString('PAYMENT_HANDLE_ONBOARDING_INITITATED');
  const [outcome, setOutcome] = useState<L2Outcome | null>(null);
  /** The merchant whose activation is still awaited. */
  const [awaited, setAwaited] = useState<Merchant>();
  // Set as the timer fires; from then on a new answer sets an outcome without waiting. A ref is
  // enough, since nothing rendered depends on it.
  const hasAskedAgain = useRef(false);

  const findHandle = async ({ id }: Merchant): Promise<HandleFinding> => {
    const merchant = await askAgain(client, id, role);
    // Carries no message, because the failure handler ignores the cause and shows the same dialog
    // for each.
    const noHandle = { end: 'NOT_DONE', message: '' } as const;
    if (!merchant) return noHandle;

    const { status: activationStatus, isActivated } = merchant.activation ?? {};
    const paymentHandleAllowed =
      hasHandles && isFeatureAllowed('paymentHandle', role, activationStatus);
    // Judged by the newly loaded record, not the submitted one: a merchant sent in as UNDER_REVIEW
    // passes if isActivated is true by now and the flag and the gate allow handles.
    const isAuthorized = isActivated === true && paymentHandleAllowed;
    trackOnForm('PH Fetch', 'Request', {
      status: isAuthorized ? 'authorized' : 'unauthorized',
      ...TAB,
      paymentHandleAllowed,
      activationStatus,
      isActivated,
      userRole: role,
    });
    return isAuthorized ? findPaymentHandle(client, { activationStatus, ...TAB }) : noHandle;
  };

  const search = useWork(findHandle, {
    subject: null,
    // Ends the state that isActivatedStatusRefetching reports, which has been true since the wait
    // began.
    onEnd: () => setAwaited(undefined),
    onSuccess: openActivatedScreen,
    onFailure: () => setOutcome('documentsSubmitted'),
  });

  // As an effect event it sees the values of the latest render, such as the role and the handle
  // flag, without being a dependency of the effect. As dependencies they would restart the five
  // seconds with each change.
  const lookAgain = useEffectEvent((merchant: Merchant) => {
    hasAskedAgain.current = true;
    trackOnForm('Activation Query', 'Refetch', {
      status: 'initiated',
      isActivatedStatusRefetching: false,
      activationStatus: merchant.activation?.status,
      isActivated: merchant.activation?.isActivated,
      ...TAB,
    });
    search.start(merchant);
  });
  useEffect(() => {
    if (!awaited) return;
    const timer = setTimeout(
      () => lookAgain(awaited),
      WAIT_TIME_TO_REFETCH_MERCHANT_ACTIVATED_STATE,
    );
    // A newly awaited merchant or an unmount cancels the pending timer, so no search starts for
    // the older record.
    return () => clearTimeout(timer);
  }, [awaited]);

  const handleL2Answer = (merchant: Merchant) => {
    // Answers at another milestone leave the outcome and the wait untouched.
    if (merchant.activation?.milestone !== 'L2_COMPLETED') return;
    const dedupeStatus = getDedupeStatus(merchant.activation.dedupe);
    if (dedupeStatus === 'blocked') return setOutcome('businessNotSupported');
    // All four must hold. A 'passed' merchant that is UNDER_REVIEW waits the first time; with a
    // partial match, or after a second load, it goes straight to the dialog. The stored value is a
    // string, hence the comparison with 'true', and an unset one does not prevent the wait.
    const isWorthWaiting =
      dedupeStatus === 'passed' &&
      mayEndSoon(merchant) &&
      !hasAskedAgain.current &&
      introduced !== 'true';
    if (isWorthWaiting) setAwaited(merchant);
    else setOutcome('documentsSubmitted');
  };

  return {
    outcome,
    closeOutcome: () => setOutcome(null),
    handleL2Answer,
    isActivatedStatusRefetching: awaited !== undefined,
  };
}
