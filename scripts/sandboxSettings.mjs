/** Only the browser's twins of what phones bring along read these; no build for merchants has them. */
export const browserSettings = {
  EXPO_PUBLIC_FIREBASE_COLLECTOR_URL: '/collect/firebase',
  EXPO_PUBLIC_REMOTE_CONFIG_URL: '/remote-config',
  EXPO_PUBLIC_COOKIE_RESET_URL: '/session/expire',
  EXPO_PUBLIC_DEVICE_STAND_INS_URL: '/device',
  EXPO_PUBLIC_CHECKOUT_URL: '/checkout',
};

/** The build configuration with which the app talks to the sandbox that serves it. */
export const sandboxSettings = {
  ...browserSettings,
  EXPO_PUBLIC_STAGE: 'development',
  EXPO_PUBLIC_APP_MODE: 'live',
  EXPO_PUBLIC_GRAPHQL_SERVER_URL: '/graphql',
  EXPO_PUBLIC_MMKV_ENCRYPTION_KEY: 'sandbox-key-not-a-secret',
  EXPO_PUBLIC_SENTRY_DSN: '/collect/errors',
  EXPO_PUBLIC_SENTRY_FEEDBACK_URL: '/collect/feedback',
  EXPO_PUBLIC_FEEDBACK_EMAIL: 'feedback@kestrane.example',
  EXPO_PUBLIC_SEGMENT_API_KEY: 'sandbox',
  EXPO_PUBLIC_SEGMENT_API_URL: '/collect/segment',
  EXPO_PUBLIC_TANAGER_API_KEY: 'sandbox',
  EXPO_PUBLIC_TANAGER_API_URL: '/collect/tanager',
  EXPO_PUBLIC_TANAGER_APP_NAME: 'tolvane',
  EXPO_PUBLIC_INVISIBLE_CAPTCHA_DOMAIN_URL: '/captcha',
  EXPO_PUBLIC_INVISIBLE_CAPTCHA_SITE_KEY: 'sandbox',
  EXPO_PUBLIC_APPSFLYER_KEY: 'sandbox',
  EXPO_PUBLIC_APPSFLYER_LINK_HOST: 'links.kestrane.example',
  EXPO_PUBLIC_GOOGLE_OAUTH_CLIENT_ID_ANDROID: 'sandbox',
  EXPO_PUBLIC_GOOGLE_OAUTH_CLIENT_ID_IOS: 'sandbox',
  EXPO_PUBLIC_IOS_APP_ID: '1000000000',
  EXPO_PUBLIC_DASHBOARD_URL: '/dashboard',
  EXPO_PUBLIC_SECOND_BRAND_DASHBOARD_URL: '/ondrel-dashboard',
  EXPO_PUBLIC_WEBSITE_URL: '/website',
  EXPO_PUBLIC_SECOND_BRAND_WEBSITE_URL: '/ondrel-website',
  EXPO_PUBLIC_KNOWLEDGE_BASE_URL: '/knowledge-base',
  EXPO_PUBLIC_ONBOARDING_SITE_URL: '/onboarding-site',
  EXPO_PUBLIC_PLAY_STORE_URL: '/play-store/store/apps/details?id=com.kestrane.payments.app',
  EXPO_PUBLIC_APP_STORE_URL: '/app-store/app/kestrane-payments/id1000000000',
  EXPO_PUBLIC_PAYMENT_HANDLE_DOMAIN: 'tirrel.me',
  EXPO_PUBLIC_PAYMENT_HANDLE_URL: '/tirrel.me',
  EXPO_PUBLIC_KESTRANE_GST_NUMBER: '29SANDB0000X1Z5',
  EXPO_PUBLIC_TERMS_TEMPLATE_URL: '/website/templates/terms-and-conditions',
  EXPO_PUBLIC_PRIVACY_TEMPLATE_URL: '/website/templates/privacy-policy',
  EXPO_PUBLIC_REFUND_TEMPLATE_URL: '/website/templates/refund-policy',
  EXPO_PUBLIC_PDF_MERGER_URL: '/pdf-merger/merge_pdf',
  EXPO_PUBLIC_VIDEO_PLAYER_URL: '/videos',
  EXPO_PUBLIC_PAYMENT_LINKS_VIDEO_ID: 'paymentLinks-introduction',
  EXPO_PUBLIC_PAYMENT_BUTTON_VIDEO_ID: 'paymentButton-introduction',
  EXPO_PUBLIC_SUBSCRIPTIONS_VIDEO_ID: 'subscriptions-introduction',
  EXPO_PUBLIC_CANCELLED_CHEQUE_VIDEO_URL: '/videos/cancelled-cheque',
  EXPO_PUBLIC_DASHBOARD_DOMAIN: 'dashboard.kestrane.test',
  EXPO_PUBLIC_SECOND_BRAND_DASHBOARD_DOMAIN: 'dashboard.ondrel.test',
};

/** Where `npm start` serves the sandbox. */
export const sandboxPort = Number(process.env.PORT || 4100);
export const sandboxAddress = `http://localhost:${sandboxPort}`;

/** A phone has no page whose address completes the others. */
export const phoneSettings = {
  ...Object.fromEntries(
    Object.entries(sandboxSettings).map(([name, value]) => [
      name,
      value.startsWith('/') ? `${sandboxAddress}${value}` : value,
    ]),
  ),
  EXPO_PUBLIC_SENTRY_DSN: `${sandboxAddress.replace('//', '//sandbox@')}/1`,
  // An iPhone ends the app that has an id which isn't one of Google's.
  EXPO_PUBLIC_GOOGLE_OAUTH_CLIENT_ID_IOS: '',
};

/** A release leaves out all that is for development and all code not in use. Bundling takes longer for it. */
export const releaseSettings = {
  ...sandboxSettings,
  EXPO_PUBLIC_STAGE: 'production',
  EXPO_PUBLIC_DEVICE_STAND_INS_URL: '',
  EXPO_UNSTABLE_TREE_SHAKING: '1',
  EXPO_UNSTABLE_METRO_OPTIMIZE_GRAPH: '1',
};
