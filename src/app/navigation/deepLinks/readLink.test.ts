/*
 * Pins down what the link readers return by comparing whole results, so an unexpected field with a
 * value fails too. Each table row pairs one address with its outcome, and the cases share no
 * state.
 */
import { expect, test } from 'vitest';
import { isAppsflyerUrl, readAppsflyerLink, readUrlLink } from './readLink';

// A repeated key keeps its last value (`a=1&a=2` gives '2'). An empty `actionType` stays empty;
// only an absent one becomes 'navigation'.
test.each([
  ['https://app.example/app/payments?a=1&a=2', '/app/payments', { a: '2' }, 'navigation'],
  ['tolvane:///app/payments?actionType=', '/app/payments', { actionType: '' }, ''],
  // After "//" comes the host, so this path is only "/payments".
  ['tolvane://app/payments', '/payments', {}, 'navigation'],
])('%s leads to %s', (url, deeplinkRoute, params, actionType) => {
  expect(readUrlLink(url)).toEqual({
    deeplinkRoute,
    params,
    actionType,
    deeplinkType: 'urlScheme',
  });
});

test('an unreadable address changes nothing', () => {
  expect(readUrlLink('not an address')).toEqual({});
});

test.each([
  ['https://app.example/app/payments?x=campaign', true],
  ['https://app.example/app/payments', false],
])('%s belongs to the attribution service: %s', (url, isTheirs) => {
  expect(isAppsflyerUrl(url)).toBe(isTheirs);
});

test('an attributed link keeps its own params and leaves the service’s out', () => {
  const data = { deep_link_value: '/app/refunds', campaign: 'diwali', media_source: 'x', tab: 'y' };
  expect(readAppsflyerLink(data)).toEqual({
    deeplinkRoute: '/app/refunds',
    campaign: 'diwali',
    actionType: undefined,
    deeplinkType: 'appsflyer',
    params: { tab: 'y' },
  });
  // Without `deep_link_value` there is no route, so even the campaign is dropped.
  expect(readAppsflyerLink({ campaign: 'diwali' })).toEqual({});
});
