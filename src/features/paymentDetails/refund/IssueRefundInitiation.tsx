/*
 * Configures the shared confirmation modal for refunds: it supplies wording and event names for
 * the request, failure and success stages, and shows the amount. It holds no state; the parent
 * passes the order and its progress, and confirming, cancelling and finishing go back to it.
 */
import { AppScreenNames } from '#/core/analytics/screenNames';
import { toAmount } from '#/core/formats/money';
import {
  ConfirmationModal,
  type ConfirmationStages,
} from '#/features/paymentDetails/ConfirmationModal';
import type { OrderState, RefundOrder } from '#/features/paymentDetails/orders/useMoneyOrder';
import { triggerRatingSheet } from '#/features/rating/triggerRatingSheet';
import { Amount } from '#/quarl/old/Amount';
import { testId } from '#/shared/theme/testIds';

/**
 * Shared by the request and failure stages, so cancelling before sending and cancelling after a
 * failure count as the same event.
 */
const CANCEL_EVENT = ' Refund Confirmation Modal Cancel';

const STAGES: ConfirmationStages = {
  REQUEST: {
    heading: 'issueRefund.headingRequest',
    confirm: {
      label: 'issueRefund.initiateButtonText',
      event: 'Refund Confirmation Modal Issue',
    },
    cancel: { label: 'issueRefund.dialogCancelButtonText', event: CANCEL_EVENT },
  },
  NOT_DONE: {
    heading: 'issueRefund.headingFailure',
    confirm: { label: 'issueRefund.retryButtonText', event: 'Refund Confirmation Modal Retry' },
    cancel: { label: 'issueRefund.dialogFailedCancelButtonText', event: CANCEL_EVENT },
  },
  DONE: {
    heading: 'issueRefund.headingSuccess',
    confirm: { label: 'issueRefund.doneButtonText', event: 'Refund Confirmation Modal Done' },
  },
};

interface IssueRefundInitiationProps {
  order: RefundOrder;
  /**
   * Left out by the parent until this very order has been placed; until then there is no progress
   * to show.
   */
  state?: OrderState;
  onConfirm: () => void;
  onClose: () => void;
}

/** Asks whether to give the money back, then tells whether that is under way. */
export function IssueRefundInitiation({
  order,
  state,
  onConfirm,
  onClose,
}: IssueRefundInitiationProps) {
  // Read from the order, not the payment, so the amount shown is the one that will be sent.
  const { id, amount } = order.variables;

  const handleDone = () => {
    onClose();
    triggerRatingSheet('paymentRefundSuccess', AppScreenNames.PAYMENT_DETAILS);
  };

  return (
    <ConfirmationModal
      stages={STAGES}
      paymentId={id}
      state={state}
      onSend={onConfirm}
      onDone={handleDone}
      onCancel={onClose}
      endProperty="refundStatus"
      testIDs={{
        header: testId('issue-refund-initiation'),
        confirm: testId('initiate-positive-button'),
      }}
    >
      <Amount amount={toAmount(amount.value)} currency={amount.currency.code} size="xlarge" />
    </ConfirmationModal>
  );
}
