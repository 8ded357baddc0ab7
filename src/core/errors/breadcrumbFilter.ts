import type { Breadcrumb } from '#/platform/reports/errorReports';

const MASK = 'XXXX';

const DROPPED_CATEGORIES = ['xhr', 'console', 'touchEvents'];

const GRAPHQL_CATEGORIES = ['graphql.query', 'graphql.mutation'];

const SECRET_NAMES = [
  'password',
  'confirmPassword',
  'filePassword',
  'otp',
  'token',
  'idToken',
  'otpVerificationToken',
  'captcha',
];

/** Secret or personal variables besides those whose name alone gives them away. */
const SECRETS_BY_OPERATION = new Map([
  ['loginTwoFactor', ['code']],
  ['merchantActivationDetailsUpdate', ['contactPerson', 'business', 'bank', 'stakeholder']],
  ['merchantBankAccountUpdate', ['accountNumber', 'ifscCode', 'beneficiaryName']],
  ['aadhaarCaptchaVerify', ['aadhaarNumber']],
  ['RegisterFCMToken', ['fcmToken']],
]);

function maskVariables(operationName: unknown, variablesText: string) {
  const variables: unknown = JSON.parse(variablesText);
  if (typeof variables !== 'object' || variables === null) throw new Error('Not a record.');
  const secrets = [...SECRET_NAMES, ...(SECRETS_BY_OPERATION.get(String(operationName)) ?? [])];
  const masked = Object.entries(variables).map(([name, value]) => [
    name,
    secrets.includes(name) ? MASK : value,
  ]);
  return JSON.stringify(Object.fromEntries(masked));
}

/** What may be kept of a breadcrumb; null drops it. */
export function filterSentryBreadcrumbs(breadcrumb: Breadcrumb): Breadcrumb | null {
  const { category = '', data } = breadcrumb;
  if (DROPPED_CATEGORIES.includes(category)) return null;
  if (!GRAPHQL_CATEGORIES.includes(category) || !data?.variables) return breadcrumb;
  try {
    const variables = maskVariables(data.operationName, String(data.variables));
    return { ...breadcrumb, data: { ...data, variables } };
  } catch {
    // Variables that can't be masked must not be recorded.
    return null;
  }
}
