import { useState } from 'react';
import { useCountry } from '#/core/country/CountryProvider';
import { useUserRole } from '#/core/gates/useUserRole';
import { findDestinations, listDestinations } from './destinations';

/** What this user may open, and what of it matches a term, the best first. */
export function useSearch() {
  const { role, merchantActivationStatus } = useUserRole();
  const { activeCountry } = useCountry();
  const [term, setTerm] = useState('');
  const destinations = listDestinations(role, merchantActivationStatus, activeCountry);

  return {
    term,
    setTerm,
    result: findDestinations(term, destinations),
    popularSearches: destinations.filter(({ isPopular }) => isPopular),
  };
}
