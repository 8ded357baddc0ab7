/*
 * Maps the route names of the settings group to their components, together with the account,
 * feedback and referral screens, which live in other feature folders. Settings and
 * NotificationSettings stand beside their V2 screens under separate route names, so the choice
 * between them falls to whoever navigates, not to this map.
 */
import { Account } from '#/features/account/Account';
import { ReferAndEarn } from '#/features/home/referral/ReferAndEarn';
import { Feedback } from '#/features/rating/Feedback';
import { BankAccountAndSettlements } from '#/features/settings/bankAccount/BankAccountAndSettlements';
import { BusinessDetailsAndGstSettings } from '#/features/settings/business/BusinessDetailsAndGstSettings';
import { CheckoutSettings } from '#/features/settings/checkout/CheckoutSettings';
import { NotificationSettings } from '#/features/settings/notifications/NotificationSettings';
import { NotificationSettingsV2 } from '#/features/settings/notifications/NotificationSettingsV2';
import { PaymentsAndRefunds } from '#/features/settings/payments/PaymentsAndRefunds';
import { Settings } from '#/features/settings/Settings';
import { SettingsV2 } from '#/features/settings/SettingsV2';
import { WebsiteAndAppSettings } from '#/features/settings/websiteAndApp/WebsiteAndAppSettings';
import type { ScreensOf } from './ScreensOf';

/**
 * Each key is both a component's name and a route's name, so the two have to be renamed together.
 */
export const screens: ScreensOf<'settings'> = {
  Account,
  BankAccountAndSettlements,
  BusinessDetailsAndGstSettings,
  CheckoutSettings,
  Feedback,
  NotificationSettings,
  NotificationSettingsV2,
  PaymentsAndRefunds,
  ReferAndEarn,
  Settings,
  SettingsV2,
  WebsiteAndAppSettings,
};
