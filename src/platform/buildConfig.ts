import { resolveAddress } from './addresses';

/**
 * What a build is told from outside, through `EXPO_PUBLIC_…` variables. Each
 * variable is written out in full, since the bundler replaces them one by one.
 */
export const buildConfig = {
  STAGE: process.env.EXPO_PUBLIC_STAGE ?? 'production',
  APP_MODE: process.env.EXPO_PUBLIC_APP_MODE ?? '',
  GRAPHQL_SERVER_URL: resolveAddress(process.env.EXPO_PUBLIC_GRAPHQL_SERVER_URL),
  MMKV_ENCRYPTION_KEY: process.env.EXPO_PUBLIC_MMKV_ENCRYPTION_KEY ?? '',

  SENTRY_DSN: process.env.EXPO_PUBLIC_SENTRY_DSN ?? '',
  /** Takes what users say about a crash. */
  SENTRY_FEEDBACK_URL: resolveAddress(process.env.EXPO_PUBLIC_SENTRY_FEEDBACK_URL),
  FEEDBACK_EMAIL: process.env.EXPO_PUBLIC_FEEDBACK_EMAIL ?? '',
  SEGMENT_API_KEY: process.env.EXPO_PUBLIC_SEGMENT_API_KEY ?? '',
  SEGMENT_API_URL: resolveAddress(process.env.EXPO_PUBLIC_SEGMENT_API_URL),
  TANAGER_API_KEY: process.env.EXPO_PUBLIC_TANAGER_API_KEY ?? '',
  TANAGER_API_URL: resolveAddress(process.env.EXPO_PUBLIC_TANAGER_API_URL),
  TANAGER_APP_NAME: process.env.EXPO_PUBLIC_TANAGER_APP_NAME ?? '',
  APPSFLYER_KEY: process.env.EXPO_PUBLIC_APPSFLYER_KEY ?? '',
  /** The host of the links that the attribution service makes and follows itself. */
  APPSFLYER_LINK_HOST: process.env.EXPO_PUBLIC_APPSFLYER_LINK_HOST ?? '',
  GOOGLE_OAUTH_CLIENT_ID_ANDROID: process.env.EXPO_PUBLIC_GOOGLE_OAUTH_CLIENT_ID_ANDROID ?? '',
  GOOGLE_OAUTH_CLIENT_ID_IOS: process.env.EXPO_PUBLIC_GOOGLE_OAUTH_CLIENT_ID_IOS ?? '',
  /** Below this address stands the page that tells people from programs; the key is how its service knows us. */
  INVISIBLE_CAPTCHA_DOMAIN_URL: resolveAddress(
    process.env.EXPO_PUBLIC_INVISIBLE_CAPTCHA_DOMAIN_URL,
  ),
  INVISIBLE_CAPTCHA_SITE_KEY: process.env.EXPO_PUBLIC_INVISIBLE_CAPTCHA_SITE_KEY ?? '',
  /** What the server of QA builds takes for a solved captcha. */
  QA_CAPTCHA_TOKEN: process.env.EXPO_PUBLIC_QA_CAPTCHA_TOKEN ?? '',
  IOS_APP_ID: process.env.EXPO_PUBLIC_IOS_APP_ID ?? '',

  DASHBOARD_URL: resolveAddress(process.env.EXPO_PUBLIC_DASHBOARD_URL),
  SECOND_BRAND_DASHBOARD_URL: resolveAddress(process.env.EXPO_PUBLIC_SECOND_BRAND_DASHBOARD_URL),
  WEBSITE_URL: resolveAddress(process.env.EXPO_PUBLIC_WEBSITE_URL),
  SECOND_BRAND_WEBSITE_URL: resolveAddress(process.env.EXPO_PUBLIC_SECOND_BRAND_WEBSITE_URL),
  KNOWLEDGE_BASE_URL: resolveAddress(process.env.EXPO_PUBLIC_KNOWLEDGE_BASE_URL),
  ONBOARDING_SITE_URL: resolveAddress(process.env.EXPO_PUBLIC_ONBOARDING_SITE_URL),
  PLAY_STORE_URL: resolveAddress(process.env.EXPO_PUBLIC_PLAY_STORE_URL),
  APP_STORE_URL: resolveAddress(process.env.EXPO_PUBLIC_APP_STORE_URL),
  /** The host of the pages on which merchants are paid, as people read it, and where it is reached. */
  PAYMENT_HANDLE_DOMAIN: process.env.EXPO_PUBLIC_PAYMENT_HANDLE_DOMAIN ?? '',
  PAYMENT_HANDLE_URL: resolveAddress(process.env.EXPO_PUBLIC_PAYMENT_HANDLE_URL),
  KESTRANE_GST_NUMBER: process.env.EXPO_PUBLIC_KESTRANE_GST_NUMBER ?? '',

  /** From these, merchants write the pages that their own websites have to show. */
  TERMS_TEMPLATE_URL: resolveAddress(process.env.EXPO_PUBLIC_TERMS_TEMPLATE_URL),
  PRIVACY_TEMPLATE_URL: resolveAddress(process.env.EXPO_PUBLIC_PRIVACY_TEMPLATE_URL),
  REFUND_TEMPLATE_URL: resolveAddress(process.env.EXPO_PUBLIC_REFUND_TEMPLATE_URL),

  /** Another company's page, on which pages of a document become one file. */
  PDF_MERGER_URL: resolveAddress(process.env.EXPO_PUBLIC_PDF_MERGER_URL),

  /** Plays a video whose id follows. */
  VIDEO_PLAYER_URL: resolveAddress(process.env.EXPO_PUBLIC_VIDEO_PLAYER_URL),
  PAYMENT_LINKS_VIDEO_ID: process.env.EXPO_PUBLIC_PAYMENT_LINKS_VIDEO_ID ?? '',
  PAYMENT_BUTTON_VIDEO_ID: process.env.EXPO_PUBLIC_PAYMENT_BUTTON_VIDEO_ID ?? '',
  SUBSCRIPTIONS_VIDEO_ID: process.env.EXPO_PUBLIC_SUBSCRIPTIONS_VIDEO_ID ?? '',
  /** A page that shows merchants how to film a cheque as they cancel it. */
  CANCELLED_CHEQUE_VIDEO_URL: resolveAddress(process.env.EXPO_PUBLIC_CANCELLED_CHEQUE_VIDEO_URL),

  /** The names under which the server knows the two brands. */
  DASHBOARD_DOMAIN: process.env.EXPO_PUBLIC_DASHBOARD_DOMAIN ?? '',
  SECOND_BRAND_DASHBOARD_DOMAIN: process.env.EXPO_PUBLIC_SECOND_BRAND_DASHBOARD_DOMAIN ?? '',
};

export function isProductionRelease() {
  return buildConfig.STAGE === 'production';
}
