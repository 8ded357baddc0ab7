/*
 * Fixes the two organisations that the sandbox world is built around. People are tied to them
 * through the exported ids, and getCountry turns an id into a country: ONDREL gives MY, while any
 * other id, even an unknown one, gives IN.
 */
import type { OrganisationRecord } from '../world/records';

export const KESTRANE = 'org_Kestrane000001';
export const ONDREL = 'org_Ondrel00000001';

/** Each organisation serves the merchants of one country. */
export const getCountry = (organisationId: string) => (organisationId === ONDREL ? 'MY' : 'IN');

export const organisations: OrganisationRecord[] = [
  {
    id: KESTRANE,
    name: { display: 'Kestrane' },
    code: 'kestrane',
    domain: 'dashboard.kestrane.test',
    email: { from: 'no-reply@kestrane.test', to: 'support@kestrane.test' },
    allowedEmailDomains: [],
  },
  {
    id: ONDREL,
    name: { display: 'Ondrel' },
    code: 'ondrel',
    domain: 'dashboard.ondrel.test',
    email: { from: 'no-reply@ondrel.test', to: 'support@ondrel.test' },
    allowedEmailDomains: [],
  },
];
