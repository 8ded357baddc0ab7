// @ts-check

const site = new URL('.', import.meta.url).pathname;

/** @param {string} page */
export const getAddress = (page) => `${site}${page}${location.search}`;

/**
 * Puts a page in the place of this one: Back is the app's, and finds nothing here to go back to.
 * @param {string} page
 */
export const openPage = (page) => location.replace(getAddress(page));

/**
 * @type {{
 *   organisationId?: string, userId?: string, merchantId?: string, csrfToken?: string, foreignUrl: string,
 * }}
 */
export const visitor = await fetch(`${site}visitor`).then((response) => response.json());

/**
 * Asks the company's server; a refusal is thrown.
 * @param {string} operation
 * @param {object} [variables]
 */
export async function ask(operation, variables = {}) {
  const response = await fetch('/graphql', {
    method: 'POST',
    headers: {
      'Content-Type': 'application/json',
      'x-csrf-token': visitor.csrfToken ?? '',
      'x-dashboard-merchant-id': visitor.merchantId ?? '',
      ...(visitor.organisationId && { 'x-org-id': visitor.organisationId }),
    },
    body: JSON.stringify({ query: operation, variables }),
  });
  visitor.csrfToken = response.headers.get('x-csrf-token') ?? visitor.csrfToken;
  const { data, errors } = await response.json();
  if (errors) throw new Error(errors[0].message);
  const answer = Object.values(data)[0];
  if (answer?.success === false) throw new Error(answer.message);
  return answer;
}
