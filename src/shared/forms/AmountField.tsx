import { getCurrencyInfoByCode } from '#/core/country/currencies';
import { completeAmount, typeAmount } from '#/shared/components/amountInput/amountText';
import { TextField, type TextFieldProps } from './TextField';
import { useFormContext } from './useFormContext';

type AmountFieldProps = Omit<TextFieldProps, 'edit' | 'type' | 'prefix'> & { currency: string };

/** Its value is the very text that it shows, in the currency's main unit. */
export function AmountField({ name, currency, onBlur, ...fieldProps }: AmountFieldProps) {
  const { values, setFieldValue } = useFormContext<Record<string, string>>();
  return (
    <TextField
      placeholder="0.00"
      maxLength={15}
      {...fieldProps}
      name={name}
      type="number"
      prefix={getCurrencyInfoByCode(currency)?.symbol ?? currency}
      edit={typeAmount}
      onBlur={() => {
        setFieldValue(name, completeAmount(values[name] ?? ''));
        onBlur?.();
      }}
    />
  );
}
