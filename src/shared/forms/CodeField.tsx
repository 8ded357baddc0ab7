import { readCode } from '#/core/formats/oneTimeCode';
import { TextField, type TextFieldProps } from './TextField';

/** For a one-time code, which phones offer to fill in when its message arrives. */
export function CodeField(props: Omit<TextFieldProps, 'type' | 'autoComplete' | 'edit'>) {
  return (
    <TextField
      autoCapitalize="none"
      returnKeyType="done"
      {...props}
      type="number"
      autoComplete="one-time-code"
      edit={(_current, typed) => readCode(typed)}
    />
  );
}
