import { useQuery } from '@apollo/client/react';
import { useEffect, useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import AnalyticsTracker from '#/core/analytics/AnalyticsTracker';
import { AppBottomSheetNames } from '#/core/analytics/screenNames';
import { toAmount } from '#/core/formats/money';
import { readTypedAmount, typePlainAmount } from '#/core/formats/typedAmount';
import { useFeatureGate } from '#/core/gates/FeatureGate';
import { addSuccessPoints, SuccessPoints } from '#/features/rating/successPoints';
import { useApiKeyDetails } from '#/features/settings/useApiKeyDetails';
import type { ResultOf } from '#/graphql/graphql';
import { PAYMENT_REFUND_QUERY } from '#/graphql/paymentDocuments';
import { useSnackbar } from '#/shared/components/snackbar/useSnackbar';
import { AddFundsDetour } from './AddFundsDetour';
import { IssueRefundInitiation } from './IssueRefundInitiation';
import { IssueRefundSheet } from './IssueRefundSheet';
import {
  getPendingRefundAmount,
  isCovered,
  isPartialRefund,
  isRefundable,
  type Money,
} from './refundRules';
import { useAccountBalance } from './useAccountBalance';
import { useInstantRefund } from './useInstantRefund';
import { type RefundOrder, useRefundRequest } from './useRefundRequest';

const SHEET = AppBottomSheetNames.ISSUE_REFUND_BOTTOMSHEET;

interface IssueRefundProps {
  paymentId: string;
  isRefundPaymentBottomsheetVisible: boolean;
  handleIssueRefundVisibility: (action: 'show' | 'hide') => void;
  /** Called after every attempt to refund, whatever came of it. */
  onChange: () => void;
}

/** Gives a payment back, in parts or as a whole. */
export function IssueRefund(props: IssueRefundProps) {
  const { data, previousData } = useQuery(PAYMENT_REFUND_QUERY, {
    variables: { id: props.paymentId },
    // The details around it have loaded the payment, and load it anew after each refund.
    fetchPolicy: 'cache-only',
  });
  // A reload must not take away the refund that someone is working on.
  const payment = data?.paymentById ?? previousData?.paymentById;
  return payment ? <PaymentRefund {...props} payment={payment} /> : null;
}

function track(objectName: string, actionName: string, properties?: Record<string, unknown>) {
  AnalyticsTracker.track({ objectName, actionName, screen: SHEET, properties });
}

type PaymentRefundProps = IssueRefundProps & {
  payment: NonNullable<ResultOf<typeof PAYMENT_REFUND_QUERY>['paymentById']>;
};

function PaymentRefund({
  payment,
  paymentId,
  isRefundPaymentBottomsheetVisible,
  handleIssueRefundVisibility,
  onChange,
}: PaymentRefundProps) {
  const { t } = useTranslation();
  const { show } = useSnackbar();
  const { currency, value: charged } = payment.amount.charged;
  const pending = getPendingRefundAmount(charged, payment.refunds);

  const [amountText, setAmountText] = useState(() => String(toAmount(pending)));
  const [comment, setComment] = useState('');
  /** Waits for its confirmation, which is about this very refund whatever else changes. */
  const [order, setOrder] = useState<RefundOrder>();
  const [lowBalance, setLowBalance] = useState<Money>();
  const amount = readTypedAmount(amountText);

  const instantRefund = useInstantRefund({
    paymentId,
    currencyCode: currency.code,
    amount,
    pending,
  });
  const { balance, isAsking, askForBalance } = useAccountBalance();
  const { updatedApiKey } = useApiKeyDetails();
  const mayAddFunds = useFeatureGate('addFunds');
  const refundRequest = useRefundRequest((status) => {
    if (status === 'SUCCESS') addSuccessPoints(SuccessPoints.REFUND_SUCCESS);
    onChange();
  });

  const isConfirming = order !== undefined;
  useEffect(() => {
    if (!isConfirming) track('Bottom Sheet', 'Viewed', { title: t('issueRefund.heading') });
  }, [isConfirming, t]);

  /** Closing the sheet takes back a press that still waits for the balance. */
  const isIssuing = useRef(false);

  const closeSheet = () => {
    isIssuing.current = false;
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
    isIssuing.current = true;
    const knownBalance = balance ?? (await askForBalance());
    if (!isIssuing.current) return;
    if (!knownBalance) {
      show({ variant: 'negative', title: t('account.somethingWentWrong') });
      return;
    }
    closeSheet();
    if (!isCovered({ value: amount, currency }, knownBalance)) {
      setLowBalance(knownBalance);
      return;
    }
    trackIssue(ctaLabel);
    refundRequest.forgetStatus();
    setOrder({
      id: paymentId,
      amount: { value: amount, currency: { code: currency.code } },
      comment: comment || undefined,
      speed: instantRefund.isInstant ? 'OPTIMUM' : 'NORMAL',
    });
  };

  const handleCancelButton = () => {
    track('Cancel Refund', 'Clicked', { paymentId });
    closeSheet();
  };

  const handleFundsAdded = () => {
    instantRefund.checkAgain();
    handleIssueRefundVisibility('show');
  };

  return (
    <>
      {isRefundPaymentBottomsheetVisible && (
        <IssueRefundSheet
          amountText={amountText}
          onAmountChange={(typed) => setAmountText(typePlainAmount(amountText, typed))}
          amount={amount}
          pending={pending}
          currencyCode={currency.code}
          instantRefund={instantRefund}
          comment={comment}
          onCommentChange={setComment}
          isBusy={refundRequest.isSending || isAsking}
          onIssue={handleIssueRefundButton}
          onCancel={handleCancelButton}
          onClose={closeSheet}
        />
      )}
      {order && (
        <IssueRefundInitiation
          order={order}
          refundStatus={refundRequest.status}
          isRefunding={refundRequest.isSending}
          onConfirm={() => refundRequest.send(order)}
          onClose={() => setOrder(undefined)}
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
