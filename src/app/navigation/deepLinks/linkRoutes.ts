import { isCompanyPage } from '#/app/navigation/webView/companyPages';
import type { FeaturePath } from '#/core/gates/featureGateConfig';
import RouteNames, { type RouteName } from '#/routes/RouteNames';

export type LinkParams = Readonly<Record<string, unknown>>;

type LinkRoute = {
  path: string;
  name: RouteName;
  params?: Record<string, string>;
  /**
   * The feature that the user must be allowed to use. Routes to the tabs and to Home check that
   * themselves.
   */
  feature?: FeaturePath;
};

/** The first path that a link begins with decides where it leads. */
export const LINK_ROUTES: readonly LinkRoute[] = [
  { path: '/app/dashboard', name: RouteNames.HOME },
  {
    path: '/app/paymentlinks/new',
    name: RouteNames.PAYMENT_LINK_CREATE,
    feature: 'paymentLink.create',
  },
  { path: '/app/paymentlinks', name: RouteNames.PAYMENT_LINK_LIST },
  {
    path: '/app/settlements',
    name: RouteNames.LOGS_VIEW,
    params: { selectedTab: 'settlements' },
    feature: 'bottomTabs.transactions',
  },
  {
    path: '/app/payments',
    name: RouteNames.LOGS_VIEW,
    params: { selectedTab: 'payments' },
    feature: 'bottomTabs.transactions',
  },
  { path: '/app/activation', name: RouteNames.ACTIVATION_TABS, feature: 'activationForm' },
  { path: '/app/kestraneassist', name: RouteNames.KESTRANE_ASSIST },
  { path: '/app/keys', name: RouteNames.WEBSITE_AND_APP_VERIFICATION },
  { path: '/signin', name: RouteNames.LOGIN },
  { path: '/signup', name: RouteNames.SIGNUP },
  { path: '/webview', name: RouteNames.WEBVIEW },
  { path: '/app/profile', name: RouteNames.ACCOUNT },
  { path: '/app/analytics', name: RouteNames.ANALYTICS, feature: 'bottomTabs.transactions' },
  { path: '/rating', name: RouteNames.FEEDBACK },
  { path: '/needsclarification', name: RouteNames.NEEDS_CLARIFICATION, feature: 'activationForm' },
  { path: '/merchantreferral', name: RouteNames.REFER_AND_EARN, feature: 'm2mReferral' },
  { path: '/app/transactions', name: RouteNames.TRANSACTIONS },
  { path: '/app/products', name: RouteNames.PRODUCTS },
  { path: '/app/settings', name: RouteNames.SETTINGS },
  { path: '/app/refunds', name: RouteNames.REFUNDS, feature: 'bottomTabs.transactions' },
  {
    path: '/app/failedPayments',
    name: RouteNames.FAILED_PAYMENTS,
    feature: 'bottomTabs.transactions',
  },
];

/**
 * Params by which screens pass records, outcomes and navigation to each other. From
 * outside they would let anyone fake what the server has not said.
 */
const INTERNAL_PARAMS = [
  'paymentLinkDetails',
  'bankAccountUpdateVerificationStatus',
  'headerConfig',
  'screen',
  'params',
];

function keepSafeParams(params: LinkParams) {
  return Object.fromEntries(
    Object.entries(params).filter(
      (entry): entry is [string, string] =>
        typeof entry[1] === 'string' && !INTERNAL_PARAMS.includes(entry[0]),
    ),
  );
}

function isWebPage(url: string, isProduction: boolean) {
  if (!URL.canParse(url)) return false;
  const { protocol, username, password } = new URL(url);
  // "https://kestrane.example@elsewhere.example" would pass for the company's in the address line.
  if (username || password) return false;
  return protocol === 'https:' || (protocol === 'http:' && !isProduction);
}

type LinkTarget = { name: RouteName; params: Record<string, unknown> };

/** Some screens need the merchant's record first, so Home opens them once it has loaded. */
function throughHome(deeplinkRouteName: RouteName): LinkTarget {
  return {
    name: RouteNames.HOME,
    params: { screen: RouteNames.HOME, params: { deeplinkRouteName } },
  };
}

export function findLinkRoute(path: string) {
  return LINK_ROUTES.find((route) => path.startsWith(route.path));
}

/** The route and params for a matched link, or nothing for a web page that a link may not open. */
export function getLinkTarget(
  { name, params: fixedParams }: LinkRoute,
  linkParams: LinkParams,
  isProduction: boolean,
): LinkTarget | undefined {
  const params = { ...fixedParams, ...keepSafeParams(linkParams) };
  switch (name) {
    case RouteNames.ACTIVATION_TABS:
      return params.tab ? { name, params: { tab: params.tab } } : throughHome(name);
    case RouteNames.KESTRANE_ASSIST:
    case RouteNames.WEBSITE_AND_APP_VERIFICATION:
      return throughHome(name);
    case RouteNames.TRANSACTIONS:
    case RouteNames.PRODUCTS:
      return { name: RouteNames.HOME, params: { deeplinkRouteName: name } };
    case RouteNames.WEBVIEW:
      if (!params.url || !isWebPage(params.url, isProduction)) return undefined;
      // A link may not dress a foreign page as one of the company's.
      return { name, params: isCompanyPage(params.url) ? params : { url: params.url } };
    default:
      return { name, params };
  }
}
