/*
 * Ties a checkbox to the boolean that the form keeps under `name`. The form holds the state, so
 * the box shows what comes back from it.
 */
import type { ComponentProps } from 'react';
import { View } from 'react-native';
import { Checkbox } from '#/quarl/old/Checkbox';
import { useFormField } from './useFormField';

type CheckFieldProps = Omit<
  ComponentProps<typeof Checkbox>,
  'checked' | 'onChange' | 'errorText' | 'ref'
> & {
  name: string;
  /** After the form has taken the change. */
  onChange?: (checked: boolean) => void;
};

export function CheckField({ name, onChange, ...checkboxProps }: CheckFieldProps) {
  const { box, input, value, errorText, change, leave } = useFormField<boolean>(name);
  return (
    <View ref={box}>
      <Checkbox
        {...checkboxProps}
        ref={input}
        checked={value}
        errorText={errorText}
        onChange={(checked) => {
          // A press is a change and a leaving in one, so an error can show without waiting for a
          // blur.
          change(checked);
          leave();
          onChange?.(checked);
        }}
      />
    </View>
  );
}
