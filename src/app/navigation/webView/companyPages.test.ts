/*
 * Checks which addresses get the session's cookies and which pages count as the company's own,
 * look-alikes included: a host that merely begins with the right one, or a real address placed in
 * a query.
 */
import { expect, test } from 'vitest';
import { buildConfig } from '#/platform/buildConfig';

// Read while the module loads.
buildConfig.DASHBOARD_URL = 'https://dashboard.kestrane.example';
buildConfig.SECOND_BRAND_DASHBOARD_URL = 'https://dashboard.ondrel.example';
/**
 * Imported only after the assignments above; a static import would run before them, and the lists
 * of sites would be built from other addresses.
 */
const { isCompanyPage, needsSessionCookie } = await import('./companyPages');

// `/apple` is refused although it starts with `/app`, so comparing the beginnings of two strings
// wouldn't do.
test.each([
  ['https://dashboard.kestrane.example/app', true],
  ['https://dashboard.kestrane.example/app/reports?source=webview', true],
  ['https://dashboard.ondrel.example/anything', true],
  ['https://dashboard.kestrane.example/apple', false],
  ['https://dashboard.kestrane.example/', false],
  ['http://dashboard.kestrane.example/app', false],
  ['https://dashboard.kestrane.example.evil.example/app', false],
  ['https://evil.example/?https://dashboard.kestrane.example/app', false],
  ['https://dashboard.kestrane.example@evil.example/app', false],
  ['not an address', false],
])('%s gets the session’s cookies: %s', (url, isSent) => {
  expect(needsSessionCookie(url)).toBe(isSent);
});

test('messages count only from the company’s own pages', () => {
  expect(isCompanyPage('https://dashboard.kestrane.example')).toBe(true);
  expect(isCompanyPage('https://evil.example')).toBe(false);
});
