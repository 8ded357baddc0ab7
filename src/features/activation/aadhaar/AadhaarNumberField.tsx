import { trackOnForm } from '#/features/activation/formEvents';
import { TextField } from '#/shared/forms/TextField';

/** Aadhaar numbers are printed with gaps, and copied so. */
const removeBlanks = (_current: string, typed: string) => typed.replaceAll(/\s/g, '');

export function AadhaarNumberField({ label, disabled }: { label: string; disabled: boolean }) {
  return (
    <TextField
      name="aadhaarNumber"
      label={label}
      type="number"
      edit={removeBlanks}
      disabled={disabled}
      onBlur={() => trackOnForm('Aadhaar number', 'Filled')}
    />
  );
}
