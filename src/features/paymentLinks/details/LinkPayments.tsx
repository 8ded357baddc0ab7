/*
 * Lists the payments made through a link, each with its id, charged amount and date. A press on
 * one is tracked and then opens the payment's own screen. Without payments, the whole section is
 * left out, its header included.
 */
import { Pressable } from 'react-native';
import { getFullDisplayDateFormat } from '#/core/formats/dates';
import { toAmount } from '#/core/formats/money';
import { useTranslation } from '#/i18n/i18n';
import { ChevronRight } from '#/quarl/icons/ChevronRight';
import { Amount } from '#/quarl/old/Amount';
import { View } from '#/quarl/old/View';
import { useFocusRing } from '#/quarl/useFocusRing';
import RouteNames from '#/routes/RouteNames';
import { useAppNavigation } from '#/routes/useAppNavigation';
import { Section } from '#/shared/components/detailsView/Section';
import { LinkFact } from './LinkFact';
import type { PaymentLinkRecord } from './PaymentLinkRecord';
import { trackLinkDetails } from './trackLinkDetails';

/**
 * `payments` may be null, which has to be taken off before the type of one entry can be read.
 */
type LinkPayment = NonNullable<PaymentLinkRecord['payments']>[number];

/** The payments that came in through the link; a press opens one. */
export function LinkPayments({ link }: { link: PaymentLinkRecord }) {
  const { t } = useTranslation();
  const { navigate } = useAppNavigation();
  // One ring style serves all rows, since a hook can't be called inside the `map` below.
  const ring = useFocusRing();

  // `id` is renamed because the event carries two ids, the link's and the payment's, and the route
  // expects `paymentId`.
  const openPayment = ({ id: paymentId, amount }: LinkPayment) => {
    // The event gets the charged value as the server gave it, while the row shows it after
    // `toAmount`.
    trackLinkDetails('Payment Details', 'Clicked', {
      paymentLinkId: link.id,
      paymentId,
      paymentAmount: amount.charged.value,
    });
    navigate(RouteNames.PAYMENT_DETAILS, { paymentId });
  };

  // Covers null, undefined and an empty list in one. It has to stay below the hooks, or their
  // number would change once the first payment comes in.
  if (!link.payments?.length) return null;

  return (
    <>
      <Section.Header>{t('paymentLinkDetailsView.paymentDetails')}</Section.Header>
      {link.payments.map((payment) => (
        <Section.List key={payment.id}>
          <Section.ListItem>
            <Pressable accessibilityRole="button" onPress={() => openPayment(payment)} style={ring}>
              <View flexDirection="row" alignItems="center" gap={1}>
                <View flex={1}>
                  <Section.ListItem.SubTitle>{payment.id}</Section.ListItem.SubTitle>
                  <Amount
                    amount={toAmount(payment.amount.charged.value)}
                    currency={payment.amount.charged.currency.code}
                  />
                </View>
                <ChevronRight size="small" fill="shade.960" />
              </View>
            </Pressable>
          </Section.ListItem>
          <LinkFact title={t('paymentLinkDetailsView.paidOn')}>
            {getFullDisplayDateFormat(payment.createdAt ?? '')}
          </LinkFact>
        </Section.List>
      ))}
    </>
  );
}
