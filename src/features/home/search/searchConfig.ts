/*
 * Holds the table of everything the search can lead to, and completes each row with its texts and
 * a popular mark. A row states by hand only its id, its route and the conditions under which it is
 * offered; title, keywords and tab are looked up by the id. Nothing is filtered here:
 * listDestinations applies the gates and switches, findDestinations matches titles and keywords,
 * and QuickAction opens the route. The order of the rows matters, as it decides both what counts
 * as popular and how the unfiltered list reads.
 */
import type { FeaturePath } from '#/core/gates/featureGateConfig';
import { type RemoteConfigKey, RemoteConfigKeys } from '#/core/remoteConfig/remoteConfigKeys';
import {
  PAYMENT_BUTTON_URL,
  PAYMENT_PAGES_URL,
  REPORTS_URL,
  SUBSCRIPTIONS_URL,
} from '#/core/urls/urls';
import i18n from '#/i18n/i18n';
import RouteNames from '#/routes/RouteNames';
import type { RouteParams } from '#/routes/RouteParams';
import { SettingCardsEnum } from '#/shared/settingsCards/SettingCardsEnum';
import type { destinationIcons } from './destinationIcons';

/** Any screen, with what it is opened with. */
type Target = {
  /**
   * Makes one shape for each screen, and the index at the end joins them into a union. Each screen
   * is thereby tied to its own params. Where these may be undefined they can be left out, as for
   * SETTINGS_V2 below; otherwise a row without them doesn't compile.
   */
  [Screen in keyof RouteParams]: undefined extends RouteParams[Screen]
    ? { screen: Screen; params?: RouteParams[Screen] }
    : { screen: Screen; params: RouteParams[Screen] };
}[keyof RouteParams];

/**
 * The part of an entry that is written by hand in the table.
 */
type Destination = {
  /**
   * Picks the icon, forms the translation keys and serves as the React key in the lists, so no two
   * rows may share one.
   */
  id: keyof typeof destinationIcons;
  /**
   * Several rows may open the same screen and differ only in params: settlements and transaction
   * both open TRANSACTIONS, each on its own tab.
   */
  route: Target;
  /** Rules out people, merchants and countries. */
  featureGate?: FeaturePath;
  /**
   * A remote switch, limited to keys with a boolean value. A row with both a gate and a switch
   * needs both to pass; a row with neither, such as accountSettings, is offered to everybody.
   */
  featureFlag?: RemoteConfigKey<boolean>;
};

/** Something that the search finds, and where it is. */
export type SearchConfigEntry = Destination & {
  /**
   * Shown in the row, searched along with the keywords, and reported to analytics when the row is
   * pressed.
   */
  title: string;
  /** What else people may call it; never shown. */
  keywords: string;
  /** The section of the app that it belongs to, if any. */
  tab: string;
  /**
   * Set by the place in the whole table, before anything is filtered out. Somebody who may not
   * open one of these sees a shorter list; no later entry moves up to fill the gap.
   */
  isPopular: boolean;
};

/**
 * Covers the rows from bankDetails to reports. A new row put among them pushes reports out of the
 * popular list.
 */
const POPULAR_COUNT = 5;

