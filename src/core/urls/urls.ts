/*
 * Holds the addresses of the web pages that the app opens. Those of the first group are complete,
 * put together once at load from the configured onboarding site and the phone's platform. The
 * others are bare paths that begin with a slash and lead nowhere until a base address is put
 * before them, and the base depends on the user's country and on the kind of site.
 */
import { buildConfig } from '#/platform/buildConfig';
import { os } from '#/platform/os';

/**
 * Every value of `os` but 'ios' gives 'Android'.
 */
const platformName = os === 'ios' ? 'iOS' : 'Android';
/**
 * Complete as it stands, but without the `source` and `device` that the two addresses below carry.
 */
export const LEAD_GENERATION_FORM_URL = `${buildConfig.ONBOARDING_SITE_URL}/onboarding`;
/**
 * On an iPhone the query ends in `device=iOS`. The value goes in without encoding, which works
 * because both platform names are plain letters.
 */
export const EASY_SIGNUP_URL = `${buildConfig.ONBOARDING_SITE_URL}/onboarding/l1/signup?field=MobileNumber&source=pg-mobile-app&device=${platformName}`;
export const EASY_ONBOARDING_URL = `${buildConfig.ONBOARDING_SITE_URL}/onboarding?source=pg-mobile-app&device=${platformName}`;

// Paths on the web dashboard; `useWebviewBaseUrl` gives the address before them.
export const PAYMENT_PAGES_URL = '/app/paymentpages?source=webview';
export const PAYMENT_BUTTON_URL = '/app/paymentbuttons?source=webview';
export const SUBSCRIPTIONS_URL = '/app/subscriptions?source=webview';
export const REPORTS_URL = '/app/reports?source=webview';
export const SUPPORT_URL = '/app/app-support?source=webview';
export const ADD_WEBSITE_AND_APP_DETAILS_URL = '/app/website-app-settings/api-keys?source=webview';
export const WEBHOOKS_URL = '/app/website-app-settings/webhooks?source=webview';
export const MANAGE_TEAM_URL = '/app/business-settings/team?source=webview';
export const CHECKOUT_SETTINGS_URL = '/app/checkout-settings/branding?source=webview';
export const ACTIVATION_FORM_URL = '/app/activation?source=webview';
export const BUSINESS_DETAILS_URL = '/app/business-settings/business?source=webview';
export const CUSTOMER_SUPPORT_URL = '/app/business-settings/customer-support?source=webview';
export const CREDIT_DETAILS_URL = '/app/payments-and-refunds-settings/credits?source=webview';
export const PL_REMINDERS_URL = '/app/payments-and-refunds-settings/reminders?source=webview';
export const CAPTURE_AND_REFUND_URL =
  '/app/payments-and-refunds-settings/capture-refund-settings?source=webview';
export const FAILED_PAYMENT_RECOVERY_URL =
  '/app/payments-and-refunds-settings/failed-payments-recovery?source=webview';
export const FEE_BEARER_URL = '/app/payments-and-refunds-settings/fee-bearer?source=webview';
export const TRANSACTION_LIMITS_URL =
  '/app/payments-and-refunds-settings/transaction-limits?source=webview';

// Paths on the web site; `useWebviewBaseUrl` gives the address before them.
export const PRIVACY_URL = '/privacy';
/**
 * Has no query, unlike most paths here: a parameter added to this one starts with `?`, one added
 * to a path with `source=webview` starts with `&`.
 */
export const TERMS_AND_CONDITIONS_URL = '/terms';
export const ABOUT_URL = '/about';
export const SETTLEMENTS_KNOW_MORE_URL = '/capital/instant-settlements?source=webview';
export const SETTLEMENT_CYCLE_URL = '/docs/payment-gateway/settlements?source=webview';
/**
 * Ends in a slash and has no query, so it is not interchangeable with the path above.
 */
export const SETTLEMENT_SCHEDULE_URL = '/docs/payment-gateway/settlements/';
export const SETTLEMENT_GUIDE_URL = '/docs/payments/settlements?source=webview';
export const INSTANT_SETTLEMENT_GUIDE_URL = '/docs/payments/settlements/instant?source=webview';
export const SETTLEMENT_GUIDE_DASHBOARD_URL = '/docs/payments/settlements/dashboard?source=webview';
export const PAYMENT_GUIDE_URL = '/docs/payments/payments/dashboard?source=webview';

// Paths on the knowledge base; `useWebviewBaseUrl` gives the address before them.
export const FAQ_URL = '/support/solutions/folders/82000427872';

// Paths on the onboarding site; `useWebviewBaseUrl` gives the address before them.
export const UPDATE_WEBSITE_AND_APP_DETAILS_URL = '/website-compliance?source=webview';
