/*
 * Takes a refund from the typed amount to the sent request. IssueRefund loads the payment and
 * shows a spinner or an error until it has one; PaymentRefund then holds the typed text, the
 * comment and the open dialog. A press in the sheet checks the amount, waits for a balance if none
 * is known, hides the sheet and opens either the confirmation or, if the balance doesn't cover the
 * amount, the detour for adding funds. The confirmation sends the request, and its end asks for
 * the balance again and tells the parent.
 */
import { useQuery } from '@apollo/client/react';
import { useEffect, useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { useApiKeyDetails } from '#/account/useApiKeyDetails';
import AnalyticsTracker from '#/core/analytics/AnalyticsTracker';
import { toAmount } from '#/core/formats/money';
import { readTypedAmount, typePlainAmount } from '#/core/formats/typedAmount';
import { useFeatureGate } from '#/core/gates/FeatureGate';
import type { ResultOf } from '#/graphql/graphql';
import { PAYMENT_REFUND_QUERY } from '#/graphql/paymentDocuments';
import { AppBottomSheetNames } from '#/navigation/names/screenNames';
import { Error as ErrorView } from '#/shared/components/Error';
import { Modal } from '#/shared/components/Modal';
import { Spinner } from '#/shared/components/Spinner';
import { useSnackbar, useSnackbarPosition } from '#/shared/components/snackbar/useSnackbar';
import { AddFundsDetour } from './AddFundsDetour';
import { IssueRefundInitiation } from './IssueRefundInitiation';
import { IssueRefundSheet } from './IssueRefundSheet';
import { getPendingRefundAmount, isCovered, isPartialRefund, isRefundable } from './refundRules';
import { useAccountBalance } from './useAccountBalance';
import { useInstantRefund } from './useInstantRefund';
import { useRefundRequest } from './useRefundRequest';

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
  const { paymentId, isRefundPaymentBottomsheetVisible, handleIssueRefundVisibility } = props;
  const { t } = useTranslation();
  const { data, previousData, loading, refetch } = useQuery(PAYMENT_REFUND_QUERY, {
    variables: { id: paymentId },
  });
  // A reload must not take away the refund that someone is working on.
  const payment = data?.paymentById ?? previousData?.paymentById;

  // The amount field starts from the payment, so the part with that state mounts only once there
  // is one. A query that ends without a payment, and not only one that fails, leads to the error
  // view with its retry.
  if (payment) return <PaymentRefund {...props} payment={payment} />;
  const close = () => handleIssueRefundVisibility('hide');
  return (
    <Modal
      variant="bottomsheet"
      visible={isRefundPaymentBottomsheetVisible}
      onClose={close}
      onBackdropClick={close}
    >
      <Modal.Content>
        {loading ? (
          <Spinner />
        ) : (
          <ErrorView description={t('detailsView.errorSubHeading')} onRetry={refetch} />
        )}
      </Modal.Content>
    </Modal>
  );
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
  const position = useSnackbarPosition();
  const { currency, value: charged } = payment.amount.charged;
  const pending = getPendingRefundAmount(charged, payment.refunds);

  // Filled in once, on mount, with all that is still to refund; a later change of `pending` leaves
  // the text alone. It is kept here because the sheet unmounts whenever it is hidden, and would
  // lose it.
  const [amountText, setAmountText] = useState(() => String(toAmount(pending)));
  const [comment, setComment] = useState('');
  const [dialog, setDialog] = useState<'confirmation' | 'lowBalance'>();
  // In the same unit as `pending`: both go through toAmount to be shown. It can be missing, hence
  // the `?? 0` further down.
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
  // The request belongs here and not to the dialog, so it outlives a dialog that is closed
  // meanwhile, and `isRefunding` keeps the sheet busy until it ends. An attempt may have changed
  // the balance, so that is asked for anew.
  const { refundStatus, isRefunding, sendRefund, forgetStatus } = useRefundRequest(() => {
    askForBalance();
    onChange();
  });

  const isConfirming = dialog === 'confirmation';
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
    // Nothing happens, not even tracking, for an amount that the refund rules turn down.
    if (!isRefundable(amount, pending)) return;
    isIssuing.current = true;
    const knownBalance = balance ?? (await askForBalance());
    // The sheet may have been closed during the wait. A ref is read because state captured by this
    // call would still be that of the press.
    if (!isIssuing.current) return;
    // Without a balance nobody can tell whether the refund is covered: the sheet stays open with
    // its input, and a new press can try again.
    if (!knownBalance) {
      show({ variant: 'negative', title: t('account.somethingWentWrong'), position });
      return;
    }
    closeSheet();
    // A press that ends in the detour doesn't reach trackIssue.
    if (!isCovered({ value: amount, currency }, knownBalance)) {
      setDialog('lowBalance');
      return;
    }
    trackIssue(ctaLabel);
    // After an earlier refund the status would still be 'SUCCESS', and the dialog would open in
    // its last stage, where confirming closes it and sends nothing.
    forgetStatus();
    setDialog('confirmation');
  };

  const handleCancelButton = () => {
    track('Cancel Refund', 'Clicked', { paymentId });
    closeSheet();
  };

  // Balance and instant refund were looked up before the money came in. The amount and comment are
  // still there when the sheet shows again.
  const handleFundsAdded = () => {
    askForBalance();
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
          isBusy={isRefunding || isAsking}
          onIssue={handleIssueRefundButton}
          onCancel={handleCancelButton}
          onClose={closeSheet}
        />
      )}
      {isConfirming && (
        <IssueRefundInitiation
          paymentId={paymentId}
          refundAmount={amount ?? 0}
          currencyCode={currency.code}
          refundStatus={refundStatus}
          isRefunding={isRefunding}
          onConfirm={() =>
            sendRefund({
              id: paymentId,
              amount: { value: amount ?? 0, currency: { code: currency.code } },
              comment: comment || undefined,
              speed: instantRefund.isInstant ? 'OPTIMUM' : 'NORMAL',
            })
          }
          onClose={() => setDialog(undefined)}
        />
      )}
      {dialog === 'lowBalance' && (
        <AddFundsDetour
          balance={balance?.value ?? 0}
          apiKey={mayAddFunds ? updatedApiKey : ''}
          onLeave={() => setDialog(undefined)}
          onFundsAdded={handleFundsAdded}
        />
      )}
    </>
  );
}
