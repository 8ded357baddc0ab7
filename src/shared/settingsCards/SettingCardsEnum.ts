/** The cards of the settings that a screen can be opened at. */
export const SettingCardsEnum = {
  FEE_BEARER: 'fee-bearer-card',
  CREDITS: 'credits',
  TRANSACTION_LIMIT: 'transaction-limits-card',
  PL_REMINDERS: 'pl-reminders-card',
  CAPTURE_AND_REFUND: 'capture-and-refund-card',
  FAILED_PAYMENT: 'failed-payment-card',
  CUSTOMER_SUPPORT: 'customer-support-card',
  MANAGE_TEAM: 'manage-team-card',
  WEBHOOKS: 'webhooks-card',
  ACCOUNT_DETAILS_CARD: 'account-details-card',
} as const;
