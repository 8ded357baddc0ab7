/*
 * Gives each product that the app can start an icon and a one-line description, the latter as a
 * translation key. Both tables are keyed by `PaymentsProductType`, so a product added there
 * doesn't compile until it has an entry in each.
 */
import type { TextKey } from '#/i18n/TextKey';
import type { OldIcon } from '#/quarl/icons/drawIcon';
import { PaymentButton } from '#/quarl/icons/PaymentButton';
import { PaymentLink } from '#/quarl/icons/PaymentLink';
import { PaymentPage } from '#/quarl/icons/PaymentPage';
import { QrCode } from '#/quarl/icons/QrCode';
import { Server } from '#/quarl/icons/Server';
import { Subscription } from '#/quarl/icons/Subscription';
import type { PaymentsProductType } from './supportedProducts';

/**
 * `entryLooks` takes its icons from here except for `payment_link`, so a change to that one
 * doesn't reach the catalogue's rows.
 */
export const productIcons: Record<PaymentsProductType, OldIcon> = {
  payment_link: PaymentLink,
  payment_gateway: Server,
  payment_pages: PaymentPage,
  qr_code: QrCode,
  payment_button: PaymentButton,
  subscriptions: Subscription,
};

/** One line each, for Home. */
export const productDescriptions: Record<PaymentsProductType, TextKey> = {
  payment_link: 'acceptPaymentsProducts.paymentLinkDescription',
  payment_gateway: 'acceptPaymentsProducts.paymentGatewayDescription',
  payment_pages: 'acceptPaymentsProducts.paymentPageDescription',
  qr_code: 'acceptPaymentsProducts.qrCodeDescription',
  payment_button: 'acceptPaymentsProducts.paymentButtonDescription',
  subscriptions: 'acceptPaymentsProducts.subscriptionsDescription',
};
