import { useEffect, useState } from 'react';
import { FlatList, useWindowDimensions } from 'react-native';
import AnalyticsTracker from '#/core/analytics/AnalyticsTracker';
import { AppBottomSheetNames } from '#/core/analytics/screenNames';
import { ActionListItem } from '#/quarl/ActionList';
import { Search } from '#/quarl/icons/Search';
import { Text } from '#/quarl/old/Text';
import { TextInput } from '#/quarl/old/TextInput';
import { View } from '#/quarl/old/View';
import { Modal } from '#/shared/components/Modal';
import { testId } from '#/shared/theme/testIds';

export type PickerOption = { label: string; value: string };

type PickerSheetProps<Option> = {
  visible: boolean;
  options: readonly Option[];
  selectedValue?: string;
  title?: string;
  /** Names the search field above the options; without it there is none. */
  searchLabel?: string;
  onSelect: (option: Option) => void;
  onClose: () => void;
};

const LIST_SHARE = 0.74;

function Options<Option extends PickerOption>({
  options,
  selectedValue,
  title,
  searchLabel,
  onSelect,
}: PickerSheetProps<Option>) {
  const { height } = useWindowDimensions();
  const [searchText, setSearchText] = useState('');
  const shown = options.filter(({ label }) =>
    label.toLowerCase().includes(searchText.trim().toLowerCase()),
  );

  useEffect(() => {
    AnalyticsTracker.track({
      objectName: 'Bottom Sheet',
      actionName: 'Viewed',
      screen: AppBottomSheetNames.PICKER_BOTTOMSHEET,
      properties: { title },
    });
  }, [title]);

  return (
    <>
      <Modal.Header>
        <View padding={[0, 3, 1.5]} gap={1.5}>
          {title && (
            <Text size="xsmall" weight="bold" color="shade.960" accessibilityRole="header">
              {title.toUpperCase()}
            </Text>
          )}
          {searchLabel && (
            <TextInput
              value={searchText}
              onChange={setSearchText}
              placeholder={searchLabel}
              accessibilityLabel={searchLabel}
              iconRight={Search}
              autoCorrect={false}
            />
          )}
        </View>
      </Modal.Header>
      <FlatList
        data={shown}
        keyExtractor={({ value }, index) => `${value}-${index}`}
        renderItem={({ item }) => (
          <ActionListItem
            title={item.label}
            value={item.value}
            isSelected={item.value === selectedValue}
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
  const { visible, onClose } = props;
  return (
    <Modal variant="bottomsheet" visible={visible} onClose={onClose} onBackdropClick={onClose}>
      <Options {...props} />
    </Modal>
  );
}
