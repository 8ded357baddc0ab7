import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import type { AnalyticsEvent } from '#/core/analytics/AnalyticsTracker';
import type { AppScreenName } from '#/core/analytics/screenNames';
import type { Country } from '#/core/country/countries';
import type { UploadFile } from '#/graphql/graphql';
import type { PaymentRefund } from '#/graphql/Payment';
import type { PaymentLinkForm } from '#/graphql/PaymentLinkForm';
import type { RootStack } from './NavigationContext';

/** The files that list the screens. Each runs when one of its screens is first shown. */
export type ScreenFileName =
  /** What a signed-out user sees first. */
  | 'first'
  /** Signing up and in, coming back from the lock, and the second factor. */
  | 'access'
  /** The tabs' bar with Home, which a signed-in user sees first. */
  | 'home'
  /** The other tabs, and what is opened from them every day. */
  | 'app'
  | 'search'
  | 'settlements'
  | 'paymentLinks'
  | 'products'
  | 'activation'
  | 'accountUpdates'
  | 'settings';

/** How a stack opens a screen. */
type Opening = NativeStackNavigationOptions & { initialParams?: object };

const USUAL: Opening = {};
const MODAL: Opening = { presentation: 'modal', gestureEnabled: false };
const NO_BACK_GESTURE: Opening = { gestureEnabled: false };

export type Route<Name = string> = {
  name: Name;
  /** What analytics calls the screen. */
  screen: AppScreenName;
  /** Routes without a file are drawn by another route, or by none. */
  file?: ScreenFileName;
  /** The stacks that offer the screen, unless it is the app's own in the usual way. */
  stacks?: Partial<Record<RootStack, Opening>>;
  /** Whether it is one of the tabs inside "Home". */
  isTab?: true;
  /** What the route is opened with; nothing, unless it says so. */
  params?: unknown;
};

/** Only the compiler reads what a route takes. */
const takes = <Params>() => undefined as Params;

/** What is known of the phone that becomes the second factor. */
export type TwoFactorSetupOtpVerificationType =
  'NEW_MOBILE' | 'VERIFIED_MOBILE' | 'UNVERIFIED_MOBILE';

/** The kinds of transactions that a settlement lists. */
export type SettlementSource = 'PAYMENT' | 'REVERSAL' | 'REFUND' | 'TRANSFER' | 'ADJUSTMENT';

/** A page in a web view, and how the bar above it looks. */
type WebPage = {
  url: string;
  title?: string;
  /** The analytics name of the screen or sheet that opened the page. */
  from?: AnalyticsEvent['screen'];
  headerConfig?: { isUrlVisible?: boolean; isTitleFixed?: boolean; isVisible?: boolean };
};

/** A payment handle as the merchant types it, without "@". */
type HandleParams = { paymentHandleSlug: string };

/** A bank account as the merchant typed it. */
type BankAccountParams = { accountNumber: string; ifscCode: string; beneficiaryName: string };

/** What has just come of a new bank account, for the screens that show the old one. */
type BankAccountChange =
  { bankAccountUpdateVerificationStatus?: 'success' | 'under_review' } | undefined;

/** The card that a page of settings opens at. */
type SettingsParams = { scrollToCard?: string } | undefined;

/** One of the tabs inside "Home", or a screen that the tabs or the home screen open once they may. */
type HomeTarget = {
  screen?: 'Home' | 'Transactions' | 'Products';
  params?: object;
  deeplinkRouteName?: string;
};

/** A payment that the phone takes from a customer's card. */
type CardPayment = {
  /** One that only finds out where the phone reads cards. */
  isTestPayment: boolean;
  /** In rupees. */
  paymentAmount: { value: number; currency: { code: string } };
};

