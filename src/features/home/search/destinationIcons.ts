/*
 * Maps each destination's id to the icon that its row in the search shows. The keys are also the
 * list of permitted ids: searchConfig types its ids by them, so a destination can't be added there
 * without an icon here. Several destinations share an icon, and the order of the entries has no
 * bearing on the order of the search.
 */
import { AtSignIcon } from '#/quarl/icons/AtSign';
import { BankAccountIcon } from '#/quarl/icons/BankAccount';
import { BellIcon } from '#/quarl/icons/Bell';
import { BriefcaseIcon } from '#/quarl/icons/Briefcase';
import { ClockIcon } from '#/quarl/icons/Clock';
import type { Icon } from '#/quarl/icons/drawIcon';
import { FileIcon } from '#/quarl/icons/File';
import { HelpCircleIcon } from '#/quarl/icons/HelpCircle';
import { InfoIcon } from '#/quarl/icons/Info';
import { MailIcon } from '#/quarl/icons/Mail';
import { PaymentButtonIcon } from '#/quarl/icons/PaymentButton';
import { PaymentLinkIcon } from '#/quarl/icons/PaymentLink';
import { PaymentPageIcon } from '#/quarl/icons/PaymentPage';
import { QrCodeIcon } from '#/quarl/icons/QrCode';
import { RupeeIcon } from '#/quarl/icons/Rupee';
import { SettingsIcon } from '#/quarl/icons/Settings';
import { SettlementIcon } from '#/quarl/icons/Settlement';
import { SubscriptionIcon } from '#/quarl/icons/Subscription';
import { TransactionsIcon } from '#/quarl/icons/Transactions';

/**
 * `satisfies` checks that each value is an icon but keeps the exact keys. Annotated as
 * Record<string, Icon>, the object would have plain strings as keys, and a misspelt id in the
 * search table would no longer fail to compile. The ids also form the translation keys, so
 * renaming one means changing the table and its texts along with it.
 */
export const destinationIcons = {
  bankDetails: BankAccountIcon,
  settlements: SettlementIcon,
  transaction: TransactionsIcon,
  paymentPage: PaymentPageIcon,
  reports: FileIcon,
  accountSettings: SettingsIcon,
  websiteAppDetails: SettingsIcon,
  apiKeys: InfoIcon,
  webhooks: SettingsIcon,
  contactDetails: SettingsIcon,
  accountDetails: SettingsIcon,
  businessDetails: BriefcaseIcon,
  gstDetails: BriefcaseIcon,
  customerSupport: HelpCircleIcon,
  manageTeam: BriefcaseIcon,
  balance: RupeeIcon,
  credits: RupeeIcon,
  reminders: ClockIcon,
  transactionLimit: RupeeIcon,
  feeBearer: RupeeIcon,
  captureRefundSetting: RupeeIcon,
  failedPaymentRecovery: SettingsIcon,
  emailNotifiation: MailIcon,
  smsNotification: BellIcon,
  whatsappNotification: BellIcon,
  paymentLinks: PaymentLinkIcon,
  paymentButton: PaymentButtonIcon,
  subscription: SubscriptionIcon,
  qrCode: QrCodeIcon,
  paymentHandle: AtSignIcon,
} as const satisfies Record<string, Icon>;
