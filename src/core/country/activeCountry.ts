import { getCurrencyFromCountryCode, India } from './countries';

/** The country that the user has chosen since the start, or else the stored one. */
export function describeActiveCountry(chosen?: string, stored?: string) {
  const activeCountry = chosen || stored || India.code;
  return {
    activeCountry,
    activeCurrency: getCurrencyFromCountryCode(activeCountry),
    organisationName: activeCountry === India.code ? 'Kestrane' : 'Ondrel',
  };
}
