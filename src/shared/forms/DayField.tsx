/*
 * Shows a day of the form in a box and opens a date picker to change it. The form holds the day;
 * the component itself only knows whether the picker is open. Choosing a day and closing without
 * one both end in `close`, which tells the form that the field was left.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { getSectionHeaderDisplayDateFormat } from '#/core/formats/dates';
import { dismissKeyboard } from '#/platform/input/keyboard';
import { Calendar } from '#/quarl/icons/Calendar';
import type { SelectableWindow } from '#/shared/components/dates/calendarDates';
import { DatePicker } from '#/shared/components/dates/DatePicker';
import { PickerBox } from './PickerBox';
import { useFormField } from './useFormField';

type DayFieldProps = {
  /** Of a day such as "2027-01-31", or null. */
  name: string;
  label: string;
  range?: SelectableWindow;
  helpText?: string;
  disabled?: boolean;
  testID?: string;
};

export function DayField({ name, range, ...boxProps }: DayFieldProps) {
  const { box, input, ...field } = useFormField<string | null>(name);
  const [isOpen, setIsOpen] = useState(false);

  // A text field may still have the keyboard open, so that goes before the picker comes.
  const open = () => {
    dismissKeyboard();
    setIsOpen(true);
  };

  const close = () => {
    setIsOpen(false);
    field.leave();
  };

  return (
    <View ref={box}>
      <PickerBox
        {...boxProps}
        ref={input}
        icon={Calendar}
        text={field.value ? getSectionHeaderDisplayDateFormat(field.value) : undefined}
        errorText={field.errorText}
        onPress={open}
      />
      <DatePicker
        visible={isOpen}
        defaultValue={field.value}
        range={range}
        onClose={close}
        onChange={(day) => {
          // The form has the new day before it hears of the leaving.
          field.change(day);
          close();
        }}
      />
    </View>
  );
}
