import { NotBuiltYet } from '#/app/navigation/notBuilt/NotBuiltYet';
import { PaymentLinkCreate } from '#/features/paymentLinks/create/PaymentLinkCreate';
import { PaymentLinkCreateSuccess } from '#/features/paymentLinks/create/PaymentLinkCreateSuccess';
import type { ScreensOf } from './ScreensOf';

export const screens: ScreensOf<'paymentLinks'> = {
  PaymentLinkCreate,
  PaymentLinkCreateSuccess,
  PaymentLinkDetails: NotBuiltYet,
  PaymentLinkList: NotBuiltYet,
};
