import { getCurrencyFromCountryCode, India } from './countries';

/**
 * The country that the user has just chosen, or else the stored one, which may still be loading.
 */
export function describeActiveCountry(chosen?: string, stored?: string) {
  const activeCountry = chosen || stored || India.code;
  return {
    activeCountry,
    activeCurrency: getCurrencyFromCountryCode(activeCountry),
    organisationName: activeCountry === India.code ? 'Kestrane' : 'Ondrel',
  };
}
