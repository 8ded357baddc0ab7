/*
 * Offers options in a bottom sheet, with a search field if the caller passes `onSearch`. What is
 * typed goes to the caller, which passes back a shorter `data`; the sheet itself filters nothing.
 * A chosen option goes to `onSelect`, while closing and a press on the backdrop go to `onClose`.
 */
import { useState } from 'react';
import { FlatList, useWindowDimensions } from 'react-native';
import { AppBottomSheetNames } from '#/core/analytics/screenNames';
import { useSheetView } from '#/core/analytics/useSheetView';
import { ActionListItem } from '#/quarl/ActionList';
import { Search } from '#/quarl/icons/Search';
import { TextInput } from '#/quarl/old/TextInput';
import { View } from '#/quarl/old/View';
import { Modal } from '#/shared/components/sheets/Modal';
import { testId } from '#/shared/theme/testIds';

/**
 * `value` decides which row is marked as selected, so options that share one are marked together.
 */
export type PickerOption = { label: string; value: string };

export type PickerSheetProps<Option> = {
  visible?: boolean;
  data: readonly Option[];
  selectedValue?: Option;
  title?: string;
  searchLabel?: string;
  /** Brings a search field, which is empty at each opening; `data` is then for the caller to narrow. */
  onSearch?: (text: string) => void;
  /**
   * Doesn't close the sheet; the owner does that, as `ChoiceField` does with its own `close`.
   */
  onSelect: (option: Option) => void;
  onClose: () => void;
};

/**
 * The list's greatest height as a share of the window's: in a window 800 high it scrolls beyond
 * 592.
 */
const LIST_SHARE = 0.74;

function Options<Option extends PickerOption>(props: PickerSheetProps<Option>) {
  const { data, selectedValue, title, searchLabel, onSearch, onSelect } = props;
  const { height } = useWindowDimensions();
  const [searchText, setSearchText] = useState('');

  useSheetView({ isVisible: true, screen: AppBottomSheetNames.PICKER_BOTTOMSHEET, title });

  // The index in a row's key keeps two options with an equal value apart.
  return (
    <>
      <Modal.Header>
        {title && <Modal.Title>{title}</Modal.Title>}
        {onSearch && (
          <View padding={[0, 3, 2]}>
            <TextInput
              value={searchText}
              onChange={(text) => {
                // Kept here to be shown in the field, and passed on for the caller to narrow the
                // list.
                setSearchText(text);
                onSearch(text);
              }}
              placeholder={searchLabel}
              accessibilityLabel={searchLabel}
              iconRight={Search}
              autoCorrect={false}
            />
          </View>
        )}
      </Modal.Header>
      <FlatList
        data={data}
        keyExtractor={({ value }, index) => `${value}-${index}`}
        renderItem={({ item }) => (
          <ActionListItem
            title={item.label}
            value={item.value}
            isSelected={item.value === selectedValue?.value}
            onClick={() => onSelect(item)}
            testID={testId(`${item.value}-row`)}
          />
        )}
        bounces={false}
        keyboardShouldPersistTaps="handled"
        style={{ maxHeight: height * LIST_SHARE }}
      />
    </>
  );
}

export function PickerSheet<Option extends PickerOption>(props: PickerSheetProps<Option>) {
  const { visible, searchLabel, onClose } = props;
  return (
    <Modal
      variant="bottomsheet"
      visible={visible}
      onClose={onClose}
      onBackdropClick={onClose}
      accessibilityLabel={searchLabel}
    >
      <Options {...props} />
    </Modal>
  );
}
