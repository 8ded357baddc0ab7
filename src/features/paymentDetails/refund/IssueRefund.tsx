/*
 * Takes a refund from typing the amount to sending it. The sheet collects amount, speed and
 * comment, a press starts a check against fresh server data, and only a passed check creates the
 * order that replaces the sheet with the confirmation. Confirming hands that order to `orders`,
 * from which the confirmation is then read back. If the balance doesn't cover the refund, the
 * sheet gives way to the detour for adding funds, which can reopen it. Amount and comment live
 * here, not in the sheet, so they outlast its closing.
 */
import { useApolloClient } from '@apollo/client/react';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import AnalyticsTracker from '#/core/analytics/AnalyticsTracker';
import { AppBottomSheetNames } from '#/core/analytics/screenNames';
import { toAmount } from '#/core/formats/money';
import { readTypedAmount, typeAmount } from '#/core/formats/typedAmount';
import { useFeatureGate } from '#/core/gates/FeatureGate';
import { loadPayment } from '#/features/paymentDetails/orders/loadPayment';
import type { MoneyOrders, RefundOrder } from '#/features/paymentDetails/orders/useMoneyOrder';
import { useApiKeyDetails } from '#/features/products/gateway/useApiKeyDetails';
import type { Payment } from '#/graphql/Payment';
import { useTranslation } from '#/i18n/i18n';
import { useSnackbar } from '#/shared/components/snackbar/useSnackbar';
import { AddFundsDetour } from './AddFundsDetour';
import { IssueRefundInitiation } from './IssueRefundInitiation';
import { IssueRefundSheet } from './IssueRefundSheet';
import {
  getPendingRefundAmount,
  isCovered,
  isPartialRefund,
  isRefundable,
  listRefundIds,
  type Money,
} from './refundRules';
import { useAccountBalance } from './useAccountBalance';
import { useInstantRefund } from './useInstantRefund';

const SHEET = AppBottomSheetNames.ISSUE_REFUND_BOTTOMSHEET;

interface IssueRefundProps {
  payment: Payment;
  isRefundPaymentBottomsheetVisible: boolean;
  handleIssueRefundVisibility: (action: 'show' | 'hide') => void;
  orders: MoneyOrders;
}

function track(objectName: string, actionName: string, properties?: Record<string, unknown>) {
  AnalyticsTracker.track({ objectName, actionName, screen: SHEET, properties });
}

