/*
 * Checks which country wins and what follows from it: this run's choice, then the stored code,
 * then India.
 */
import { expect, test } from 'vitest';
import { describeActiveCountry } from './activeCountry';

// An empty stored text counts as no choice. 'SG' stays the active code, yet its currency falls
// back to INR.
test.each([
  { chosen: undefined, stored: undefined, shows: ['IN', 'INR', 'Kestrane'] },
  { chosen: undefined, stored: '', shows: ['IN', 'INR', 'Kestrane'] },
  { chosen: undefined, stored: 'MY', shows: ['MY', 'MYR', 'Ondrel'] },
  { chosen: 'MY', stored: undefined, shows: ['MY', 'MYR', 'Ondrel'] },
  { chosen: 'IN', stored: 'MY', shows: ['IN', 'INR', 'Kestrane'] },
  { chosen: undefined, stored: 'SG', shows: ['SG', 'INR', 'Ondrel'] },
])('chosen $chosen, stored $stored', ({ chosen, stored, shows }) => {
  const country = describeActiveCountry(chosen, stored);
  expect([country.activeCountry, country.activeCurrency, country.organisationName]).toEqual(shows);
});
