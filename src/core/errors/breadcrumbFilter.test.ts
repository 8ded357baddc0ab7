import { expect, test } from 'vitest';
import { filterSentryBreadcrumbs } from './breadcrumbFilter';

test.each([
  ['console', null],
  ['xhr', null],
  ['touchEvents', null],
  ['navigation', { category: 'navigation', message: 'Home' }],
  [undefined, { category: undefined, message: 'Home' }],
])('a breadcrumb of the category %s', (category, kept) => {
  expect(filterSentryBreadcrumbs({ category, message: 'Home' })).toEqual(kept);
});

test.each([
  [
    'registerEmail',
    { email: 'a@b.in', password: 'p', confirmPassword: 'p', captcha: 'c' },
    { email: 'a@b.in', password: 'XXXX', confirmPassword: 'XXXX', captcha: 'XXXX' },
  ],
  [
    'merchantActivationDetailsUpdate',
    { business: { name: 'Shop' }, step: 2 },
    { business: 'XXXX', step: 2 },
  ],
  ['loginTwoFactor', { code: '123456' }, { code: 'XXXX' }],
  [
    'merchantBankAccountUpdate',
    { accountNumber: 123, ifscCode: 'X' },
    { accountNumber: 'XXXX', ifscCode: 'XXXX' },
  ],
  ['RegisterFCMToken', { platform: 'IOS', fcmToken: 't' }, { platform: 'IOS', fcmToken: 'XXXX' }],
  ['aadhaarCaptchaVerify', { aadhaarNumber: '1' }, { aadhaarNumber: 'XXXX' }],
  ['anyOther', { code: 'IN', otp: null, token: [1] }, { code: 'IN', otp: 'XXXX', token: 'XXXX' }],
])('%s hides its secrets and keeps the rest', (operationName, variables, masked) => {
  const data = { operationName, variables: JSON.stringify(variables) };
  const kept = filterSentryBreadcrumbs({ category: 'graphql.mutation', data });
  expect(kept?.data).toEqual({ operationName, variables: JSON.stringify(masked) });
});

test.each(['{"password":"p"', '"password"', 'null'])(
  'variables that cannot be masked are dropped: %s',
  (variables) => {
    const breadcrumb = { category: 'graphql.query', data: { operationName: 'any', variables } };
    expect(filterSentryBreadcrumbs(breadcrumb)).toBeNull();
  },
);
