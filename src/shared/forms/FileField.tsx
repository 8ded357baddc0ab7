/*
 * Ties a file input to a form value that is a file or null. The input speaks of no file as
 * undefined, so the value is translated in both directions.
 */
import type { ComponentProps } from 'react';
import { View } from 'react-native';
import type { UploadFile } from '#/graphql/graphql';
import { FileInput } from '#/shared/files/FileInput';
import { useFormField } from './useFormField';

type FileFieldProps = Omit<ComponentProps<typeof FileInput>, 'value' | 'onChange' | 'errorText'> & {
  /** Of a file, or null. */
  name: string;
};

export function FileField({ name, ...inputProps }: FileFieldProps) {
  const { box, value, errorText, change, leave } = useFormField<UploadFile | null>(name);
  return (
    <View ref={box}>
      <FileInput
        {...inputProps}
        value={value ?? undefined}
        errorText={errorText}
        onChange={(file) => {
          // Removing the file stores null, and counts as leaving the field just as choosing one
          // does.
          change(file ?? null);
          leave();
        }}
      />
    </View>
  );
}