/** Gives a payment back, in parts or as a whole. */
export function IssueRefund({
  payment,
  isRefundPaymentBottomsheetVisible,
  handleIssueRefundVisibility,
  orders,
}: IssueRefundProps) {
  const { t } = useTranslation();
  const { show } = useSnackbar();
  const client = useApolloClient();
  const { id: paymentId, refunds } = payment;
  const { currency, value: charged } = payment.amount.charged;
  // What is left to refund, without counting failed refunds: 10,000 charged with 2500 and 2500
  // refunded leaves 5000. At 0 the sheet isn't rendered.
  const pending = getPendingRefundAmount(charged, refunds);

  // Stays undefined until something is typed, so the field follows the pending amount if the
  // payment changes before that.
  const [typedAmount, setTypedAmount] = useState<string>();
  const amountText = typedAmount ?? String(toAmount(pending));
  const [comment, setComment] = useState('');
  /**
   * The refund that waits for its confirmation; it keeps its amount even if the payment changes.
   */
  const [newOrder, setNewOrder] = useState<RefundOrder>();
  const [lowBalance, setLowBalance] = useState<Money>();
  const amount = readTypedAmount(amountText);

  const instantRefund = useInstantRefund({
    paymentId,
    currencyCode: currency.code,
    amount,
    pending,
  });
  const { balance, askForBalance } = useAccountBalance();
  const { updatedApiKey } = useApiKeyDetails();
  const mayAddFunds = useFeatureGate('addFunds');

  // An unfinished refund is shown again before another one can be issued.
  const placed = isRefundPaymentBottomsheetVisible ? orders.current : undefined;
  // A refund placed earlier wins over a new one unless it is outdated; with neither, there is
  // nothing to confirm and the sheet may show.
  const order = placed?.order.kind === 'refund' && !placed.isOutdated ? placed.order : newOrder;
  const isConfirming = order !== undefined;
  const trackView = useEffectEvent(() =>
    track('Bottom Sheet', 'Viewed', { title: t('issueRefund.heading') }),
  );
  // Runs only when confirming starts or ends. The effect event reads the current `t` without
  // making it a dependency, so a new translation function reports no second view.
  useEffect(() => {
    if (!isConfirming) trackView();
  }, [isConfirming]);

  const [isChecking, setIsChecking] = useState(false);
  /** The check that the open sheet waits for; what it finds concerns nobody once that is closed. */
  const lastCheck = useRef<object>(undefined);
  useEffect(
    () => () => {
      // Unmounting drops the token, so a check still in flight stops at the comparison and neither
      // sets state nor shows a message.
      lastCheck.current = undefined;
    },
    [],
  );

  const closeSheet = () => {
    lastCheck.current = undefined;
    // The abandoned check returns before its own reset, so the busy state has to be cleared here.
    setIsChecking(false);
    orders.forget();
    handleIssueRefundVisibility('hide');
  };

  const trackIssue = (ctaLabel: string) => {
    const refundAmount = toAmount(amount ?? 0);
    track(
      isPartialRefund(amount, pending)
        ? 'Issue Partial Refund Bottomsheet'
        : 'Issue Refund Bottomsheet',
      'Clicked',
      { paymentId, refundAmount, instantRefund: instantRefund.isInstant },
    );
    track('Refund CTA', 'Clicked', { amount: refundAmount, comments: comment });
    track('Bottom Sheet CTA', 'Clicked', { ctaLabel });
    track('Issue Full Refund', 'Clicked');
  };

  const handleIssueRefundButton = async (ctaLabel: string) => {
    if (!isRefundable(amount, pending)) return;
    // A new object is equal only to itself, so closing the sheet or pressing again makes this
    // check recognisably stale after the wait.
    const check = {};
    lastCheck.current = check;
    setIsChecking(true);
    const refund = { value: amount, currency };
    // Colleagues may have refunded the payment since it was opened, or filled the balance.
    const [current, knownBalance, isChoiceSettled] = await Promise.all([
      loadPayment(client, paymentId).catch(() => undefined),
      balance && isCovered(refund, balance) ? balance : askForBalance(),
      instantRefund.isChoiceSettled(),
    ]);
    if (lastCheck.current !== check) return;
    setIsChecking(false);
    // The payment and the balance come back undefined on failure instead of rejecting, so both
    // failures arrive here and no order is made on unknown data.
    if (!current || !knownBalance) {
      show({ variant: 'negative', title: t('account.somethingWentWrong') });
      return;
    }
    const inView = refunds.map(({ id }) => id);
    // With refund a in view and a and b on the server, b stops the order, because the amount was
    // chosen against an outdated remainder. A new refund that has failed is left out and stops
    // nothing.
    if (listRefundIds(current.refunds).some((id) => !inView.includes(id))) {
      show({ variant: 'negative', title: t('issueRefund.refundedMeanwhile') });
      return;
    }
    if (!isCovered(refund, knownBalance)) {
      closeSheet();
      setLowBalance(knownBalance);
      return;
    }
    // The sheet shows by now what has changed: the speed, for example, and with it the fee.
    if (!isChoiceSettled) return;
    trackIssue(ctaLabel);
    // Makes the confirmation replace the sheet; nothing is sent until `issue` runs. `seen` keeps
    // the ids of the refunds already on the payment, failed ones included, so that a later one can
    // be told apart.
    setNewOrder({
      kind: 'refund',
      variables: {
        id: paymentId,
        amount: { value: amount, currency: { code: currency.code } },
        comment: comment || undefined,
        speed: instantRefund.isInstant ? 'OPTIMUM' : 'NORMAL',
      },
      seen: current.refunds.map(({ id }) => id),
    });
  };

  const handleCancelButton = () => {
    track('Cancel Refund', 'Clicked', { paymentId });
    closeSheet();
  };

  const issue = (confirmed: RefundOrder) => {
    orders.place(confirmed);
    // From here the confirmation depends on `orders.current`; a leftover new order would come up
    // again once the placed one is gone.
    setNewOrder(undefined);
  };

  const closeConfirmation = () => {
    setNewOrder(undefined);
    orders.leave();
    closeSheet();
  };

  const handleFundsAdded = () => {
    // More balance can change what the server says about an instant refund, so it is asked again
    // while the sheet reopens.
    instantRefund.checkAgain();
    handleIssueRefundVisibility('show');
  };

  return (
    <>
      {isRefundPaymentBottomsheetVisible && !isConfirming && pending > 0 && (
        <IssueRefundSheet
          amountText={amountText}
          onAmountChange={(typed) => setTypedAmount(typeAmount(amountText, typed))}
          amount={amount}
          pending={pending}
          currencyCode={currency.code}
          instantRefund={instantRefund}
          comment={comment}
          onCommentChange={setComment}
          isBusy={isChecking}
          onIssue={handleIssueRefundButton}
          onCancel={handleCancelButton}
          onClose={closeSheet}
        />
      )}
      {order && (
        <IssueRefundInitiation
          order={order}
          state={placed?.order === order ? placed : undefined}
          onConfirm={() => issue(order)}
          onClose={closeConfirmation}
        />
      )}
      {lowBalance && (
        <AddFundsDetour
          balance={lowBalance}
          apiKey={mayAddFunds ? updatedApiKey : ''}
          onLeave={() => setLowBalance(undefined)}
          onFundsAdded={handleFundsAdded}
        />
      )}
    </>
  );
}
