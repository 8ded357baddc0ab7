import type { Breadcrumb } from '#/platform/reports/errorReports';

const MASK = 'XXXX';

const DROPPED_CATEGORIES = ['xhr', 'console', 'touchEvents'];

const GRAPHQL_CATEGORIES = ['graphql.query', 'graphql.mutation'];

/** The last word of a variable's name tells: an `idToken` is a token. */
const SECRET_KINDS = ['password', 'otp', 'token', 'captcha', 'code', 'number', 'gstin'];

/** Variables with personal data that their names don't reveal, by mutation. */
export const PERSONAL_VARIABLES = new Map([
  ['merchantActivationDetailsUpdate', ['contactPerson', 'business', 'bank', 'stakeholder']],
  ['merchantBankAccountUpdate', ['beneficiaryName']],
]);

function isSecret(name: string) {
  const lastWord = name.replace(/.*(?=[A-Z])/, '');
  return SECRET_KINDS.includes(lastWord.toLowerCase());
}

/** Files are masked wherever they stand, because their names can be personal. */
const maskFile = (_name: string, value: unknown) =>
  typeof value === 'object' && value !== null && 'uri' in value ? MASK : value;

function maskVariables(operationName: unknown, variablesText: string) {
  const variables: unknown = JSON.parse(variablesText, maskFile);
  if (typeof variables !== 'object' || variables === null) throw new Error('Not a record.');
  const personal = PERSONAL_VARIABLES.get(String(operationName)) ?? [];
  const masked = Object.entries(variables).map(([name, value]) => [
    name,
    isSecret(name) || personal.includes(name) ? MASK : value,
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
