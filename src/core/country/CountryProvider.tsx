import { createContext, type ReactNode, useContext, useEffect, useState } from 'react';
import AuthStorage from '#/core/store/AuthStorage';
import { describeActiveCountry } from './activeCountry';

const CountryContext = createContext({
  ...describeActiveCountry(),
  changeActiveCountry: (_code: string) => {},
});

export function useCountry() {
  return useContext(CountryContext);
}

const ignoreReportedFailure = () => {};

export function CountryProvider({ children }: { children: ReactNode }) {
  const [storedCountry, setStoredCountry] = useState<string>();
  const [chosenCountry, setChosenCountry] = useState<string>();

  useEffect(() => {
    AuthStorage.getItem('COUNTRY_CODE_SELECTED').then(setStoredCountry, ignoreReportedFailure);
  }, []);

  const changeActiveCountry = (code: string) => {
    setChosenCountry(code);
    AuthStorage.setItem('COUNTRY_CODE_SELECTED', code).catch(ignoreReportedFailure);
  };

  const country = describeActiveCountry(chosenCountry, storedCountry);
  return <CountryContext value={{ ...country, changeActiveCountry }}>{children}</CountryContext>;
}
