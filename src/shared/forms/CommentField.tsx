import type { ComponentProps } from 'react';
import { View } from 'react-native';
import { CommentInput } from '#/shared/components/inputs/CommentInput';
import { useFormField } from './useFormField';

type CommentFieldProps = Omit<
  ComponentProps<typeof CommentInput>,
  'inputMessage' | 'onChange' | 'onFocus' | 'onBlur' | 'errorMessage'
> & { name: string };

export function CommentField({ name, ...inputProps }: CommentFieldProps) {
  const { box, value, errorText, change, leave } = useFormField(name, '');
  return (
    <View ref={box}>
      <CommentInput
        {...inputProps}
        inputMessage={value}
        errorMessage={errorText}
        onChange={change}
        onBlur={leave}
      />
    </View>
  );
}