/** All that the search can find, what most people look for first. Each country has its own dashboard. */
export function getSearchConfig(dashboardUrl: string): SearchConfigEntry[] {
  // Builds the params for a web page inside the app. Base and path are joined as they are, with
  // nothing put between them. The title given here goes to the page and is separate from the title
  // that the search shows. `as const` keeps values such as 'Search' as literals instead of
  // widening them to string.
  const openPage = (path: string, title: string) =>
    ({
      url: `${dashboardUrl}${path}`,
      title,
      from: 'Search',
      headerConfig: { isTitleFixed: true, isUrlVisible: false },
    }) as const;

  // `as const` keeps each id as a literal, from which the translation keys below are formed, while
  // `satisfies` still checks every row against Destination. Rows may share a switch and yet differ
  // in their gate: the email, SMS and WhatsApp rows open the same screen under one switch, but
  // each has a gate of its own.
  const destinations = [
    {
      id: 'bankDetails',
      route: { screen: RouteNames.BANK_ACCOUNT_AND_SETTLEMENTS },
      featureGate: 'bankAccountUpdate',
      featureFlag: RemoteConfigKeys.FEATURE_ENABLE_BANK_ACCOUNT_UPDATE_V2,
    },
    {
      id: 'settlements',
      route: { screen: RouteNames.TRANSACTIONS, params: { tab: 'settlements' } },
      featureGate: 'bottomTabs.transactions',
    },
    {
      id: 'transaction',
      route: { screen: RouteNames.TRANSACTIONS, params: { tab: 'payments' } },
      featureGate: 'bottomTabs.transactions',
    },
    {
      id: 'paymentPage',
      route: {
        screen: RouteNames.PAYMENT_PAGES_WEBVIEW,
        params: openPage(PAYMENT_PAGES_URL, i18n.t('products.ppTitle')),
      },
    },
    {
      id: 'reports',
      route: { screen: RouteNames.WEBVIEW, params: openPage(REPORTS_URL, 'Reports') },
      featureGate: 'reports',
      featureFlag: RemoteConfigKeys.FEATURE_ENABLE_REPORTS,
    },
    { id: 'accountSettings', route: { screen: RouteNames.SETTINGS_V2 } },
    {
      id: 'websiteAppDetails',
      route: { screen: RouteNames.WEBSITE_AND_APP_SETTINGS },
      featureGate: 'websiteAndAppDetails',
      featureFlag: RemoteConfigKeys.FEATURE_ENABLE_WEBSITE_AND_APP_DETAILS,
    },
    {
      id: 'apiKeys',
      route: { screen: RouteNames.KESTRANE_ASSIST },
      featureGate: 'paymentGateway.generateApiKeys',
    },
    {
      id: 'webhooks',
      route: {
        screen: RouteNames.WEBSITE_AND_APP_SETTINGS,
        params: { scrollToCard: SettingCardsEnum.WEBHOOKS },
      },
      featureGate: 'webhooks',
      featureFlag: RemoteConfigKeys.FEATURE_ENABLE_WEBHOOKS,
    },
    {
      id: 'contactDetails',
      route: { screen: RouteNames.SETTINGS_V2 },
      featureGate: 'settings.customerSupport',
      featureFlag: RemoteConfigKeys.FEATURE_ENABLE_CUSTOMER_SUPPORT_SETTINGS,
    },
    {
      id: 'accountDetails',
      route: {
        screen: RouteNames.BUSINESS_DETAILS_AND_GST_SETTINGS,
        params: { scrollToCard: SettingCardsEnum.ACCOUNT_DETAILS_CARD },
      },
      featureGate: 'settings.accountDetails',
      featureFlag: RemoteConfigKeys.FEATURE_ENABLE_ACCOUNT_DETAILS_SETTINGS,
    },
    {
      id: 'businessDetails',
      route: { screen: RouteNames.BUSINESS_DETAILS_AND_GST_SETTINGS },
      featureGate: 'businessDetails',
      featureFlag: RemoteConfigKeys.FEATURE_ENABLE_BUSINESS_DETAILS_SETTING,
    },
    {
      id: 'gstDetails',
      route: { screen: RouteNames.BUSINESS_DETAILS_AND_GST_SETTINGS },
      featureGate: 'settings.gst',
      featureFlag: RemoteConfigKeys.FEATURE_ENABLE_GST_SETTINGS,
    },
    {
      id: 'customerSupport',
      route: {
        screen: RouteNames.BUSINESS_DETAILS_AND_GST_SETTINGS,
        params: { scrollToCard: SettingCardsEnum.CUSTOMER_SUPPORT },
      },
      featureGate: 'settings.customerSupport',
      featureFlag: RemoteConfigKeys.FEATURE_ENABLE_CUSTOMER_SUPPORT_SETTINGS,
    },
    {
      id: 'manageTeam',
      route: {
        screen: RouteNames.BUSINESS_DETAILS_AND_GST_SETTINGS,
        params: { scrollToCard: SettingCardsEnum.MANAGE_TEAM },
      },
      featureGate: 'settings.manageTeam',
      featureFlag: RemoteConfigKeys.FEATURE_ENABLE_MANAGE_TEAM_SETTINGS,
    },
    {
      id: 'balance',
      route: { screen: RouteNames.PAYMENTS_AND_REFUNDS },
      featureGate: 'settings.balance',
      featureFlag: RemoteConfigKeys.FEATURE_ENABLE_BALANCE,
    },
    {
      id: 'credits',
      route: {
        screen: RouteNames.PAYMENTS_AND_REFUNDS,
        params: { scrollToCard: SettingCardsEnum.CREDITS },
      },
      featureGate: 'settings.credits',
      featureFlag: RemoteConfigKeys.FEATURE_ENABLE_CREDITS,
    },
    {
      id: 'reminders',
      route: {
        screen: RouteNames.PAYMENTS_AND_REFUNDS,
        params: { scrollToCard: SettingCardsEnum.PL_REMINDERS },
      },
      featureGate: 'settings.plReminders',
      featureFlag: RemoteConfigKeys.FEATURE_ENABLE_PAYMENT_LINK_REMINDERS,
    },
    {
      id: 'transactionLimit',
      route: {
        screen: RouteNames.PAYMENTS_AND_REFUNDS,
        params: { scrollToCard: SettingCardsEnum.TRANSACTION_LIMIT },
      },
      featureGate: 'settings.transactionLimits',
      featureFlag: RemoteConfigKeys.FEATURE_ENABLE_TRANSACTION_LIMITS,
    },
    {
      id: 'feeBearer',
      route: {
        screen: RouteNames.PAYMENTS_AND_REFUNDS,
        params: { scrollToCard: SettingCardsEnum.FEE_BEARER },
      },
      featureGate: 'settings.feeBearer',
      featureFlag: RemoteConfigKeys.FEATURE_ENABLE_FEE_BEARER,
    },
    {
      id: 'captureRefundSetting',
      route: {
        screen: RouteNames.PAYMENTS_AND_REFUNDS,
        params: { scrollToCard: SettingCardsEnum.CAPTURE_AND_REFUND },
      },
      featureGate: 'settings.captureAndRefund',
      featureFlag: RemoteConfigKeys.FEATURE_ENABLE_CAPTURE_AND_REFUND,
    },
    {
      id: 'failedPaymentRecovery',
      route: {
        screen: RouteNames.PAYMENTS_AND_REFUNDS,
        params: { scrollToCard: SettingCardsEnum.FAILED_PAYMENT },
      },
      featureGate: 'settings.failedPaymentRecovery',
      featureFlag: RemoteConfigKeys.FEATURE_ENABLE_FAILED_PAYMENT_RECOVERY,
    },
    {
      id: 'emailNotifiation',
      route: { screen: RouteNames.NOTIFICATION_SETTINGS_V2 },
      featureGate: 'emailNotification',
      featureFlag: RemoteConfigKeys.FEATURE_ENABLE_NOTIFICATION_SETTINGS,
    },
    {
      id: 'smsNotification',
      route: { screen: RouteNames.NOTIFICATION_SETTINGS_V2 },
      featureGate: 'smsNotification',
      featureFlag: RemoteConfigKeys.FEATURE_ENABLE_NOTIFICATION_SETTINGS,
    },
    {
      id: 'whatsappNotification',
      route: { screen: RouteNames.NOTIFICATION_SETTINGS_V2 },
      featureGate: 'whatsAppNotification',
      featureFlag: RemoteConfigKeys.FEATURE_ENABLE_NOTIFICATION_SETTINGS,
    },
    {
      id: 'paymentLinks',
      route: { screen: RouteNames.PAYMENT_LINK_CREATE },
      featureGate: 'paymentLink.create',
    },
    {
      id: 'paymentButton',
      route: {
        screen: RouteNames.WEBVIEW,
        params: openPage(PAYMENT_BUTTON_URL, i18n.t('products.paymentButtonTitle')),
      },
      featureGate: 'paymentButtons',
      featureFlag: RemoteConfigKeys.FEATURE_ENABLE_PAYMENT_BUTTON,
    },
    {
      id: 'subscription',
      route: { screen: RouteNames.WEBVIEW, params: openPage(SUBSCRIPTIONS_URL, 'Subscriptions') },
      featureGate: 'subscriptions',
      featureFlag: RemoteConfigKeys.FEATURE_ENABLE_SUBSCRIPTIONS,
    },
    {
      id: 'qrCode',
      route: { screen: RouteNames.QR_CODES },
      featureGate: 'qrCodes',
      featureFlag: RemoteConfigKeys.FEATURE_ENABLE_QR_CODE,
    },
    {
      id: 'paymentHandle',
      route: { screen: RouteNames.HOME },
      featureGate: 'paymentHandle',
      featureFlag: RemoteConfigKeys.FEATURE_ENABLE_PAYMENT_HANDLE_V1,
    },
  ] as const satisfies readonly Destination[];

  // Positions 0 to 4 become popular, and accountSettings at 5 is the first that doesn't. The
  // settlements row, for example, takes its title from search.settlements.title. The texts are
  // looked up on each call and not once on loading, so they come in the language set at that time.
  // An empty tab text leaves the row without a badge.
  return destinations.map((destination, position) => ({
    ...destination,
    isPopular: position < POPULAR_COUNT,
    title: i18n.t(`search.${destination.id}.title`),
    keywords: i18n.t(`search.${destination.id}.keywords`),
    tab: i18n.t(`search.${destination.id}.tab`),
  }));
}
