/*
 * Binds a text field to the form's `aadhaarNumber`, drops separators from what is typed, and
 * reports an event on each blur, even if the field is empty.
 */
import { trackOnForm } from '#/features/activation/formEvents';
import { removeSeparators } from '#/shared/forms/removeSeparators';
import { TextField } from '#/shared/forms/TextField';

export function AadhaarNumberField({ label, disabled }: { label: string; disabled: boolean }) {
  return (
    <TextField
      name="aadhaarNumber"
      label={label}
      type="number"
      edit={removeSeparators}
      disabled={disabled}
      onBlur={() => trackOnForm('Aadhaar number', 'Filled')}
    />
  );
}
