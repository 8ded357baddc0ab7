/*
 * Tests which destinations a person is offered and which of them a term finds, against the real
 * table, gates and texts. Only the remote switches are replaced, and the spy is undone after each
 * test so that none leaks into the next.
 */
import '#/i18n/laterTexts';
import { afterEach, expect, test, vi } from 'vitest';
import { RemoteConfig } from '#/core/remoteConfig/RemoteConfig';
import type { MerchantActivationStatusEnum, UserRolePaymentsEnum } from '#/graphql/generated/enums';
import { findDestinations, listDestinations } from './destinations';

afterEach(() => vi.restoreAllMocks());

/**
 * Turns on the named switches and no others; 'all' turns on every one.
 */
const switchOn = (...keys: string[]) =>
  vi
    .spyOn(RemoteConfig, 'getValue')
    .mockImplementation(({ key }) => (keys.includes('all') || keys.includes(key)) as never);

const ids = (entries: readonly { id: string }[]) => entries.map(({ id }) => id);

test('a search leads to what a word, a part of one, or another word for it names', () => {
  switchOn('feature_enable_bank_account_update_v2');
  const destinations = listDestinations('OWNER', 'ACTIVATED', 'IN');
  const find = (term: string) => ids(findDestinations(term, destinations));

  // The bank account entry sits behind the switch set above and would be missing without it.
  expect(find('bank')).toEqual(['bankDetails']);
  expect(find('  Payout ')[0]).toBe('settlements');
  expect(find('key api')[0]).toBe('apiKeys');
  // The letters need only appear in order, not side by side.
  expect(find('stgs')).toContain('accountSettings');
  expect(find('xyzzy')).toEqual([]);
  // Blanks alone get past the check for an empty term, so here the matcher itself has to find
  // nothing.
  expect(find('   ')).toEqual([]);
  expect(find('')).toEqual([]);
});

// Five entries are marked popular, but bankDetails and reports need a switch. paymentPage has
// neither gate nor switch, so it is left even for somebody without a role.
test.each<
  [UserRolePaymentsEnum | undefined, MerchantActivationStatusEnum | null | undefined, string[]]
>([
  ['OWNER', 'ACTIVATED', ['settlements', 'transaction', 'paymentPage']],
  ['SELLER_APP', 'ACTIVATED', ['paymentPage']],
  [undefined, undefined, ['paymentPage']],
])('with all switches off, role %s at a shop that is %s sees %o', (role, status, popular) => {
  const destinations = listDestinations(role, status, 'IN');
  expect(ids(destinations.filter(({ isPopular }) => isPopular))).toEqual(popular);
});

// Of the three ids compared, only qrCode has a switch. With that on, the gates alone make the
// difference between the rows.
test.each<[UserRolePaymentsEnum, MerchantActivationStatusEnum | null, string[]]>([
  ['OWNER', 'ACTIVATED', ['apiKeys', 'paymentLinks', 'qrCode']],
  ['MANAGER', 'ACTIVATED', ['paymentLinks', 'qrCode']],
  ['MANAGER', null, ['qrCode']],
  ['FINANCE', 'ACTIVATED', ['qrCode']],
  ['SELLER_APP', 'ACTIVATED', ['paymentLinks']],
])('role %s at a shop that is %s is led only to where it may go: %o', (role, status, offered) => {
  switchOn('feature_enable_qr_code');
  const all = ids(listDestinations(role, status, 'IN'));
  expect(all.filter((id) => ['apiKeys', 'paymentLinks', 'qrCode'].includes(id))).toEqual(offered);
});

test('each country has its own destinations and its own dashboard', () => {
  switchOn('all');
  const indian = listDestinations('OWNER', 'ACTIVATED', 'IN');
  const malaysian = listDestinations('OWNER', 'ACTIVATED', 'MY');

  // Counted as a set, so that an id used twice would make the number fall short.
  expect(new Set(ids(indian)).size).toBe(30);
  expect(ids(indian).filter((id) => !ids(malaysian).includes(id))).toEqual([
    'gstDetails',
    'credits',
    'qrCode',
    'paymentHandle',
  ]);
  // Only entries that open a web page carry a url: paymentPage, reports, paymentButton and
  // subscription. The others add nothing to the list.
  const getPages = (destinations: typeof indian) =>
    destinations.flatMap(({ route }) =>
      route.params && 'url' in route.params ? route.params.url : [],
    );
  expect(getPages(indian)).toHaveLength(4);
  expect(getPages(indian)[0]).toBe('/dashboard/app/paymentpages?source=webview');
  expect(getPages(malaysian)[0]).toBe('/ondrel-dashboard/app/paymentpages?source=webview');
});
