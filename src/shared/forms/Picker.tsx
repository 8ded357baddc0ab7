import type { ComponentProps } from 'react';
import { PickerBox } from './PickerBox';
import { type PickerOption, PickerSheet, type PickerSheetProps } from './PickerSheet';

type PickerProps<Option> = PickerSheetProps<Option> &
  Pick<
    ComponentProps<typeof PickerBox>,
    'label' | 'helpText' | 'errorText' | 'disabled' | 'testID' | 'ref'
  > & { onOpen: () => void };

/** A field that is filled from a sheet of options. Its owner opens the sheet and closes it. */
export function Picker<Option extends PickerOption>({
  label,
  helpText,
  errorText,
  disabled,
  testID,
  ref,
  onOpen,
  ...sheetProps
}: PickerProps<Option>) {
  return (
    <>
      <PickerBox
        label={label}
        text={sheetProps.selectedValue?.label}
        helpText={helpText}
        errorText={errorText}
        disabled={disabled}
        onPress={onOpen}
        testID={testID}
        ref={ref}
      />
      <PickerSheet {...sheetProps} />
    </>
  );
}
