import { trackOnForm } from '#/features/activation/formEvents';
import { TextField } from '#/shared/forms/TextField';
import { removeBlanks } from './aadhaarRules';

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
