import { NotBuiltYet } from '#/app/navigation/notBuilt/NotBuiltYet';
import type { ScreensOf } from './ScreensOf';

export const screens: ScreensOf<'paymentLinks'> = {
  PaymentLinkCreate: NotBuiltYet,
  PaymentLinkCreateSuccess: NotBuiltYet,
  PaymentLinkDetails: NotBuiltYet,
  PaymentLinkList: NotBuiltYet,
};