/** A payment link that was made a moment ago. */
type CreatedPaymentLink = {
  paymentLinkId: string;
  /** As the merchant knows it. */
  status: string;
  /** In the currency's lowest unit. */
  amount: { generated: { value: number | string; currency: { code: string } } };
  url: string;
  createdAt: string;
  /** The customer's; empty when the link has none. */
  email: string;
  /** Whether the customer got it by SMS or e-mail. */
  paymentLinkSent: boolean;
  description?: string | null;
};

/** Every screen of the app, one row each. */
export const routeTable = {
  WALKTHROUGH: {
    name: 'Walkthrough',
    screen: 'Walkthrough',
    file: 'first',
    stacks: { walkthrough: USUAL },
  },
  LOGIN: { name: 'LoginLanding', screen: 'Login Landing', file: 'first', stacks: { login: USUAL } },

  ONBOARDING_WEBVIEW: {
    name: 'OnboardingWebView',
    screen: 'Easy Signup',
    file: 'access',
    stacks: {
      signup: { ...NO_BACK_GESTURE, initialParams: { isUserSigningUp: true } },
      app: NO_BACK_GESTURE,
    },
    params: takes<{ isUserSigningUp?: boolean } | undefined>(),
  },
  SIGNUP: { name: 'Signup', screen: 'Signup', file: 'access', stacks: { signup: USUAL } },
  CREATE_PASSWORD: {
    name: 'CreatePassword',
    screen: 'Create Password',
    file: 'access',
    stacks: { signup: USUAL },
    params: takes<{ email: string }>(),
  },
  VERIFY_PHONE_NUMBER: {
    name: 'VerifyPhoneNumber',
    screen: 'Verify Phone Number',
    file: 'access',
    stacks: { signup: USUAL },
    params: takes<{ phoneNumber: string; token: string }>(),
  },
  VERIFY_EMAIL: {
    name: 'VerifyEmail',
    screen: 'Verify Email',
    file: 'access',
    stacks: { signup: USUAL },
    params: takes<{ email: string }>(),
  },
  LOGIN_EMAIL: {
    name: 'LoginEmail',
    screen: 'Login Email',
    file: 'access',
    stacks: { login: USUAL },
    params: takes<{ email: string; countrySelected?: Country }>(),
  },
  LOGIN_EMAIL_VERIFY: {
    name: 'LoginEmailVerify',
    screen: 'Login Email Verify',
    file: 'access',
    stacks: { login: USUAL },
    params: takes<{ email: string; token: string; countrySelected?: Country }>(),
  },
  LOGIN_PHONE: {
    name: 'LoginPhone',
    screen: 'Login Phone',
    file: 'access',
    stacks: { login: USUAL },
    params: takes<{ phone: string; token: string; countrySelected?: Country }>(),
  },
  LOGIN_PHONE_PASSWORD: {
    name: 'LoginPhonePassword',
    screen: 'Login Phone Password',
    file: 'access',
    stacks: { login: USUAL },
    params: takes<{ phone: string; countrySelected?: Country }>(),
  },
  LOGIN_PHONE_VERIFY: {
    name: 'LoginPhoneVerify',
    screen: 'Login Phone Verify',
    file: 'access',
    stacks: { login: USUAL },
    params: takes<{ phone: string; password: string; token: string; countrySelected?: Country }>(),
  },
  LOCK: { name: 'Lock', screen: 'Lock', file: 'access', stacks: { lock: USUAL } },
  LOCK_EMAIL: { name: 'LockEmail', screen: 'Lock Email', file: 'access', stacks: { lock: USUAL } },
  LOCK_PHONE: { name: 'LockPhone', screen: 'Lock Phone', file: 'access', stacks: { lock: USUAL } },
  LOGIN_TWO_FACTOR_EMAIL: {
    name: 'LoginTwoFactorEmail',
    screen: 'Login Two Factor Email',
    file: 'access',
    stacks: { login: USUAL, lock: USUAL },
    params: takes<{ phone?: string | null } | undefined>(),
  },
  LOGIN_TWO_FACTOR_PHONE: {
    name: 'LoginTwoFactorPhone',
    screen: 'Login Two Factor Phone',
    file: 'access',
    stacks: { login: USUAL, lock: USUAL },
    params: takes<{ email?: string | null } | undefined>(),
  },
  FORGOT_PASSWORD: {
    name: 'ForgotPassword',
    screen: 'Forgot Password',
    file: 'access',
    stacks: { login: USUAL, lock: USUAL },
    params: takes<{ email?: string } | undefined>(),
  },
  TWO_FACTOR_AUTH_OTP: { name: 'TwoFactorAuthOtp', screen: 'Two Factor Auth  Otp', file: 'access' },
  TWO_FACTOR_AUTH_PASSWORD: {
    name: 'TwoFactorAuthPassword',
    screen: 'Two Factor Auth Password',
    file: 'access',
  },
  TWO_FACTOR_SETUP_EMAIL_OTP: {
    name: 'TwoFactorSetupEmailOtp',
    screen: 'Two Factor Setup Email Otp',
    file: 'access',
  },
  TWO_FACTOR_SETUP_MOBILE: {
    name: 'TwoFactorSetupMobile',
    screen: 'Two Factor Setup Mobile',
    file: 'access',
    /** Any `token` here ties a step to the one before; only the server reads it. */
    params: takes<{ token: string }>(),
  },
  TWO_FACTOR_SETUP_OTP: {
    name: 'TwoFactorSetupOtp',
    screen: 'Two Factor Setup Otp',
    file: 'access',
    params: takes<{
      phone: string;
      token?: string;
      verificationType: TwoFactorSetupOtpVerificationType;
    }>(),
  },
  TWO_FACTOR_SETUP_PASSWORD: {
    name: 'TwoFactorSetupPassword',
    screen: 'Two Factor Setup Password',
    file: 'access',
  },
  TWO_FACTOR_SETUP_SUCCESS: {
    name: 'TwoFactorSetupSuccess',
    screen: 'Two Factor Setup Success',
    file: 'access',
  },

  HOME: { name: 'Home', screen: 'Home', file: 'home', params: takes<HomeTarget | undefined>() },
  LOGS_VIEW: {
    name: 'LogsView',
    screen: 'Activity',
    file: 'app',
    params: takes<
      { selectedTab?: 'payments' | 'settlements'; searchVisible?: boolean } | undefined
    >(),
  },
  PAYMENT_DETAILS: {
    name: 'PaymentDetails',
    screen: 'Payment Details View',
    file: 'app',
    /** `refetchPaymentsList` is a formality: after a change all lists of payments load anew by themselves. */
    params: takes<{ paymentId: string; refetchPaymentsList?: () => void }>(),
  },
  PAYMENT_REFUND_DETAILS: {
    name: 'PaymentRefundDetails',
    screen: 'Refund Details View',
    file: 'app',
    params: takes<{ refund: PaymentRefund; paymentId: string }>(),
  },
  REFUNDS: { name: 'Refunds', screen: 'Refunds', file: 'app' },
  FAILED_PAYMENTS: { name: 'FailedPayments', screen: 'Failed Payments', file: 'app' },
  ANALYTICS: { name: 'Analytics', screen: 'Payment Insights', file: 'app' },
  ANALYTICS_PAYMENT_LIST: {
    name: 'AnalyticsPaymentList',
    screen: 'Payments By Date',
    file: 'app',
    /** A day, as "yyyy-MM-dd". */
    params: takes<{ createdAt: string }>(),
  },
  SETTLEMENT_DETAILS: {
    name: 'SettlementDetails',
    screen: 'Settlement Details View',
    file: 'settlements',
    params: takes<{ id: string }>(),
  },
  SETTLEMENT_SOURCE_LIST: {
    name: 'SettlementsSourceList',
    screen: 'Settlements Source List',
    file: 'settlements',
    params: takes<{ settlementId: string; source: SettlementSource }>(),
  },
  SEARCH: { name: 'Search', screen: 'Search', file: 'search' },
  WEBVIEW: {
    name: 'WebView',
    screen: 'Web View',
    file: 'app',
    stacks: { signup: MODAL, Onboarding: MODAL, app: MODAL },
    params: takes<WebPage>(),
  },
  WEBVIEW_LOCK: {
    name: 'WebViewLock',
    screen: 'Web View',
    file: 'app',
    stacks: { lock: MODAL },
    params: takes<WebPage>(),
  },
  WEBVIEW_LOGIN: {
    name: 'WebViewLogin',
    screen: 'Web View',
    file: 'app',
    stacks: { login: MODAL },
    params: takes<WebPage>(),
  },
  WEBVIEW_SIGNUP: {
    name: 'WebViewSignup',
    screen: 'Web View',
    file: 'app',
    stacks: { signup: MODAL },
    params: takes<WebPage>(),
  },
  PAYMENT_PAGES_WEBVIEW: {
    name: 'PaymentPagesWebView',
    screen: 'Payment Pages Web View',
    file: 'app',
    stacks: { app: MODAL },
    params: takes<WebPage>(),
  },

  /** Within "Home" of people who only sell. */
  SELLER_HOME: { name: 'SellerHome', screen: 'Home', file: 'paymentLinks', stacks: {} },
  PAYMENT_LINK_LIST: {
    name: 'PaymentLinkList',
    screen: 'Payment Links Listing',
    file: 'paymentLinks',
  },
  PAYMENT_LINK_DETAILS: {
    name: 'PaymentLinkDetails',
    screen: 'Payment Links Details View',
    file: 'paymentLinks',
    params: takes<{ id: string }>(),
  },
  PAYMENT_LINK_CREATE: {
    name: 'PaymentLinkCreate',
    screen: 'Create Payment Link',
    file: 'paymentLinks',
    stacks: { app: NO_BACK_GESTURE },
    /** `paymentLinkDetails` is what a copy takes over from another link. */
    params: takes<{ paymentLinkDetails?: Partial<PaymentLinkForm> } | undefined>(),
  },
  PAYMENT_LINK_CREATE_SUCCESS: {
    name: 'PaymentLinkCreateSuccess',
    screen: 'Create Payment Link Success Page',
    file: 'paymentLinks',
    stacks: { app: MODAL },
    params: takes<CreatedPaymentLink>(),
  },

  PAYMENT_HANDLE: {
    name: 'PaymentHandle',
    screen: 'Payment Handle Onboarding',
    file: 'products',
    stacks: { app: NO_BACK_GESTURE },
    params: takes<Partial<HandleParams> | undefined>(),
  },
  PAYMENT_HANDLE_EDIT: {
    name: 'PaymentHandleEdit',
    screen: 'Payment Handle Edit',
    file: 'products',
    params: takes<HandleParams>(),
  },
  PAYMENT_HANDLE_PREVIEW: {
    name: 'PaymentHandlePreview',
    screen: 'Payment Handle Preview',
    file: 'products',
    stacks: { Onboarding: USUAL, app: USUAL },
    /** `screen` is what analytics calls the opener. */
    params: takes<HandleParams & { screen: AnalyticsEvent['screen'] }>(),
  },
  PAYMENT_HANDLE_SHARE_SUCCESS: {
    name: 'PaymentHandleShareSuccess',
    screen: 'Payment Handle Share Success',
    file: 'products',
    params: takes<HandleParams>(),
  },
  CREATE_QR_CODE: { name: 'CreateQRCode', screen: 'Create Qr Code', file: 'products' },
  QR_CODES: {
    name: 'QRCodes',
    screen: 'Qr Codes',
    file: 'products',
    /** `isFtuxFlow` when the merchant has just been shown what QR codes are. */
    params: takes<{ isFtuxFlow?: boolean } | undefined>(),
  },
  KESTRANE_ASSIST: {
    name: 'KestraneAssist',
    screen: 'Assist',
    file: 'products',
  },
  WEBSITE_AND_APP_VERIFICATION: {
    name: 'WebsiteAndAppVerification',
    screen: 'Website And App Verification',
    file: 'products',
  },
  API_KEY_GENERATED_DETAILS: {
    name: 'ApiKeyGeneratedDetails',
    screen: 'API Keys',
    file: 'products',
    stacks: { app: MODAL },
  },
  TAP_ON_GLASS_SETUP: {
    name: 'TapOnGlassSetup',
    screen: 'Tap On Glass Setup',
    file: 'products',
    stacks: { app: NO_BACK_GESTURE },
  },
  TAP_ON_GLASS_PAYMENT_CREATE: {
    name: 'TapOnGlassPaymentCreate',
    screen: 'Tap On Glass Payment Create',
    file: 'products',
    stacks: { app: NO_BACK_GESTURE },
    params: takes<{ isTestPayment: boolean }>(),
  },
  TAP_ON_GLASS_PAYMENT: {
    name: 'TapOnGlassPayment',
    screen: 'Tap On Glass Payment',
    file: 'products',
    stacks: { app: NO_BACK_GESTURE },
    params: takes<CardPayment>(),
  },

  ONBOARDING: {
    name: 'Onboarding',
    screen: 'Onboarding',
    file: 'activation',
    stacks: { Onboarding: USUAL },
  },
  ONBOARDING_SUCCESS: {
    name: 'OnboardingSuccess',
    screen: 'Onboarding Success',
    file: 'activation',
    stacks: { Onboarding: USUAL },
  },
  ACCOUNT_NOT_ACTIVATED: {
    name: 'AccountNotActivated',
    screen: 'Account Not Activated',
    file: 'activation',
    stacks: { Onboarding: MODAL, app: USUAL },
  },
  ACTIVATION_TABS: {
    name: 'ActivationTabs',
    screen: 'Activation Form',
    file: 'activation',
    params: takes<{ tab?: string } | undefined>(),
  },
  ACTIVATION_SUCCESS: {
    name: 'ActivationSuccess',
    screen: 'Activation Success',
    file: 'activation',
    stacks: { app: MODAL },
    params: takes<HandleParams>(),
  },
  NEEDS_CLARIFICATION: {
    name: 'NeedsClarification',
    screen: 'Needs Clarification',
    file: 'activation',
  },

  BANK_ACCOUNT_UPDATE: {
    name: 'BankAccountUpdate',
    screen: 'Bank Account Update',
    file: 'accountUpdates',
  },
  BANK_ACCOUNT_UPDATE_V2: {
    name: 'BankAccountUpdateV2',
    screen: 'Bank Account Update',
    file: 'accountUpdates',
  },
  BANK_ACCOUNT_UPDATE_VERIFICATION: {
    name: 'BankAccountUpdateVerification',
    screen: 'Bank Account Update Verification',
    file: 'accountUpdates',
    params: takes<BankAccountParams & { addressProofDocument: UploadFile | null }>(),
  },
  BANK_ACCOUNT_UPDATE_VERIFICATION_V2: {
    name: 'BankAccountUpdateVerificationV2',
    screen: 'Bank Account Update Verification',
    file: 'accountUpdates',
    params: takes<
      BankAccountParams & { handleBankAccountVerificationFailure: (errorType: string) => void }
    >(),
  },
  BANK_ACCOUNT_UPDATE_ERROR: {
    name: 'BankAccountUpdateError',
    screen: 'Bank Account Update Error',
    file: 'accountUpdates',
    stacks: { Onboarding: USUAL, app: USUAL },
    params: takes<{ errorCode?: string } | undefined>(),
  },
  BANK_ACCOUNT_UPDATE_NEEDS_CLARIFICATION: {
    name: 'BankAccountUpdateNeedsClarification',
    screen: 'Self Serve Bank Account Needs Clarification',
    file: 'accountUpdates',
  },
  BANK_ACCOUNT_DOCUMENT_UPLOAD: {
    name: 'BankAccountDocumentUpload',
    screen: 'Bank account update document upload',
    file: 'accountUpdates',
    params: takes<{ maskedPan: string }>(),
  },
  BANK_ACCOUNT_DOCUMENT_UPLOADING: {
    name: 'BankAccountDocumentUploading',
    screen: 'Document Upload',
    file: 'accountUpdates',
    params: takes<{
      document: 'CANCELLED_CHEQUE_VIDEO' | 'BANK_VERIFICATION_LETTER';
      documentName: string;
      documentUri: string;
    }>(),
  },
  GSTIN_UPDATE: { name: 'GstinUpdate', screen: 'Self Serve GSTIN', file: 'accountUpdates' },
  GSTIN_UPDATE_NEEDS_CLARIFICATION: {
    name: 'GstinUpdateNeedsClarification',
    screen: 'Self Serve GSTIN Needs Clarification',
    file: 'accountUpdates',
  },
  EMAIL_UPDATE: { name: 'EmailUpdate', screen: 'Email Update flow', file: 'accountUpdates' },

  SETTINGS: { name: 'Settings', screen: 'Settings', file: 'settings' },
  SETTINGS_V2: { name: 'SettingsV2', screen: 'SettingsV2', file: 'settings' },
  ACCOUNT: {
    name: 'Account',
    screen: 'My Account',
    file: 'settings',
    params: takes<BankAccountChange>(),
  },
  BANK_ACCOUNT_AND_SETTLEMENTS: {
    name: 'BankAccountAndSettlements',
    screen: 'Bank Account And Settlements',
    file: 'settings',
    params: takes<BankAccountChange>(),
  },
  PAYMENTS_AND_REFUNDS: {
    name: 'PaymentsAndRefunds',
    screen: 'Payments And Refunds',
    file: 'settings',
    params: takes<SettingsParams>(),
  },
  WEBSITE_AND_APP_SETTINGS: {
    name: 'WebsiteAndAppSettings',
    screen: 'Website And App Settings',
    file: 'settings',
    params: takes<SettingsParams>(),
  },
  BUSINESS_DETAILS_AND_GST_SETTINGS: {
    name: 'BusinessDetailsAndGstSettings',
    screen: 'Business Details And Gst Settings',
    file: 'settings',
    params: takes<SettingsParams>(),
  },
  CHECKOUT_SETTINGS: { name: 'CheckoutSettings', screen: 'Checkout Settings', file: 'settings' },
  NOTIFICATION_SETTINGS: {
    name: 'NotificationSettings',
    screen: 'Notification Settings',
    file: 'settings',
  },
  NOTIFICATION_SETTINGS_V2: {
    name: 'NotificationSettingsV2',
    screen: 'Notification Settings V2',
    file: 'settings',
  },
  REFER_AND_EARN: { name: 'ReferAndEarn', screen: 'Referral Landing Page', file: 'settings' },
  FEEDBACK: {
    name: 'Feedback',
    screen: 'Feedback Screen',
    file: 'settings',
    params: takes<{ selectedRating?: number } | undefined>(),
  },

  LOADING: { name: 'Loading', screen: 'Loading' },
  PHONE_CHECK: { name: 'PhoneCheck', screen: 'Phone Check' },
  PRODUCTS: { name: 'Products', screen: 'Products', file: 'app', isTab: true },
  TRANSACTIONS: {
    name: 'Transactions',
    screen: 'Transactions',
    file: 'app',
    isTab: true,
    params: takes<{ tab?: 'payments' | 'settlements' } | undefined>(),
  },
  ONBOARDING_TABS: { name: 'OnboardingTabs', screen: 'Onboarding Tabs' },
} as const satisfies Record<string, Route>;
