/*
 * Shows the capture dialog in one of three stages, request, failure or success, and turns its
 * presses into tracking and a capture call. The stage is looked up from `paymentCaptureStatus` at
 * each render, so the component keeps no state of its own: the props from useCaptureRequest move
 * it along. Confirming sends the payment's capture amount in the first two stages and closes the
 * dialog in the last; cancelling closes it in either of the first two.
 */
import { useTranslation } from 'react-i18next';
import { toAmount } from '#/core/formats/money';
import { ConfirmationModal } from '#/paymentDetails/ConfirmationModal';
import type { Payment } from '#/paymentDetails/Payment';
import { trackClick } from '#/paymentDetails/trackClick';
import { Amount } from '#/quarl/old/Amount';
import { Text } from '#/quarl/old/Text';
import { testId } from '#/shared/theme/testIds';
import { getCaptureAmount } from './getCaptureAmount';
import type { useCaptureRequest } from './useCaptureRequest';

const REQUEST = {
  outcome: 'request',
  heading: 'capturePayment.headingRequest',
  confirm: { label: 'capturePayment.captureButtonText', event: 'Capture' },
  cancel: {
    label: 'capturePayment.cancelButtonText',
    event: 'Capture Confirmation Button Cancel',
  },
} as const;

const FAILURE = {
  outcome: 'failure',
  heading: 'capturePayment.headingFailure',
  confirm: { label: 'capturePayment.retryButtonText', event: 'Retry' },
  cancel: {
    label: 'capturePayment.failedCancelButtonText',
    event: ' Capture Confirmation Button Cancel',
  },
} as const;

const SUCCESS = {
  outcome: 'success',
  heading: 'capturePayment.headingSuccess',
  confirm: { label: 'capturePayment.doneButtonText', event: 'Done' },
  cancel: undefined,
} as const;

type CapturePaymentProps = ReturnType<typeof useCaptureRequest> & {
  payment: Payment;
  onClose: () => void;
};

/** Asks whether to take the money of an authorised payment, then tells whether that worked. */
export function CapturePayment({
  payment,
  paymentCaptureStatus,
  isPaymentCapturing,
  handleCapturePayment,
  onClose,
}: CapturePaymentProps) {
  const { t } = useTranslation();
  // No status yet means REQUEST; 'FAILURE' picks the FAILURE object, with retry as its confirm
  // button.
  const stage = paymentCaptureStatus ? { SUCCESS, FAILURE }[paymentCaptureStatus] : REQUEST;
  const { confirm, cancel } = stage;
  // Sent as it is; only the drawn amount goes through toAmount.
  const value = getCaptureAmount(payment);
  const { code } = payment.amount.charged.currency;
  // After a failure `captureStatus` is 'failure'; before the first answer it is undefined.
  const eventProperties = {
    paymentId: payment.id,
    captureStatus: paymentCaptureStatus?.toLowerCase(),
  };

  const handleConfirm = () => {
    trackClick(`Capture Confirmation Button ${confirm.event}`, eventProperties);
    // Compares by identity, which holds because `stage` is one of the module's constants and not a
    // copy.
    if (stage === SUCCESS) onClose();
    else handleCapturePayment({ id: payment.id, amount: { value, currency: { code } } });
  };

  const handleCancel = (event: string) => {
    trackClick(event, eventProperties);
    onClose();
  };

  return (
    <ConfirmationModal
      outcome={stage.outcome}
      heading={t(stage.heading)}
      confirm={{
        label: t(confirm.label),
        onClick: handleConfirm,
        testID: testId('capture-positive-button'),
      }}
      cancel={
        cancel && {
          label: t(cancel.label),
          // The event is passed in because `cancel` may be undefined inside handleCancel, but not
          // here.
          onClick: () => handleCancel(cancel.event),
          testID: testId('capture-negative-button'),
        }
      }
      isBusy={isPaymentCapturing}
    >
      {stage === FAILURE ? (
        <Text align="center">{t('capturePayment.subHeadingFailure')}</Text>
      ) : (
        <Amount amount={toAmount(value)} currency={code} size="xlarge" />
      )}
    </ConfirmationModal>
  );
}
