import { AccountStandIn, PaymentsAndRefundsStandIn } from '#/app/navigation/notBuilt/FundsStandIns';
import { SettingsStandIn } from '#/app/navigation/notBuilt/SettingsStandIn';
import { BottomTabsNavigation } from '#/app/navigation/tabs/BottomTabsNavigation';
import { PaymentPagesWebView } from '#/app/navigation/webView/PaymentPagesWebView';
import { WebView } from '#/app/navigation/webView/WebView';
import { TwoFactorAuthOtp } from '#/features/auth/stepUp/TwoFactorAuthOtp';
import { TwoFactorAuthPassword } from '#/features/auth/stepUp/TwoFactorAuthPassword';
import { TwoFactorSetupEmailOtp } from '#/features/auth/twoFactorSetup/TwoFactorSetupEmailOtp';
import { TwoFactorSetupMobile } from '#/features/auth/twoFactorSetup/TwoFactorSetupMobile';
import { TwoFactorSetupOtp } from '#/features/auth/twoFactorSetup/TwoFactorSetupOtp';
import { TwoFactorSetupPassword } from '#/features/auth/twoFactorSetup/TwoFactorSetupPassword';
import { TwoFactorSetupSuccess } from '#/features/auth/twoFactorSetup/TwoFactorSetupSuccess';
import { Analytics } from '#/features/insights/Analytics';
import { PaymentDetails } from '#/features/paymentDetails/PaymentDetails';
import { PaymentRefundDetails } from '#/features/paymentDetails/PaymentRefundDetails';
import { FailedPayments } from '#/features/payments/failedPayments/FailedPayments';
import { LogsView } from '#/features/payments/LogsView';
import { PaymentsByDate } from '#/features/payments/payments/PaymentsByDate';
import { Refunds } from '#/features/payments/refunds/Refunds';
import type { ScreenGroup } from './ScreenGroup';

// They travel with the screens that show the answers, which keeps their documents out of the start.
export { queryHome, queryRecentPayments } from '#/app/start/homeQueries';

export const screens: ScreenGroup = {
  Account: AccountStandIn,
  Analytics,
  AnalyticsPaymentList: PaymentsByDate,
  FailedPayments,
  Home: BottomTabsNavigation,
  LogsView,
  PaymentDetails,
  PaymentPagesWebView,
  PaymentRefundDetails,
  PaymentsAndRefunds: PaymentsAndRefundsStandIn,
  Refunds,
  Settings: SettingsStandIn,
  TwoFactorAuthOtp,
  TwoFactorAuthPassword,
  TwoFactorSetupEmailOtp,
  TwoFactorSetupMobile,
  TwoFactorSetupOtp,
  TwoFactorSetupPassword,
  TwoFactorSetupSuccess,
  WebView,
  WebViewLock: WebView,
  WebViewLogin: WebView,
  WebViewSignup: WebView,
};
