/*
 * Narrows a text field to phone numbers of the active country. The same calling code is shown as
 * the prefix and given to `readPhoneNumber`, so both follow when the country changes.
 */
import { useCountry } from '#/core/country/CountryProvider';
import { getCountryFromCode } from '#/core/country/countries';
import { readPhoneNumber } from './readPhoneNumber';
import { TextField, type TextFieldProps } from './TextField';

type PhoneFieldProps = Omit<TextFieldProps, 'type' | 'prefix' | 'autoComplete' | 'edit'>;

/** For a number without the code of the merchant's country, which stands before it. */
export function PhoneField(props: PhoneFieldProps) {
  const { activeCountry } = useCountry();
  const { callingCode } = getCountryFromCode(activeCountry);
  return (
    <TextField
      {...props}
      type="tel"
      prefix={callingCode}
      autoComplete="tel-national"
      edit={(_current, typed) => readPhoneNumber(typed, callingCode)}
    />
  );
}
