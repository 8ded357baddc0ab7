import type { ComponentProps } from 'react';
import { View } from 'react-native';
import { TextInput } from '#/quarl/old/TextInput';
import { useFormField } from './useFormField';

export type TextFieldProps = Omit<
  ComponentProps<typeof TextInput>,
  'value' | 'defaultValue' | 'onChange' | 'errorText' | 'readOnly' | 'ref'
> & {
  name: string;
  /** What an edit makes of the current text; left out, what was typed. */
  edit?: (current: string, typed: string) => string;
  /** What leaving the field makes of the text. */
  complete?: (text: string) => string;
  /** After the form has taken the change. */
  onChange?: (text: string) => void;
};

export function TextField(props: TextFieldProps) {
  const { name, edit, complete, onChange, onBlur, ...inputProps } = props;
  const { box, input, ...field } = useFormField(name);
  const text = field.value ?? '';
  return (
    <View ref={box}>
      <TextInput
        returnKeyType="next"
        submitBehavior={inputProps.multiline ? 'newline' : 'submit'}
        onSubmit={field.goToNext}
        {...inputProps}
        ref={input}
        value={text}
        errorText={field.errorText}
        readOnly={field.isClosed}
        onChange={(typed) => {
          const newText = edit ? edit(text, typed) : typed;
          field.change(newText);
          onChange?.(newText);
        }}
        onBlur={() => {
          if (complete) field.change(complete(text));
          field.leave();
          onBlur?.();
        }}
      />
    </View>
  );
}
