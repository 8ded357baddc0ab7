/*
 * Gathers the screens for payments, refunds, products, analytics and web pages as one area of
 * `laterScreens`.
 */
import { Transactions } from '#/app/navigation/tabs/Transactions';
import { PaymentPagesWebView } from '#/app/navigation/webView/PaymentPagesWebView';
import { WebView } from '#/app/navigation/webView/WebView';
import { Analytics } from '#/features/insights/Analytics';
import { PaymentDetails } from '#/features/paymentDetails/PaymentDetails';
import { PaymentRefundDetails } from '#/features/paymentDetails/PaymentRefundDetails';
import { FailedPayments } from '#/features/payments/failedPayments/FailedPayments';
import { LogsView } from '#/features/payments/LogsView';
import { PaymentsByDate } from '#/features/payments/payments/PaymentsByDate';
import { Refunds } from '#/features/payments/refunds/Refunds';
import { Products } from '#/features/products/catalogue/Products';
import type { ScreensOf } from './ScreensOf';

/**
 * `WebView` serves four routes. `createScreen` passes it no props, so it has to learn from the
 * navigation which one is open. `AnalyticsPaymentList` likewise borrows the list of
 * `PaymentsByDate`.
 */
export const screens: ScreensOf<'app'> = {
  Analytics,
  AnalyticsPaymentList: PaymentsByDate,
  FailedPayments,
  LogsView,
  PaymentDetails,
  PaymentPagesWebView,
  PaymentRefundDetails,
  Products,
  Refunds,
  Transactions,
  WebView,
  WebViewLock: WebView,
  WebViewLogin: WebView,
  WebViewSignup: WebView,
};
