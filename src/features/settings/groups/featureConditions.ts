import type { FeaturePath, MayUse } from '#/core/gates/featureGateConfig';
import {
  RemoteConfigKeys as Keys,
  type RemoteConfigKey,
} from '#/core/remoteConfig/remoteConfigKeys';

type FeatureCondition = { remoteConfig: RemoteConfigKey<boolean>; roleConfig: FeaturePath };

/** What has to be switched on, and whom it is for, before a card of the settings is offered. */
export const featureConditions = {
  bankAccount: {
    remoteConfig: Keys.FEATURE_ENABLE_BANK_ACCOUNT_UPDATE_V2,
    roleConfig: 'bankAccountUpdate',
  },
  settlement: {
    remoteConfig: Keys.FEATURE_ENABLE_SETTLEMENTS_SETTINGS,
    roleConfig: 'settings.settlementBalance',
  },
  websiteAndAppDetails: {
    remoteConfig: Keys.FEATURE_ENABLE_WEBSITE_AND_APP_DETAILS,
    roleConfig: 'websiteAndAppDetails',
  },
  paymentGateway: {
    remoteConfig: Keys.FEATURE_ENABLE_PAYMENT_GATEWAY,
    roleConfig: 'paymentGateway.generateApiKeys',
  },
  webhooks: { remoteConfig: Keys.FEATURE_ENABLE_WEBHOOKS, roleConfig: 'webhooks' },
  balance: { remoteConfig: Keys.FEATURE_ENABLE_BALANCE, roleConfig: 'settings.balance' },
  credits: { remoteConfig: Keys.FEATURE_ENABLE_CREDITS, roleConfig: 'settings.credits' },
  feeBearer: { remoteConfig: Keys.FEATURE_ENABLE_FEE_BEARER, roleConfig: 'settings.feeBearer' },
  transactionLimits: {
    remoteConfig: Keys.FEATURE_ENABLE_TRANSACTION_LIMITS,
    roleConfig: 'settings.transactionLimits',
  },
  plReminders: {
    remoteConfig: Keys.FEATURE_ENABLE_PAYMENT_LINK_REMINDERS,
    roleConfig: 'settings.plReminders',
  },
  captureAndRefund: {
    remoteConfig: Keys.FEATURE_ENABLE_CAPTURE_AND_REFUND,
    roleConfig: 'settings.captureAndRefund',
  },
  failedPaymentRecovery: {
    remoteConfig: Keys.FEATURE_ENABLE_FAILED_PAYMENT_RECOVERY,
    roleConfig: 'settings.failedPaymentRecovery',
  },
  gst: { remoteConfig: Keys.FEATURE_ENABLE_GST_SETTINGS, roleConfig: 'settings.gst' },
  customerSupport: {
    remoteConfig: Keys.FEATURE_ENABLE_CUSTOMER_SUPPORT_SETTINGS,
    roleConfig: 'settings.customerSupport',
  },
  accountDetails: {
    remoteConfig: Keys.FEATURE_ENABLE_ACCOUNT_DETAILS_SETTINGS,
    roleConfig: 'settings.accountDetails',
  },
  manageTeam: {
    remoteConfig: Keys.FEATURE_ENABLE_MANAGE_TEAM_SETTINGS,
    roleConfig: 'settings.manageTeam',
  },
  businessDetails: {
    remoteConfig: Keys.FEATURE_ENABLE_BUSINESS_DETAILS_SETTING,
    roleConfig: 'businessDetails',
  },
  whatsApp: {
    remoteConfig: Keys.FEATURE_ENABLE_NOTIFICATION_SETTINGS,
    roleConfig: 'whatsAppNotification',
  },
  email: {
    remoteConfig: Keys.FEATURE_ENABLE_NOTIFICATION_SETTINGS,
    roleConfig: 'emailNotification',
  },
  phone: {
    remoteConfig: Keys.FEATURE_ENABLE_NOTIFICATION_SETTINGS,
    roleConfig: 'smsNotification',
  },
  flashCheckout: { remoteConfig: Keys.FEATURE_ENABLE_CHECKOUT, roleConfig: 'settings.checkout' },
} as const satisfies Record<string, FeatureCondition>;

export type FeatureConditionName = keyof typeof featureConditions;

type Rules = {
  isFeatureAllowed: MayUse;
  isSwitchedOn: (remoteKey: RemoteConfigKey<boolean>) => boolean;
};

const names = Object.keys(featureConditions) as FeatureConditionName[];

/** The conditions that hold for the user, the merchant and the country. */
export function filterAllowedSettings({ isFeatureAllowed, isSwitchedOn }: Rules) {
  return names.filter((name) => {
    const { remoteConfig, roleConfig } = featureConditions[name];
    return isSwitchedOn(remoteConfig) && isFeatureAllowed(roleConfig);
  });
}
