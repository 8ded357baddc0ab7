/*
 * Checks the table of link routes without a browser: where a path leads, which params survive the
 * way, which web pages may open and which roles may follow each link. Most tests go through
 * follow, which joins the two steps that handleDeeplink takes, finding the route and then building
 * its target.
 */
import { expect, test } from 'vitest';
import { isFeatureAllowed } from '#/core/gates/isFeatureAllowed';
import { UserRolePaymentsEnum } from '#/graphql/generated/enums';
import { findLinkRoute, getLinkTarget, LINK_ROUTES, type LinkParams } from './linkRoutes';

/**
 * Uses the strict production rules unless told otherwise. An unknown path and a refused web page
 * both give undefined.
 */
function follow(path: string, params: LinkParams = {}, isProduction = true) {
  const route = findLinkRoute(path);
  return route && getLinkTarget(route, params, isProduction);
}

/**
 * The target of screens that Home opens after loading: the route name sits two levels deep, for
 * the Home screen inside the Home navigator.
 */
const home = (deeplinkRouteName: string) => ({
  name: 'Home',
  params: { screen: 'Home', params: { deeplinkRouteName } },
});

// Paths match by their beginning and the first match wins: "/app/paymentlinks/123" misses the
// "/new" entry and falls to the list. A selectedTab from the link replaces the route's own, and
// the activation form keeps only tab, so y is dropped. Upper case doesn't match.
test.each<[string, LinkParams, object | undefined]>([
  ['/app/paymentlinks/new', {}, { name: 'PaymentLinkCreate', params: {} }],
  ['/app/paymentlinks/123', {}, { name: 'PaymentLinkList', params: {} }],
  ['/app/payments', {}, { name: 'LogsView', params: { selectedTab: 'payments' } }],
  [
    '/app/payments',
    { selectedTab: 'settlements' },
    { name: 'LogsView', params: { selectedTab: 'settlements' } },
  ],
  ['/app/activation', { tab: 'X', y: '1' }, { name: 'ActivationTabs', params: { tab: 'X' } }],
  ['/app/activation', {}, home('ActivationTabs')],
  ['/app/keys', {}, home('WebsiteAndAppVerification')],
  ['/app/products', {}, { name: 'Home', params: { deeplinkRouteName: 'Products' } }],
  ['/APP/dashboard', {}, undefined],
  ['/elsewhere', {}, undefined],
])('%s with %o leads to %o', (path, params, target) => {
  expect(follow(path, params)).toEqual(target);
});

// The amount goes because it isn't a string, the next three because their names are on the
// internal list; title is neither and stays.
test('a link can hand screens only texts, and none by which screens trust each other', () => {
  const params = {
    amount: { value: 1 },
    paymentLinkDetails: 'x',
    bankAccountUpdateVerificationStatus: 'SUCCESS',
    screen: 'Settings',
    title: 'kept',
  };
  expect(follow('/app/paymentlinks/new', params)?.params).toEqual({ title: 'kept' });
});

test('a link can’t give a foreign page a title', () => {
  const params = { url: 'https://elsewhere.example', title: 'Kestrane', from: 'Home' };
  expect(follow('/webview', params)).toEqual({ name: 'WebView', params: { url: params.url } });
});

// The second address really points to elsewhere.example, since what stands before the @ is a user
// name. Plain http passes only outside production, and "/docs" fails because it doesn't parse
// without a base. The headerConfig never gets through, even for a page that opens.
test.each([
  ['https://kestrane.example/docs', true, true],
  ['https://kestrane.example@elsewhere.example/docs', true, false],
  ['http://kestrane.example/docs', true, false],
  ['http://localhost/docs', false, true],
  ['javascript:alert(1)', false, false],
  ['data:text/html,hi', false, false],
  ['/docs', false, false],
  ['', false, false],
])('web page "%s" (production: %s) opens: %s', (url, isProduction, opens) => {
  const target = follow('/webview', { url, headerConfig: '{}' }, isProduction);
  expect(target).toEqual(opens ? { name: 'WebView', params: { url } } : undefined);
});

/**
 * Joined in the enum's order, as the test below joins its roles. The keys written out by hand must
 * keep that order too, or equal sets of roles would compare as different.
 */
const EVERYBODY = Object.values(UserRolePaymentsEnum).join(' ');

/**
 * The last group is open to every role, since its screens themselves leave out what a role may not
 * see.
 */
const PATHS_BY_ROLES = {
  'ADMIN FINANCE MANAGER OWNER': ['/app/activation', '/needsclarification'],
  'ADMIN FINANCE MANAGER OPERATIONS OWNER': ['/merchantreferral'],
  'ADMIN MANAGER OPERATIONS OWNER SELLER_APP': ['/app/paymentlinks/new'],
  'ADMIN FINANCE MANAGER OPERATIONS OWNER SUPPORT': [
    '/app/settlements',
    '/app/payments',
    '/app/analytics',
    '/app/refunds',
    '/app/failedPayments',
  ],
  [EVERYBODY]: [
    '/app/dashboard',
    '/app/paymentlinks',
    '/app/kestraneassist',
    '/app/keys',
    '/signin',
    '/signup',
    '/webview',
    '/app/profile',
    '/rating',
    '/app/transactions',
    '/app/products',
    '/app/settings',
  ],
};

test('each link leads on those only who may see what it opens', () => {
  const expected = Object.entries(PATHS_BY_ROLES).flatMap(([roles, paths]) =>
    paths.map((path) => [path, roles]),
  );
  const followers = LINK_ROUTES.map(({ path, feature }) => {
    // Mirrors the check in handleDeeplink: a route without a feature is open to every role. The
    // merchant counts as activated throughout, so only the role makes a difference.
    const mayFollow = (role: UserRolePaymentsEnum) =>
      !feature || isFeatureAllowed(feature, role, 'ACTIVATED');
    return [path, Object.values(UserRolePaymentsEnum).filter(mayFollow).join(' ')];
  });
  // Compares by path, so the order of the routes doesn't matter, but a new route fails here until
  // it is listed under its roles.
  expect(Object.fromEntries(followers)).toEqual(Object.fromEntries(expected));
});
