import { getCurrencyInfoByCode } from '#/core/country/currencies';
import { completeAmount, typeAmount } from '#/core/formats/typedAmount';
import { TextField, type TextFieldProps } from './TextField';

type AmountFieldProps = Omit<TextFieldProps, 'edit' | 'complete' | 'type' | 'prefix'> & {
  currency: string;
};

/** Its value is the very text that it shows, in the currency's main unit. */
export function AmountField({ currency, ...fieldProps }: AmountFieldProps) {
  return (
    <TextField
      placeholder="0.00"
      {...fieldProps}
      type="number"
      prefix={getCurrencyInfoByCode(currency)?.symbol ?? currency}
      edit={typeAmount}
      complete={completeAmount}
    />
  );
}
