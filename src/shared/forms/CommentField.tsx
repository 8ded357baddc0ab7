/*
 * Ties a comment input to a text of the form, which starts from an empty string. Changes and blurs
 * go straight to the form, and the input turns read-only while the form's field is closed.
 */
import type { ComponentProps } from 'react';
import { View } from 'react-native';
import { CommentInput } from '#/shared/components/inputs/CommentInput';
import { useFormField } from './useFormField';

type CommentFieldProps = Omit<
  ComponentProps<typeof CommentInput>,
  'inputMessage' | 'onChange' | 'onFocus' | 'onBlur' | 'errorMessage' | 'readOnly'
> & { name: string };

export function CommentField({ name, ...inputProps }: CommentFieldProps) {
  const { box, value, errorText, isClosed, change, leave } = useFormField(name, '');
  return (
    <View ref={box}>
      <CommentInput
        {...inputProps}
        inputMessage={value}
        errorMessage={errorText}
        readOnly={isClosed}
        onChange={change}
        onBlur={leave}
      />
    </View>
  );
}
