/*
 * Checks which breadcrumbs are dropped, which pass unchanged, and what is masked in the variables
 * of GraphQL ones.
 */
import { expect, test } from 'vitest';
import { filterSentryBreadcrumbs } from './breadcrumbFilter';

// A breadcrumb without a category is kept, since only the listed categories are dropped.
test.each([
  ['console', null],
  ['xhr', null],
  ['touchEvents', null],
  ['navigation', { category: 'navigation', message: 'Home' }],
  [undefined, { category: undefined, message: 'Home' }],
])('a breadcrumb of the category %s', (category, kept) => {
  expect(filterSentryBreadcrumbs({ category, message: 'Home' })).toEqual(kept);
});

// The last word of a name decides: `smsCode` is masked, while `captchaMode` and the single word
// `pincode` are kept. `business` and `beneficiaryName` are masked only for their own mutations,
// and `gstinCertificate` because its value is a file with a `uri`. A masked value loses its type
// too, be it null, a number or a list.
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
    { accountNumber: 123, beneficiaryName: 'Asha', isSyncOnly: true },
    { accountNumber: 'XXXX', beneficiaryName: 'XXXX', isSyncOnly: true },
  ],
  [
    'merchantGstinUpdate',
    { gstin: '29ABCDE1234F1Z5', gstinCertificate: { uri: 'blob:1#Asha.pdf', name: 'Asha.pdf' } },
    { gstin: 'XXXX', gstinCertificate: 'XXXX' },
  ],
  ['RegisterFCMToken', { platform: 'IOS', fcmToken: 't' }, { platform: 'IOS', fcmToken: 'XXXX' }],
  ['aadhaarCaptchaVerify', { aadhaarNumber: '1' }, { aadhaarNumber: 'XXXX' }],
  [
    'anyOther',
    { pincode: 560038, captchaMode: 'V3', otp: null, smsCode: [1] },
    { pincode: 560038, captchaMode: 'V3', otp: 'XXXX', smsCode: 'XXXX' },
  ],
])('%s hides its secrets and keeps the rest', (operationName, variables, masked) => {
  const data = { operationName, variables: JSON.stringify(variables) };
  const kept = filterSentryBreadcrumbs({ category: 'graphql.mutation', data });
  // The variables are compared as text, so the order of their names must survive the masking as
  // well.
  expect(kept?.data).toEqual({ operationName, variables: JSON.stringify(masked) });
});

// The first text is broken JSON; the other two parse, but to a string and to null, which have no
// names to judge by.
test.each(['{"password":"p"', '"password"', 'null'])(
  'variables that cannot be masked are dropped: %s',
  (variables) => {
    const breadcrumb = { category: 'graphql.query', data: { operationName: 'any', variables } };
    expect(filterSentryBreadcrumbs(breadcrumb)).toBeNull();
  },
);
