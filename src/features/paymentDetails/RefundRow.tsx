/*
 * Draws one refund as a pressable row with its id and amount. A press reports the click, starts
 * the 'Refund Details Fetched' event and then opens the refund's screen, which reports that event
 * as a success when it mounts. The refund itself travels in the route params, so that screen needs
 * no request of its own.
 */
import { Pressable } from 'react-native';
import { AppScreenNames } from '#/core/analytics/screenNames';
import { useSelfServeEvents } from '#/core/analytics/useSelfServeEvents';
import { toAmount } from '#/core/formats/money';
import type { Payment, PaymentRefund } from '#/graphql/Payment';
import { ChevronRight } from '#/quarl/icons/ChevronRight';
import { Amount } from '#/quarl/old/Amount';
import { View } from '#/quarl/old/View';
import { useFocusRing } from '#/quarl/useFocusRing';
import RouteNames from '#/routes/RouteNames';
import { useAppNavigation } from '#/routes/useAppNavigation';
import { Section } from '#/shared/components/detailsView/Section';
import { trackClick } from './trackClick';

/** One refund of a payment; a press opens it. */
export function RefundRow({ refund, payment }: { refund: PaymentRefund; payment: Payment }) {
  const { navigate } = useAppNavigation();
  const { trackInitiatedEvent } = useSelfServeEvents(AppScreenNames.PAYMENT_DETAILS);
  const ring = useFocusRing();
  // The value may come as text, hence the Number around it before toAmount converts it to the main
  // unit: 2500 shows as 25.
  const { value, currency } = refund.amount;

  const navigateToRefundDetails = () => {
    trackClick('Refund ID', {
      refundId: refund.id,
      paymentId: payment.id,
      numberOfRefunds: payment.refunds.length,
    });
    // Must name the same event as PaymentRefundDetails does, or the start and the success can't be
    // matched.
    trackInitiatedEvent('Refund Details Fetched');
    navigate(RouteNames.PAYMENT_REFUND_DETAILS, { refund, paymentId: payment.id });
  };

  return (
    <Section.ListItem>
      <Pressable accessibilityRole="button" onPress={navigateToRefundDetails} style={ring}>
        <View flexDirection="row" alignItems="center" gap={1}>
          <View flex={1}>
            <Section.ListItem.SubTitle>{refund.id}</Section.ListItem.SubTitle>
            <Amount
              amount={toAmount(Number(value))}
              currency={currency.code}
              size="xsmall"
              color="shade.960"
            />
          </View>
          <ChevronRight size="small" fill="shade.960" />
        </View>
      </Pressable>
    </Section.ListItem>
  );
}
