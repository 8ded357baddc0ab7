import { getIn } from 'formik';
import { type ComponentProps, useState } from 'react';
import { View } from 'react-native';
import { dismissKeyboard } from '#/platform/input/keyboard';
import { Picker } from './Picker';
import type { PickerOption } from './PickerSheet';
import { useFormContext } from './useFormContext';
import { useFormField } from './useFormField';

type ChoiceFieldProps<Option extends PickerOption> = Pick<
  ComponentProps<typeof Picker<Option>>,
  'data' | 'label' | 'title' | 'helpText' | 'disabled' | 'testID'
> & {
  /** Of the value that the chosen option has. */
  name: string;
  /** Names a field in which the options can be searched; left out, there is none. */
  searchLabel?: string;
  onOpen?: () => void;
  /** After the form has taken the choice. */
  onSelect?: (option: Option) => void;
};

export function ChoiceField<Option extends PickerOption>(props: ChoiceFieldProps<Option>) {
  const { name, data, onOpen, onSelect, ...pickerProps } = props;
  const { box, input, ...field } = useFormField(name);
  const { errors } = useFormContext();
  const [isOpen, setIsOpen] = useState(false);
  const [searchText, setSearchText] = useState('');
  const wanted = searchText.trim().toLowerCase();
  const chosen = data.find(({ value }) => value === field.value);
  // The stored option may no longer be on the list, which is shown as an error at once.
  const hasLostChoice = Boolean(field.value) && !chosen && !pickerProps.disabled;

  const open = () => {
    dismissKeyboard();
    setSearchText('');
    setIsOpen(true);
    onOpen?.();
  };

  const close = () => {
    setIsOpen(false);
    field.leave();
  };

  return (
    <View ref={box}>
      <Picker
        {...pickerProps}
        ref={input}
        visible={isOpen}
        data={data.filter(({ label }) => label.toLowerCase().includes(wanted))}
        selectedValue={chosen}
        errorText={hasLostChoice ? getIn(errors, name) : field.errorText}
        onOpen={open}
        onClose={close}
        onSearch={pickerProps.searchLabel ? setSearchText : undefined}
        onSelect={(option) => {
          field.change(option.value);
          close();
          onSelect?.(option);
        }}
      />
    </View>
  );
}
