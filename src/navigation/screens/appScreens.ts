/*
 * Gathers the screens for use after signing in, from the tabs and payments to the settings and the
 * two-factor steps, and passes on the home queries beside them. The module is loaded by a dynamic
 * import, so what it imports stays out of the start unless something loaded there imports it too.
 */
import { TwoFactorAuthOtp } from '#/auth/stepUp/TwoFactorAuthOtp';
import { TwoFactorAuthPassword } from '#/auth/stepUp/TwoFactorAuthPassword';
import { TwoFactorSetupEmailOtp } from '#/auth/twoFactorSetup/TwoFactorSetupEmailOtp';
import { TwoFactorSetupMobile } from '#/auth/twoFactorSetup/TwoFactorSetupMobile';
import { TwoFactorSetupOtp } from '#/auth/twoFactorSetup/TwoFactorSetupOtp';
import { TwoFactorSetupPassword } from '#/auth/twoFactorSetup/TwoFactorSetupPassword';
import { TwoFactorSetupSuccess } from '#/auth/twoFactorSetup/TwoFactorSetupSuccess';
import { Analytics } from '#/insights/Analytics';
import { AccountStandIn, PaymentsAndRefundsStandIn } from '#/navigation/notBuilt/FundsStandIns';
import { SettingsStandIn } from '#/navigation/notBuilt/SettingsStandIn';
import { BottomTabsNavigation } from '#/navigation/tabs/BottomTabsNavigation';
import { PaymentPagesWebView } from '#/navigation/webView/PaymentPagesWebView';
import { WebView } from '#/navigation/webView/WebView';
import { PaymentDetails } from '#/paymentDetails/PaymentDetails';
import { PaymentRefundDetails } from '#/paymentDetails/PaymentRefundDetails';
import { FailedPayments } from '#/transactions/failedPayments/FailedPayments';
import { LogsView } from '#/transactions/LogsView';
import { PaymentsByDate } from '#/transactions/payments/PaymentsByDate';
import { Refunds } from '#/transactions/refunds/Refunds';
import type { ScreenGroup } from './ScreenGroup';

// They travel with the screens that show the answers, which keeps their documents out of the start.
export { queryHome, queryRecentPayments } from '#/bootstrap/homeQueries';

/**
 * Most keys are the component's own name; where the two differ, the key is the screen's name and
 * the value is what fills it. `Home` holds the whole tab navigation, `AnalyticsPaymentList` reuses
 * the list of payments by date, and one `WebView` component serves four names, which stay separate
 * screens.
 */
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
