import { useCountry } from '#/core/country/CountryProvider';
import { getCountryFromCode } from '#/core/country/countries';
import { TextField, type TextFieldProps } from './TextField';

/** For a number without the code of the merchant's country, which stands before it. */
export function PhoneField(props: Omit<TextFieldProps, 'type' | 'prefix' | 'autoComplete'>) {
  const { activeCountry } = useCountry();
  const { callingCode } = getCountryFromCode(activeCountry);
  return <TextField {...props} type="tel" prefix={callingCode} autoComplete="tel-national" />;
}
