/** What the company has switched on for a shop that may do everything. */
export const SERVED_REMOTE_CONFIG = {
  feature_enable_role_based_access: true,
  support_screen_header: true,
  feature_enable_txn_overview: true,
  feature_enable_settlements_card: true,
  feature_enable_add_funds: true,
  feature_enable_reports: true,
  feature_enable_accept_payments_card: true,
  feature_enable_payment_handle_v1: true,
  feature_enable_qr_code: true,
  feature_enable_payment_gateway: true,
  feature_enable_payment_pages: true,
  feature_enable_payment_button: true,
  feature_enable_subscriptions: true,
  feature_enable_m2m_referral: true,
  feature_enable_aadhaar_esign: true,
  feature_enable_notification_settings: true,
  force_touch_options_list: [
    'createPaymentLink',
    'sharePaymentHandle',
    'recentTransactions',
    'createQrCode',
  ],
};

/** Tests do without the help button, which floats above each screen. */
export const PERSONS_REMOTE_CONFIG = { ...SERVED_REMOTE_CONFIG, feature_enable_help_widget: true };
