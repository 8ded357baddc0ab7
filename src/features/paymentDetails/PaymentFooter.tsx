/*
 * Offers the one action that a payment's status allows: capture when authorised, refund when
 * captured, otherwise nothing. A merchant whose activation status doesn't let them take payments
 * gets no footer at all. Presses go to the parent through onCapture and onRefund, so nothing is
 * sent from here.
 */
import { FeatureGate, useFeatureGate } from '#/core/gates/FeatureGate';
import { takesPayments } from '#/features/activation/record/takesPayments';
import { useActivationProgress } from '#/features/activation/record/useActivationProgress';
import type { Payment } from '#/graphql/Payment';
import { useTranslation } from '#/i18n/i18n';
import { Button } from '#/quarl/old/Button';
import { Text } from '#/quarl/old/Text';
import { View } from '#/quarl/old/View';
import { ScreenFooter } from '#/shared/components/pages/ScreenFooter';
import { getPaymentSections } from './paymentSections';

interface PaymentFooterProps {
  payment: Payment;
  onCapture: () => void;
  onRefund: () => void;
  onHeight: (height: number) => void;
}

/** What can be done with a payment now. */
export function PaymentFooter({ payment, onCapture, onRefund, onHeight }: PaymentFooterProps) {
  const { t } = useTranslation();
  const { merchant } = useActivationProgress();
  const mayRefund = useFeatureGate('payments.issueRefund');
  const { status } = payment;

  // Stands after the hooks, since React needs the same hooks to run on each render. A merchant not
  // yet known is passed on as undefined.
  if (!takesPayments(merchant?.activation?.status)) return null;
  if (status === 'AUTHORIZED') {
    // The gate wraps just the button, so the notice beside it doesn't depend on the right to
    // capture.
    return (
      <ScreenFooter onHeight={onHeight}>
        <View flexDirection="row" alignItems="center" gap={2}>
          <Text size="xsmall" color="shade.960" style={{ flex: 1 }}>
            {t('detailsView.authorizedPaymentFooterInfo')}
          </Text>
          <FeatureGate feature="payments.capturePayment">
            <Button size="large" onClick={onCapture}>
              {t('detailsView.authorizedPaymentFooterButtonText')}
            </Button>
          </FeatureGate>
        </View>
      </ScreenFooter>
    );
  }
  // Here the right to refund decides on the whole footer, which holds nothing but the button.
  if (status === 'CAPTURED' && mayRefund) {
    return (
      <ScreenFooter onHeight={onHeight}>
        <Button variant="secondary" size="large" block onClick={onRefund}>
          {t(
            getPaymentSections(payment).hasPartialRefunds
              ? 'detailsView.partialRefundedPaymentFooterButtonText'
              : 'detailsView.capturedPaymentFooterButtonText',
          )}
        </Button>
      </ScreenFooter>
    );
  }
  return null;
}
