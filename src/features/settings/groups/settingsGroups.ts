import type { TextKey } from '#/i18n/TextKey';
import type { OldIcon } from '#/quarl/icons/drawIcon';
import RouteNames from '#/routes/RouteNames';
import type { RouteParams } from '#/routes/RouteParams';
import type { FeatureConditionName } from './featureConditions';
import { SettingsGroupIcons } from './SettingsGroupIcons';

export type SettingsGroup = {
  id: string;
  title: TextKey;
  subTitle: TextKey;
  icon: OldIcon;
  navigateTo: keyof RouteParams;
  /** The group is offered while one of them holds. */
  featureConditions: readonly FeatureConditionName[];
};

export const settingsGroups = [
  {
    id: 'bankAccountAndSettlements',
    title: 'settingsV2.bankAccountAndSettlementsTitle',
    subTitle: 'settingsV2.bankAccountAndSettlementsSubTitle',
    icon: SettingsGroupIcons.BankAccount,
    navigateTo: RouteNames.BANK_ACCOUNT_AND_SETTLEMENTS,
    featureConditions: ['bankAccount', 'settlement'],
  },
  {
    id: 'paymentGatewayAndWebhooks',
    title: 'settingsV2.websiteAndAppTitle',
    subTitle: 'settingsV2.websiteAndAppSubTitle',
    icon: SettingsGroupIcons.WebsiteAndApp,
    navigateTo: RouteNames.WEBSITE_AND_APP_SETTINGS,
    featureConditions: ['websiteAndAppDetails', 'paymentGateway', 'webhooks'],
  },
  {
    id: 'paymentsAndRefund',
    title: 'settingsV2.paymentsAndRefundsTitle',
    subTitle: 'settingsV2.paymentsAndRefundsSubTitle',
    icon: SettingsGroupIcons.PaymentAndRefund,
    navigateTo: RouteNames.PAYMENTS_AND_REFUNDS,
    featureConditions: [
      'balance',
      'credits',
      'feeBearer',
      'transactionLimits',
      'plReminders',
      'captureAndRefund',
      'failedPaymentRecovery',
    ],
  },
  {
    id: 'businessDetailsAndGst',
    title: 'settingsV2.businessAndGstTitle',
    subTitle: 'settingsV2.businessAndGstSubTitle',
    icon: SettingsGroupIcons.Business,
    navigateTo: RouteNames.BUSINESS_DETAILS_AND_GST_SETTINGS,
    featureConditions: [
      'gst',
      'customerSupport',
      'accountDetails',
      'manageTeam',
      'businessDetails',
    ],
  },
  {
    id: 'notifications',
    title: 'settingsV2.notificationTitle',
    subTitle: 'settingsV2.notificationSubTitle',
    icon: SettingsGroupIcons.Notifications,
    navigateTo: RouteNames.NOTIFICATION_SETTINGS_V2,
    featureConditions: ['whatsApp', 'email', 'phone'],
  },
  {
    id: 'checkout',
    title: 'settingsV2.checkoutTitle',
    subTitle: 'settingsV2.checkoutSubTitle',
    icon: SettingsGroupIcons.Checkout,
    navigateTo: RouteNames.CHECKOUT_SETTINGS,
    featureConditions: ['flashCheckout'],
  },
] as const satisfies SettingsGroup[];
