import { PaymentsAndRefundsStandIn } from '#/app/navigation/notBuilt/FundsStandIns';
import { NotBuiltYet } from '#/app/navigation/notBuilt/NotBuiltYet';
import { Account } from '#/features/account/Account';
import { ReferAndEarn } from '#/features/home/referral/ReferAndEarn';
import { Feedback } from '#/features/rating/Feedback';
import { BankAccountAndSettlements } from '#/features/settings/bankAccount/BankAccountAndSettlements';
import { NotificationSettings } from '#/features/settings/notifications/NotificationSettings';
import { NotificationSettingsV2 } from '#/features/settings/notifications/NotificationSettingsV2';
import { Settings } from '#/features/settings/Settings';
import { SettingsV2 } from '#/features/settings/SettingsV2';
import type { ScreensOf } from './ScreensOf';

export const screens: ScreensOf<'settings'> = {
  Account,
  BankAccountAndSettlements,
  BusinessDetailsAndGstSettings: NotBuiltYet,
  CheckoutSettings: NotBuiltYet,
  Feedback,
  NotificationSettings,
  NotificationSettingsV2,
  PaymentsAndRefunds: PaymentsAndRefundsStandIn,
  ReferAndEarn,
  Settings,
  SettingsV2,
  WebsiteAndAppSettings: NotBuiltYet,
};
