/*
 * Maps the route names of the products group to their components: card taps, the payment gateway,
 * the payment handle and QR codes. The Products tab itself isn't here, as the tab navigator
 * creates it from the 'app' file.
 */
import { TapOnGlassPayment } from '#/features/products/cardTap/TapOnGlassPayment';
import { TapOnGlassPaymentCreate } from '#/features/products/cardTap/TapOnGlassPaymentCreate';
import { TapOnGlassSetup } from '#/features/products/cardTap/TapOnGlassSetup';
import { ApiKeyGeneratedDetails } from '#/features/products/gateway/apiKeys/ApiKeyGeneratedDetails';
import { WebsiteAndAppVerification } from '#/features/products/gateway/apiKeys/WebsiteAndAppVerification';
import { KestraneAssist } from '#/features/products/gateway/assistant/KestraneAssist';
import { PaymentHandleEdit } from '#/features/products/handle/editor/PaymentHandleEdit';
import { PaymentHandleOnBoarding } from '#/features/products/handle/greeting/PaymentHandleOnBoarding';
import { PaymentHandleShareSuccess } from '#/features/products/handle/greeting/PaymentHandleShareSuccess';
import { PaymentHandlePreview } from '#/features/products/handle/preview/PaymentHandlePreview';
import { CreateQRCode } from '#/features/products/qrCodes/CreateQRCode';
import { QRCodes } from '#/features/products/qrCodes/QRCodes';
import type { ScreensOf } from './ScreensOf';

/**
 * The keys are route names, and the shorthand entries take theirs from the imported component, so
 * renaming a component here changes its key too. PaymentHandle is spelled out because its
 * component, PaymentHandleOnBoarding, has another name.
 */
export const screens: ScreensOf<'products'> = {
  ApiKeyGeneratedDetails,
  CreateQRCode,
  KestraneAssist,
  PaymentHandle: PaymentHandleOnBoarding,
  PaymentHandleEdit,
  PaymentHandlePreview,
  PaymentHandleShareSuccess,
  QRCodes,
  TapOnGlassPayment,
  TapOnGlassPaymentCreate,
  TapOnGlassSetup,
  WebsiteAndAppVerification,
};
