/*
 * Leads through the confirmation of a refund in the shared ConfirmationModal: request, then
 * failure or success, chosen by `refundStatus`. The status and the sending belong to the parent;
 * presses are tracked here and passed on through `onConfirm` and `onClose`. The amount stays on
 * view in all three stages, and leaving the success stage also asks for the rating sheet.
 */
import { useTranslation } from 'react-i18next';
import { toAmount } from '#/core/formats/money';
import { AppScreenNames } from '#/navigation/names/screenNames';
import { ConfirmationModal } from '#/paymentDetails/ConfirmationModal';
import { trackClick } from '#/paymentDetails/trackClick';
import { Amount } from '#/quarl/old/Amount';
import { triggerRatingSheet } from '#/rating/triggerRatingSheet';
import { testId } from '#/shared/theme/testIds';
import type { RefundStatus } from './useRefundRequest';

const REQUEST = {
  outcome: 'request',
  heading: 'issueRefund.headingRequest',
  confirm: { label: 'issueRefund.initiateButtonText', event: 'Issue' },
  cancelLabel: 'issueRefund.dialogCancelButtonText',
} as const;

const FAILURE = {
  outcome: 'failure',
  heading: 'issueRefund.headingFailure',
  confirm: { label: 'issueRefund.retryButtonText', event: 'Retry' },
  cancelLabel: 'issueRefund.dialogFailedCancelButtonText',
} as const;

/**
 * With no cancel label the modal draws a single button.
 */
const SUCCESS = {
  outcome: 'success',
  heading: 'issueRefund.headingSuccess',
  confirm: { label: 'issueRefund.doneButtonText', event: 'Done' },
  cancelLabel: undefined,
} as const;

interface IssueRefundInitiationProps {
  paymentId: string;
  /** In the currency's lowest unit. */
  refundAmount: number;
  currencyCode: string;
  /** Missing until a request has ended. */
  refundStatus?: RefundStatus;
  isRefunding: boolean;
  onConfirm: () => void;
  onClose: () => void;
}

/** Asks whether to give the money back, then tells whether that is under way. */
export function IssueRefundInitiation({
  paymentId,
  refundAmount,
  currencyCode,
  refundStatus,
  isRefunding,
  onConfirm,
  onClose,
}: IssueRefundInitiationProps) {
  const { t } = useTranslation();
  // The status outlasts a retry: 'FAILURE' keeps the failure texts up, with the confirm button
  // loading, until the next answer replaces it.
  const stage = refundStatus ? { SUCCESS, FAILURE }[refundStatus] : REQUEST;
  const eventProperties = { paymentId, refundStatus: refundStatus?.toLowerCase() };

  const handleConfirm = () => {
    trackClick(`Refund Confirmation Modal ${stage.confirm.event}`, eventProperties);
    // REQUEST and FAILURE both send the order; only after a success does this button close the
    // dialog.
    if (stage !== SUCCESS) return onConfirm();
    // Closes first, so that the rating sheet is asked for after the dialog was told to go.
    onClose();
    triggerRatingSheet('paymentRefundSuccess', AppScreenNames.PAYMENT_DETAILS);
  };

  const handleCancel = () => {
    trackClick(' Refund Confirmation Modal Cancel', eventProperties);
    onClose();
  };

  return (
    <ConfirmationModal
      outcome={stage.outcome}
      heading={t(stage.heading)}
      confirm={{
        label: t(stage.confirm.label),
        onClick: handleConfirm,
        testID: testId('initiate-positive-button'),
      }}
      cancel={stage.cancelLabel && { label: t(stage.cancelLabel), onClick: handleCancel }}
      isBusy={isRefunding}
      testID={testId('issue-refund-initiation')}
    >
      <Amount amount={toAmount(refundAmount)} currency={currencyCode} size="xlarge" />
    </ConfirmationModal>
  );
}
