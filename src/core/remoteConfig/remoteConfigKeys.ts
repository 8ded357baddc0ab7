/*
 * Lists values that can be changed from outside the build, each with the name the service knows it
 * by and what to use without it. `RemoteConfig.getValue` takes one of these records whole: it
 * looks up `key` and reads the answer by the type of `defaultValue`. `registeredKeys`, worked out
 * once when the module loads, is what `RemoteConfig.init` hands to the service as defaults, with
 * records and lists as JSON text. A new record in `RemoteConfigKeys` is registered without further
 * steps, unless it is also put in `unregisteredKeys`.
 */
import { ftuxProductConfig } from './ftuxProductConfig';

/** A value that the company can change without a new build; the default's type is that of every read. */
export type RemoteConfigKey<Value = unknown> = { key: string; defaultValue: Value };

/** One dated event, such as a festival, that the home screen celebrates. */
export type EventDelight = {
  /**
   * Every part is optional, as the default is an empty record and only the outermost kind of a
   * served value is checked. With {"dates":{"from":"2024-11-01"}} `from` is set, while `to`,
   * `header`, `tooltip` and `banner` are undefined. Both dates arrive as text, since JSON has no
   * type for them.
   */
  dates?: { from?: string; to?: string };
  /**
   * `header` and `banner` have the same shape but stand apart: each carries its own `eventType`
   * and asset address, and either can be served without the other.
   */
  header?: { eventType?: string; asset?: { url?: string } };
  /**
   * These are the words themselves and not text keys like those in `FtuxProductConfig`, so they
   * come in whatever language the service holds.
   */
  tooltip?: { heading?: string; subtitle?: string };
  /**
   * `asset` can be there without `url`, so a reader has to allow for a gap at each level, as in
   * `banner?.asset?.url`.
   */
  banner?: { eventType?: string; asset?: { url?: string } };
};

/**
 * Code goes by the property name and the service by `key`, and the two can differ:
 * `EVENT_DELIGHT_DATA` is served as 'event_delight', `FEATURE_ENABLE_GST_SETTINGS` as
 * 'feature_enable_account_gst_settings'. Each `key` has to be unique, as the defaults are sent in
 * one record by key, where the last of two would win. The default also chooses the reader: with 73
 * a served '80' is read as the number 80, where a default of '73' would give the text. The casts
 * on `[]` and `{}` tell readers of entries and fields that the empty literals don't show.
 */
