import { trackOnForm } from '#/features/activation/formEvents';
import { removeBlanks } from '#/shared/forms/removeBlanks';
import { TextField } from '#/shared/forms/TextField';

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
