/*
 * Maps the route names of payment links to their components. SellerHome is among them because the
 * tabs create that screen from the 'paymentLinks' file; the route PaymentLinkList draws the
 * component PaymentLinks.
 */
import { SellerHome } from '#/features/home/SellerHome';
import { PaymentLinkCreate } from '#/features/paymentLinks/create/PaymentLinkCreate';
import { PaymentLinkCreateSuccess } from '#/features/paymentLinks/create/PaymentLinkCreateSuccess';
import { PaymentLinkDetails } from '#/features/paymentLinks/details/PaymentLinkDetails';
import { PaymentLinks } from '#/features/paymentLinks/list/PaymentLinks';
import type { ScreensOf } from './ScreensOf';

export const screens: ScreensOf<'paymentLinks'> = {
  PaymentLinkCreate,
  PaymentLinkCreateSuccess,
  PaymentLinkDetails,
  PaymentLinkList: PaymentLinks,
  SellerHome,
};
