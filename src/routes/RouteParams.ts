import type { AnalyticsEvent } from '#/core/analytics/AnalyticsTracker';
import type { Country } from '#/core/country/countries';
import type { PaymentRefund } from '#/graphql/Payment';

/** What is known of the phone that becomes the second factor. */
export type TwoFactorSetupOtpVerificationType =
  'NEW_MOBILE' | 'VERIFIED_MOBILE' | 'UNVERIFIED_MOBILE';

/** A page in a web view, and how the bar above it looks. */
type WebPage = {
  url: string;
  title?: string;
  /** The analytics name of the screen or sheet that opened the page. */
  from?: AnalyticsEvent['screen'];
  headerConfig?: { isUrlVisible?: boolean; isTitleFixed?: boolean; isVisible?: boolean };
};

/** One of the tabs inside "Home", or a screen that the tabs or the home screen open once they may. */
type HomeTarget = {
  screen?: 'Home' | 'Transactions' | 'Products';
  params?: object;
  deeplinkRouteName?: string;
};

/** What each route is opened with. A route that takes nothing says `undefined`. */
export type RouteParams = {
  Account: undefined;
  AccountNotActivated: undefined;
  ActivationSuccess: undefined;
  ActivationTabs: { tab?: string } | undefined;
  Analytics: undefined;
  /** A day, as "yyyy-MM-dd". */
  AnalyticsPaymentList: { createdAt: string };
  ApiKeyGeneratedDetails: undefined;
  BankAccountAndSettlements: undefined;
  BankAccountDocumentUpload: undefined;
  BankAccountDocumentUploading: undefined;
  BankAccountUpdate: undefined;
  BankAccountUpdateError: undefined;
  BankAccountUpdateNeedsClarification: undefined;
  BankAccountUpdateV2: undefined;
  BankAccountUpdateVerification: undefined;
  BankAccountUpdateVerificationV2: undefined;
  BusinessDetailsAndGstSettings: undefined;
  CheckoutSettings: undefined;
  CreatePassword: undefined;
  CreateQRCode: undefined;
  EmailUpdate: undefined;
  FailedPayments: undefined;
  Feedback: { selectedRating?: number } | undefined;
  ForgotPassword: { email?: string } | undefined;
  GstinUpdate: undefined;
  GstinUpdateNeedsClarification: undefined;
  Home: HomeTarget | undefined;
  KestraneAssist: undefined;
  Loading: undefined;
  Lock: undefined;
  LockEmail: undefined;
  LockPhone: undefined;
  LoginEmail: { email: string; countrySelected?: Country };
  LoginEmailVerify: { email: string; token: string; countrySelected?: Country };
  LoginLanding: undefined;
  LoginPhone: { phone: string; token: string; countrySelected?: Country };
  LoginPhonePassword: { phone: string; countrySelected?: Country };
  LoginPhoneVerify: { phone: string; password: string; token: string; countrySelected?: Country };
  LoginTwoFactorEmail: { phone?: string | null } | undefined;
  LoginTwoFactorPhone: { email?: string | null } | undefined;
  LogsView: { selectedTab?: 'payments' | 'settlements'; searchVisible?: boolean } | undefined;
  NeedsClarification: undefined;
  NotificationSettings: undefined;
  NotificationSettingsV2: undefined;
  Onboarding: undefined;
  OnboardingSuccess: undefined;
  OnboardingWebView: { isUserSigningUp?: boolean } | undefined;
  /** `refetchPaymentsList` reloads the list that opened the payment. */
  PaymentDetails: { paymentId: string; refetchPaymentsList?: () => void };
  PaymentHandle: undefined;
  PaymentHandleEdit: undefined;
  PaymentHandlePreview: undefined;
  PaymentHandleShareSuccess: undefined;
  PaymentLinkCreate: undefined;
  PaymentLinkCreateSuccess: undefined;
  PaymentLinkDetails: undefined;
  PaymentLinkList: undefined;
  PaymentPagesWebView: WebPage;
  PaymentRefundDetails: { refund: PaymentRefund; paymentId: string };
  PaymentsAndRefunds: undefined;
  Products: undefined;
  QRCodes: undefined;
  ReferAndEarn: undefined;
  Refunds: undefined;
  Search: undefined;
  Settings: undefined;
  SettingsV2: undefined;
  SettlementDetails: undefined;
  SettlementsSourceList: undefined;
  Signup: undefined;
  TapOnGlassPayment: undefined;
  TapOnGlassPaymentCreate: undefined;
  TapOnGlassSetup: undefined;
  Transactions: { tab?: 'payments' | 'settlements' } | undefined;
  TwoFactorAuthOtp: undefined;
  TwoFactorAuthPassword: undefined;
  TwoFactorSetupEmailOtp: undefined;
  /** Any `token` here ties a step to the one before; only the server reads it. */
  TwoFactorSetupMobile: { token: string };
  TwoFactorSetupOtp: {
    phone: string;
    token?: string;
    verificationType: TwoFactorSetupOtpVerificationType;
  };
  TwoFactorSetupPassword: undefined;
  TwoFactorSetupSuccess: undefined;
  VerifyEmail: undefined;
  VerifyPhoneNumber: undefined;
  Walkthrough: undefined;
  WebsiteAndAppSettings: undefined;
  WebsiteAndAppVerification: undefined;
  WebView: WebPage;
  WebViewLock: WebPage;
  WebViewLogin: WebPage;
  WebViewSignup: WebPage;
};
