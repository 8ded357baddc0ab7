/*
 * Confirms the capture of an authorised payment in a modal whose three stages, asking, failed and
 * done, take their texts and event names from one table. The amount is worked out once and serves
 * both the display and the order, so the merchant approves the very sum that is ordered. Nothing
 * is sent here: onCapture hands the order to the parent, and the state that the parent gives back
 * is passed on to the modal.
 */
import { toAmount } from '#/core/formats/money';
import {
  ConfirmationModal,
  type ConfirmationStages,
} from '#/features/paymentDetails/ConfirmationModal';
import type { CaptureOrder, OrderState } from '#/features/paymentDetails/orders/useMoneyOrder';
import type { Payment } from '#/graphql/Payment';
import { useTranslation } from '#/i18n/i18n';
import { Amount } from '#/quarl/old/Amount';
import { Text } from '#/quarl/old/Text';
import { testId } from '#/shared/theme/testIds';
import { getCaptureAmount } from './getCaptureAmount';

/**
 * DONE has no cancel entry, as there is nothing left to call off.
 */
const STAGES: ConfirmationStages = {
  REQUEST: {
    heading: 'capturePayment.headingRequest',
    confirm: {
      label: 'capturePayment.captureButtonText',
      event: 'Capture Confirmation Button Capture',
    },
    cancel: {
      label: 'capturePayment.cancelButtonText',
      event: 'Capture Confirmation Button Cancel',
    },
  },
  NOT_DONE: {
    heading: 'capturePayment.headingFailure',
    confirm: {
      label: 'capturePayment.retryButtonText',
      event: 'Capture Confirmation Button Retry',
    },
    cancel: {
      label: 'capturePayment.failedCancelButtonText',
      event: ' Capture Confirmation Button Cancel',
    },
  },
  DONE: {
    heading: 'capturePayment.headingSuccess',
    confirm: {
      label: 'capturePayment.doneButtonText',
      event: 'Capture Confirmation Button Done',
    },
  },
};

interface CapturePaymentProps {
  payment: Payment;
  state?: OrderState;
  onCapture: (order: CaptureOrder) => void;
  onClose: () => void;
}

/** Asks whether to take the money of an authorised payment, then tells whether that worked. */
export function CapturePayment({ payment, state, onCapture, onClose }: CapturePaymentProps) {
  const { t } = useTranslation();
  // In the lowest unit: a charge of 10000 with a fee of 500 borne by the customer gives 9500,
  // shown as 95.
  const value = getCaptureAmount(payment);
  const { code } = payment.amount.charged.currency;
  const variables = { id: payment.id, amount: { value, currency: { code } } };

  // Finishing and cancelling both end in onClose. After a failure an explanation takes the place
  // of the amount; in each other state, and before there is one, the amount is shown.
  return (
    <ConfirmationModal
      stages={STAGES}
      paymentId={payment.id}
      state={state}
      onSend={() => onCapture({ kind: 'capture', variables })}
      onDone={onClose}
      onCancel={onClose}
      endProperty="captureStatus"
      testIDs={{
        confirm: testId('capture-positive-button'),
        cancel: testId('capture-negative-button'),
      }}
    >
      {state?.end === 'NOT_DONE' ? (
        <Text align="center">{t('capturePayment.subHeadingFailure')}</Text>
      ) : (
        <Amount amount={toAmount(value)} currency={code} size="xlarge" />
      )}
    </ConfirmationModal>
  );
}
