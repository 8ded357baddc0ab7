/*
 * Pins which country gets which base address: 'MY' has its own for the dashboard and for 'other'
 * and shares the rest with India, while an unlisted country such as 'SG', or none, gets India's.
 */
import { expect, test } from 'vitest';
import { getWebviewBaseUrl, type WebviewBaseUrlEnum } from './webviewBaseUrl';

test.each<[string | undefined, WebviewBaseUrlEnum, string]>([
  ['IN', 'merchantDashboard', '/dashboard'],
  ['MY', 'merchantDashboard', '/ondrel-dashboard'],
  ['SG', 'merchantDashboard', '/dashboard'],
  [undefined, 'merchantDashboard', '/dashboard'],
  ['MY', 'knowledgeBase', '/knowledge-base'],
  ['MY', 'websiteUrl', '/website'],
  ['IN', 'other', '/website'],
  ['MY', 'other', '/ondrel-website/s'],
])('in %s the base "%s" is %s', (country, kind, address) => {
  expect(getWebviewBaseUrl(country, kind)).toBe(address);
});
