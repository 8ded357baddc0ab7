/*
 * Lets a country choice show at once while it is also saved for later starts. The provider keeps
 * this run's choice in state, which wins over the stored code, and derives currency and
 * organisation name anew at each render. Outside the provider, readers get India's values and a
 * setter that does nothing.
 */
import { createContext, type ReactNode, useContext, useState } from 'react';
import AuthStorage from '#/core/store/AuthStorage';
import { useStorageString } from '#/core/store/storageHooks';
import { describeActiveCountry } from './activeCountry';

const CountryContext = createContext({
  ...describeActiveCountry(),
  changeActiveCountry: (_code: string) => {},
});

export function useCountry() {
  return useContext(CountryContext);
}

export function CountryProvider({ children }: { children: ReactNode }) {
  const [storedCountry] = useStorageString('COUNTRY_CODE_SELECTED');
  const [chosenCountry, setChosenCountry] = useState<string>();

  const changeActiveCountry = (code: string) => {
    setChosenCountry(code);
    // The store reports its own failures, and the choice holds until the app is closed.
    AuthStorage.setItem('COUNTRY_CODE_SELECTED', code).catch(() => {});
  };

  const country = describeActiveCountry(chosenCountry, storedCountry);
  return <CountryContext value={{ ...country, changeActiveCountry }}>{children}</CountryContext>;
}
