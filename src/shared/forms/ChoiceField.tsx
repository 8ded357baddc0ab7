import { useState } from 'react';
import { View } from 'react-native';
import { dismissKeyboard } from '#/platform/keyboard';
import { PickerBox } from './PickerBox';
import { type PickerOption, PickerSheet } from './PickerSheet';
import { useFormField } from './useFormField';

type ChoiceFieldProps<Option> = {
  /** Of the value that the chosen option has. */
  name: string;
  options: readonly Option[];
  label: string;
  /** Heads the sheet of options. */
  title?: string;
  searchLabel?: string;
  helpText?: string;
  disabled?: boolean;
  onOpen?: () => void;
  onChoose?: (option: Option) => void;
  testID?: string;
};

export function ChoiceField<Option extends PickerOption>({
  name,
  options,
  title,
  searchLabel,
  onOpen,
  onChoose,
  ...boxProps
}: ChoiceFieldProps<Option>) {
  const { box, input, ...field } = useFormField(name);
  const [isOpen, setIsOpen] = useState(false);

  const open = () => {
    dismissKeyboard();
    setIsOpen(true);
    onOpen?.();
  };

  const close = () => {
    setIsOpen(false);
    field.leave();
  };

  const choose = (option: Option) => {
    field.change(option.value);
    onChoose?.(option);
    close();
  };

  return (
    <View ref={box}>
      <PickerBox
        {...boxProps}
        ref={input}
        text={options.find(({ value }) => value === field.value)?.label}
        errorText={field.errorText}
        onPress={open}
      />
      <PickerSheet
        visible={isOpen}
        options={options}
        selectedValue={field.value}
        title={title}
        searchLabel={searchLabel}
        onSelect={choose}
        onClose={close}
      />
    </View>
  );
}
