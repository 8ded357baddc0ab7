import { NotBuiltYet } from '#/app/navigation/notBuilt/NotBuiltYet';
import type { ScreensOf } from './ScreensOf';

export const screens: ScreensOf<'products'> = {
  ApiKeyGeneratedDetails: NotBuiltYet,
  CreateQRCode: NotBuiltYet,
  KestraneAssist: NotBuiltYet,
  PaymentHandle: NotBuiltYet,
  PaymentHandleEdit: NotBuiltYet,
  PaymentHandlePreview: NotBuiltYet,
  PaymentHandleShareSuccess: NotBuiltYet,
  QRCodes: NotBuiltYet,
  TapOnGlassPayment: NotBuiltYet,
  TapOnGlassPaymentCreate: NotBuiltYet,
  TapOnGlassSetup: NotBuiltYet,
  WebsiteAndAppVerification: NotBuiltYet,
};
