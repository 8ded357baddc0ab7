import { AppScreenNames } from '#/core/analytics/screenNames';
import { toAmount } from '#/core/formats/money';
import {
  ConfirmationModal,
  type ConfirmationStages,
} from '#/features/paymentDetails/ConfirmationModal';
import type { MoneyRequestStatus } from '#/features/paymentDetails/useMoneyRequest';
import { triggerRatingSheet } from '#/features/rating/triggerRatingSheet';
import { Amount } from '#/quarl/old/Amount';
import { testId } from '#/shared/theme/testIds';
import type { RefundOrder } from './useRefundRequest';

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
  FAILURE: {
    heading: 'issueRefund.headingFailure',
    confirm: { label: 'issueRefund.retryButtonText', event: 'Refund Confirmation Modal Retry' },
    cancel: { label: 'issueRefund.dialogFailedCancelButtonText', event: CANCEL_EVENT },
  },
  SUCCESS: {
    heading: 'issueRefund.headingSuccess',
    confirm: { label: 'issueRefund.doneButtonText', event: 'Refund Confirmation Modal Done' },
  },
};

interface IssueRefundInitiationProps {
  order: RefundOrder;
  refundStatus?: MoneyRequestStatus;
  isRefunding: boolean;
  onConfirm: () => void;
  onClose: () => void;
}

/** Asks whether to give the money back, then tells whether that is under way. */
export function IssueRefundInitiation({
  order,
  refundStatus,
  isRefunding,
  onConfirm,
  onClose,
}: IssueRefundInitiationProps) {
  const { value, currency } = order.amount;

  const handleDone = () => {
    onClose();
    triggerRatingSheet('paymentRefundSuccess', AppScreenNames.PAYMENT_DETAILS);
  };

  return (
    <ConfirmationModal
      stages={STAGES}
      status={refundStatus}
      isSending={isRefunding}
      onSend={onConfirm}
      onDone={handleDone}
      onCancel={onClose}
      eventProperties={{ paymentId: order.id, refundStatus: refundStatus?.toLowerCase() }}
      testIDs={{
        header: testId('issue-refund-initiation'),
        confirm: testId('initiate-positive-button'),
      }}
    >
      <Amount amount={toAmount(value)} currency={currency.code} size="xlarge" />
    </ConfirmationModal>
  );
}
