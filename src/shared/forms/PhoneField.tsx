import { useCountry } from '#/core/country/CountryProvider';
import { getCountryFromCode } from '#/core/country/countries';
import { removeSeparators } from './removeSeparators';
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
      // Numbers are pasted in groups, and with the code.
      edit={(current, typed) => {
        const number = removeSeparators(current, typed);
        return number.startsWith(callingCode) ? number.slice(callingCode.length) : number;
      }}
    />
  );
}