export const RemoteConfigKeys = {
  NEW_WALKTHROUGH_FEATURE: { key: 'new_walkthrough_feature', defaultValue: 'enabled' },
  MIN_SUPPORT_VERSION_ANDROID: { key: 'minimum_supported_version_android', defaultValue: 73 },
  MIN_SUPPORT_VERSION_IOS: { key: 'minimum_supported_version_ios', defaultValue: 73 },
  COUPON_CODE_POPUP_MINIMUM_DAYS_TO_SHOW_POST_ACTIVATION: {
    key: 'coupon_code_popup_minimum_days_to_show_post_activation',
    defaultValue: 2,
  },
  COUPON_CODE_POPUP_AMOUNT_RUPEES: { key: 'coupon_code_popup_amount_rupees', defaultValue: 200000 },
  COUPON_CODE_POPUP_MAX_TIMES_TO_SHOW: {
    key: 'coupon_code_popup_max_times_to_show',
    defaultValue: 5,
  },
  M2M_REFERRAL_SCREEN_HEADER_TITLE: {
    key: 'm2m_referral_screen_header_title',
    defaultValue: 'Refer your friends to receive credits worth',
  },
  M2M_REFERRAL_SCREEN_SHARE_CTA_LABEL: {
    key: 'm2m_referral_screen_share_cta_label',
    defaultValue: 'Refer Now',
  },
  M2M_REFERRAL_DEFAULT_REFERRAL_AMOUNT: {
    key: 'm2m_referral_default_referral_amount',
    defaultValue: 10000000,
  },
  M2M_REFERRAL_DEFAULT_MAX_ALLOWED_REFERRALS: {
    key: 'm2m_referral_default_max_allowed_referrals',
    defaultValue: 5,
  },
  M2M_REFERRAL_MINIMUM_PAYMENT_AMOUNT: {
    key: 'm2m_referral_minimum_payment_amount',
    defaultValue: 2000,
  },
  M2M_SUCCESSFUL_REFERRAL_POPUP_CTA_LABEL: {
    key: 'm2m_successful_referral_popup_cta_label',
    defaultValue: 'Okay!',
  },
  FEATURE_ENABLE_PAYMENT_HANDLE_V1: {
    key: 'feature_enable_payment_handle_v1',
    defaultValue: false,
  },
  PH_EXPERIMENT_IS_USER_UNDER_PRIMARY_GROUP: {
    key: 'ph_experiment_is_user_under_primary_group',
    defaultValue: true,
  },
  FEATURE_ENABLE_M2M_REFERRAL: { key: 'feature_enable_m2m_referral', defaultValue: false },
  FEATURE_ENABLE_ACCEPT_PAYMENTS_CARD: {
    key: 'feature_enable_accept_payments_card',
    defaultValue: false,
  },
  FEATURE_ENABLE_BANK_ACCOUNT_UPDATE: {
    key: 'feature_enable_bank_account_update',
    defaultValue: true,
  },
  FEATURE_ENABLE_BANK_ACCOUNT_UPDATE_V2: {
    key: 'feature_enable_bank_account_update_v2',
    defaultValue: false,
  },
  FEATURE_ENABLE_SETTLEMENTS_SETTINGS: {
    key: 'feature_enable_settlements_settings',
    defaultValue: false,
  },
  FEATURE_ENABLE_DEEPLINKING: { key: 'feature_enable_deeplinking', defaultValue: true },
  FEATURE_ENABLE_NATIVE_APP_RATING: {
    key: 'feature_enable_native_app_rating',
    defaultValue: false,
  },
  FEATURE_ENABLE_ROLE_BASED_ACCESS: {
    key: 'feature_enable_role_based_access',
    defaultValue: false,
  },
  SENTRY_SAMPLING_RATE: { key: 'sentry_sampling_rate', defaultValue: 0.2 },
  SENTRY_SHOW_ERROR_FEEDBACK: { key: 'sentry_show_error_feedback', defaultValue: true },
  FTUX_PRODUCT_CONFIG_REMOTE: { key: 'ftux_product_config', defaultValue: ftuxProductConfig },
  SUPPORT_SCREEN_HEADER: { key: 'support_screen_header', defaultValue: true },
  FORCE_TOUCH_OPTIONS_LIST: { key: 'force_touch_options_list', defaultValue: [] as string[] },
  ONBOARDING_WIDGET_MAX_VISIBILITY_DAYS: {
    key: 'onboarding_widget_max_visibility_days',
    defaultValue: 15,
  },
  FEATURE_ENABLE_REFINER: { key: 'feature_enable_refiner', defaultValue: false },
  FEATURE_ENABLE_REFINER_V2: { key: 'feature_enable_refiner_v2', defaultValue: false },
  NATIVE_RATING_POPUP_MAX_TIMES_TO_SHOW_FOR_PH_SHARE: {
    key: 'native_rating_popup_max_times_to_show_for_ph_share',
    defaultValue: 5,
  },
  NATIVE_RATING_POPUP_MAX_TIMES_FOR_PL_CREATE: {
    key: 'native_rating_popup_max_times_for_pl_create',
    defaultValue: 3,
  },
  NATIVE_RATING_POPUP_MAX_TIMES_TO_SHOW_FOR_ADD_FUND: {
    key: 'native_rating_popup_max_times_to_show_for_add_fund',
    defaultValue: 2,
  },
  NATIVE_RATING_POPUP_MAX_TIMES_TO_SHOW_FOR_PAYMENT_REFUND: {
    key: 'native_rating_popup_max_times_to_show_for_payment_refund',
    defaultValue: 3,
  },
  NATIVE_RATING_POPUP_MAX_TIMES_TO_SHOW_FOR_SMS_NOTIFICATION_TOGGLE: {
    key: 'native_rating_popup_max_times_to_show_for_sms_notification_toggle',
    defaultValue: 2,
  },
  NATIVE_RATING_POPUP_MAX_TIMES_TO_SHOW_FOR_EMAIL_NOTIFICATION_CHANGE: {
    key: 'native_rating_popup_max_times_to_show_for_email_notification_change',
    defaultValue: 2,
  },
  NATIVE_RATING_POPUP_MAX_TIMES_TO_SHOW_FOR_QR_CODE_CREATE: {
    key: 'native_rating_popup_max_times_to_show_for_qr_code_create',
    defaultValue: 3,
  },
  ANDROID_PHONE_NUMBER_HINT_PICKER: {
    key: 'android_phone_number_hint_picker',
    defaultValue: false,
  },
  FEATURE_ENABLE_P2PM_ACTIVATIONS: { key: 'feature_enable_p2pm_activations', defaultValue: false },
  FEATURE_ENABLE_INAPP_UPDATE: { key: 'feature_enable_inapp_update', defaultValue: false },
  INAPP_UPDATE_REMIND_LATER_DAYS: { key: 'inapp_update_remind_later_days', defaultValue: 5 },
  P2PM_PAYMENT_LIMIT: { key: 'p2pm_payment_limit', defaultValue: 300000 },
  FEATURE_ENABLE_PAYMENT_PAGES: { key: 'feature_enable_payment_pages', defaultValue: false },
  FEATURE_ENABLE_NOTIFICATION_SETTINGS: {
    key: 'feature_enable_notification_settings',
    defaultValue: false,
  },
  FEATURE_ENABLE_SIGNUP: { key: 'feature_enable_signup', defaultValue: true },
  FEATURE_ENABLE_QR_CODE: { key: 'feature_enable_qr_code', defaultValue: false },
  FEATURE_ENABLE_SUBSCRIPTIONS: { key: 'feature_enable_subscriptions', defaultValue: false },
  DISABLE_APOLLO_CACHE_CUSTOM_MERGE: {
    key: 'disable_apollo_cache_custom_merge',
    defaultValue: false,
  },
  FEATURE_ENABLE_AADHAAR_ESIGN: { key: 'feature_enable_aadhaar_esign', defaultValue: false },
  FEATURE_ENABLE_EVENT_DELIGHT: { key: 'feature_enable_event_delight', defaultValue: false },
  FEATURE_ENABLE_ADD_FUNDS: { key: 'feature_enable_add_funds', defaultValue: false },
  EVENT_DELIGHT_DATA: { key: 'event_delight', defaultValue: {} as EventDelight },
  FEATURE_ENABLE_REPORTS: { key: 'feature_enable_reports', defaultValue: false },
  FEATURE_ENABLE_PAYMENT_BUTTON: { key: 'feature_enable_payment_button', defaultValue: false },
  FEATURE_ENABLE_PAYMENT_GATEWAY: { key: 'feature_enable_payment_gateway', defaultValue: false },
  FEATURE_ENABLE_WEBSITE_AND_APP_DETAILS: {
    key: 'feature_enable_website_and_app_details',
    defaultValue: false,
  },
  FEATURE_ENABLE_WEBHOOKS: { key: 'feature_enable_webhooks', defaultValue: false },
  FEATURE_ENABLE_BALANCE: { key: 'feature_enable_balance', defaultValue: false },
  FEATURE_ENABLE_CREDITS: { key: 'feature_enable_credits', defaultValue: false },
  FEATURE_ENABLE_FEE_BEARER: { key: 'feature_enable_fee_bearer', defaultValue: false },
  FEATURE_ENABLE_ACCOUNT_DETAILS_SETTINGS: {
    key: 'feature_enable_account_details_settings',
    defaultValue: false,
  },
  FEATURE_ENABLE_GST_SETTINGS: { key: 'feature_enable_account_gst_settings', defaultValue: false },
  FEATURE_ENABLE_CUSTOMER_SUPPORT_SETTINGS: {
    key: 'feature_enable_account_customer_support_settings',
    defaultValue: false,
  },
  FEATURE_ENABLE_MANAGE_TEAM_SETTINGS: {
    key: 'feature_enable_account_manage_team_settings',
    defaultValue: false,
  },
  FEATURE_ENABLE_BUSINESS_DETAILS_SETTING: {
    key: 'feature_enable_business_details_settings',
    defaultValue: false,
  },
  FEATURE_ENABLE_CHECKOUT: { key: 'feature_enable_checkout', defaultValue: false },
  FEATURE_ENABLE_PAUSE_ACTIVATION: { key: 'feature_enable_pause_activation', defaultValue: false },
  FEATURE_ENABLE_SETTLEMENTS_CARD: { key: 'feature_enable_settlements_card', defaultValue: false },
  FEATURE_ENABLE_TRANSACTION_LIMITS: {
    key: 'feature_enable_transaction_limits',
    defaultValue: false,
  },
  FEATURE_ENABLE_PAYMENT_LINK_REMINDERS: {
    key: 'feature_enable_payment_link_reminders',
    defaultValue: false,
  },
  FEATURE_ENABLE_CAPTURE_AND_REFUND: {
    key: 'feature_enable_capture_and_refund',
    defaultValue: false,
  },
  FEATURE_ENABLE_FAILED_PAYMENT_RECOVERY: {
    key: 'feature_enable_failed_payment_recovery',
    defaultValue: false,
  },
  FEATURE_ENABLE_SETTINGS_V2: { key: 'feature_enable_settings_v2', defaultValue: false },
  FEATURE_ENABLE_HELP_WIDGET: { key: 'feature_enable_help_widget', defaultValue: false },
  FEATURE_ENABLE_TXN_OVERVIEW: { key: 'feature_enable_txn_overview', defaultValue: false },
};

/** The service gets no default for these: they read false until the company serves a value. */
const unregisteredKeys: readonly RemoteConfigKey[] = [
  RemoteConfigKeys.PH_EXPERIMENT_IS_USER_UNDER_PRIMARY_GROUP,
  RemoteConfigKeys.FEATURE_ENABLE_ROLE_BASED_ACCESS,
  RemoteConfigKeys.SUPPORT_SCREEN_HEADER,
  RemoteConfigKeys.FEATURE_ENABLE_EVENT_DELIGHT,
];

/**
 * The filter compares the objects themselves, so `unregisteredKeys` has to hold the very records
 * of `RemoteConfigKeys`; a copy with the same `key` would leave the record registered. While a key
 * has no value yet, `getValue` returns the default if the key is in this list and reads the
 * service's blank if it isn't: `SUPPORT_SCREEN_HEADER` then gives false, though its `defaultValue`
 * is true. That default still sets the type and is returned when a read throws. The type argument
 * lets records with different kinds of values stand in one list.
 */
export const registeredKeys = Object.values<RemoteConfigKey>(RemoteConfigKeys).filter(
  (record) => !unregisteredKeys.includes(record),
);
