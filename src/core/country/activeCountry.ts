import { getCurrencyFromCountryCode, India } from './countries';

/** A choice counts for more than what the store answers, even when that comes later. */
export function describeActiveCountry(chosen?: string, stored?: string) {
  const activeCountry = chosen || stored || India.code;
  return {
    activeCountry,
    activeCurrency: getCurrencyFromCountryCode(activeCountry),
    organisationName: activeCountry === India.code ? 'Kestrane' : 'Ondrel',
  };
}
