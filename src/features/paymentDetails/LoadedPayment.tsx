/*
 * Puts together the page of a payment that has been fetched: its details, the help button, the
 * footer with its actions, and the dialogs for capture and refund. The footer's buttons open a
 * dialog, the dialog places an order through the shared `orders`, and the order's state comes back
 * to tell how it went. One order hook serves both dialogs, so the page can close them when the
 * order is gone. What the details show depends on sections worked out from the payment.
 */
import { useEffect, useState } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { AppScreenNames } from '#/core/analytics/screenNames';
import type { Payment } from '#/graphql/Payment';
import { useTranslation } from '#/i18n/i18n';
import { Info } from '#/quarl/icons/Info';
import { Text } from '#/quarl/old/Text';
import { View } from '#/quarl/old/View';
import { HelpWidget } from '#/shared/components/buttons/HelpWidget';
import { useHelpScroll } from '#/shared/components/buttons/useHelpScroll';
import { DetailsViewContainer } from '#/shared/components/detailsView/DetailsViewContainer';
import { Section } from '#/shared/components/detailsView/Section';
import { CustomerDetails } from './CustomerDetails';
import { CapturePayment } from './capture/CapturePayment';
import { useMoneyOrder } from './orders/useMoneyOrder';
import { PaymentFooter } from './PaymentFooter';
import { PartialRefunds, WholeRefund } from './PaymentRefunds';
import { PaymentSummary } from './PaymentSummary';
import { getPaymentSections } from './paymentSections';
import { IssueRefund } from './refund/IssueRefund';
import { trackClick } from './trackClick';

/**
 * The help button gets this room plus the bottom inset, of which at least 20 is counted: an inset
 * of 0 gives 92, one of 34 gives 106.
 */
const ROOM_BELOW_HELP = 72;
const LEAST_BOTTOM_INSET = 20;

interface LoadedPaymentProps {
  payment: Payment;
  onBackClick: () => void;
  /** Has the list that it came from ask anew, when there is one. */
  reloadList?: () => void;
}

export function LoadedPayment({ payment, onBackClick, reloadList }: LoadedPaymentProps) {
  const { t } = useTranslation();
  const { bottom } = useSafeAreaInsets();
  const [isCaptureVisible, setIsCaptureVisible] = useState(false);
  const [isRefundVisible, setIsRefundVisible] = useState(false);
  // Stays 0 until the footer reports its height, which the help button then takes into account.
  const [footerHeight, setFooterHeight] = useState(0);
  const { buttonExpanded } = useHelpScroll();
  // Handing over `reloadList` lets an order have the list asked anew as well, so that the list
  // doesn't go on showing the old status.
  const orders = useMoneyOrder(payment.id, reloadList);
  const { hasPartialRefunds, hasError, hasWholeRefund, hasCustomer } = getPaymentSections(payment);

  // A dialog about an order goes with it: it would ask for the same once more.
  const hasOrder = Boolean(orders.current);
  // The effect depends on whether there is an order, not on the order itself. Opening a dialog
  // therefore doesn't close it again while nothing has been placed, and a change within a running
  // order leaves it open. Only the step from an order to none hides the dialogs; the run on mount
  // finds both hidden already.
  useEffect(() => {
    if (hasOrder) return;
    setIsCaptureVisible(false);
    setIsRefundVisible(false);
  }, [hasOrder]);

  const handleCaptureButton = () => {
    trackClick('Capture Now');
    setIsCaptureVisible(true);
  };

  // Hiding the dialog isn't enough: the order lives in this component and would still be there
  // when the dialog opens again, so it is left first.
  const closeCapture = () => {
    orders.leave();
    setIsCaptureVisible(false);
  };

  const handleRefundButton = () => {
    // The event follows the payment's sections: one that already has partial refunds is tracked
    // under another name than a first refund.
    trackClick(hasPartialRefunds ? 'Issue Partial Refund ' : 'Issue Refund', {
      paymentId: payment.id,
    });
    setIsRefundVisible(true);
  };

  // The capture dialog is mounted only while visible and so starts afresh each time, whereas
  // `IssueRefund` stays mounted and is told by a flag whether to show. It also gets the whole of
  // `orders`, where capture gets just the current state and the way to place one.
  return (
    <>
      <DetailsViewContainer
        title={t('detailsView.paymentAmount')}
        amount={payment.amount.charged}
        status={payment.status}
        onBackClick={onBackClick}
      >
        <Section>
          {hasPartialRefunds && (
            <Section.List>
              <View flexDirection="row" alignItems="center" gap={1}>
                <Info size="small" fill="shade.960" />
                <Text size="xsmall" color="shade.960">
                  {t('detailsView.partialRefundsCreated')}
                </Text>
              </View>
            </Section.List>
          )}
          <PaymentSummary payment={payment} />
          {hasError && (
            <>
              <Section.Header>{t('detailsView.errorDetails')}</Section.Header>
              <Section.List>
                <Section.ListItem>
                  <Section.ListItem.Title>{payment.error?.code}</Section.ListItem.Title>
                  <Section.ListItem.SubTitle>
                    {payment.error?.description ?? ''}
                  </Section.ListItem.SubTitle>
                </Section.ListItem>
              </Section.List>
            </>
          )}
          {hasWholeRefund && <WholeRefund payment={payment} />}
          {hasPartialRefunds && <PartialRefunds payment={payment} />}
          {hasCustomer && <CustomerDetails customer={payment.customer} />}
        </Section>
      </DetailsViewContainer>
      <HelpWidget
        screen={AppScreenNames.PAYMENT_DETAILS}
        expand={buttonExpanded}
        additionalBottomMargin={ROOM_BELOW_HELP + Math.max(bottom, LEAST_BOTTOM_INSET)}
        footerHeight={footerHeight}
      />
      <PaymentFooter
        payment={payment}
        onCapture={handleCaptureButton}
        onRefund={handleRefundButton}
        onHeight={setFooterHeight}
      />
      {isCaptureVisible && (
        <CapturePayment
          payment={payment}
          state={orders.current}
          onCapture={orders.place}
          onClose={closeCapture}
        />
      )}
      <IssueRefund
        payment={payment}
        isRefundPaymentBottomsheetVisible={isRefundVisible}
        handleIssueRefundVisibility={(action) => setIsRefundVisible(action === 'show')}
        orders={orders}
      />
    </>
  );
}
