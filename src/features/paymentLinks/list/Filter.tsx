import { Pressable, StyleSheet } from 'react-native';
import { chosenState } from '#/platform/accessibility/chosenState';
import { ChevronDown } from '#/quarl/icons/ChevronDown';
import { Text } from '#/quarl/old/Text';
import { useFocusRing } from '#/quarl/useFocusRing';
import { useTheme } from '#/shared/theme/theme';
import { getColor } from '#/shared/theme/themeValues';

interface FilterProps {
  title: string;
  selected: boolean;
  onClick: () => void;
  testID: string;
}

/** Opens a filter, and shows whether it narrows the list. */
export function Filter({ title, selected, onClick, testID }: FilterProps) {
  const theme = useTheme();
  const ring = useFocusRing();
  const color = selected ? 'primary.800' : 'shade.970';
  const look = selected
    ? { backgroundColor: getColor(theme, 'primary.300') }
    : {
        backgroundColor: getColor(theme, 'shade.910'),
        borderWidth: 1,
        borderColor: getColor(theme, 'shade.930'),
      };
  return (
    <Pressable
      accessibilityRole="button"
      {...chosenState(selected)}
      hitSlop={8}
      onPress={() => onClick()}
      style={[styles.chip, look, ring]}
      testID={testID}
    >
      <Text weight="bold" color={color}>
        {title}
      </Text>
      <ChevronDown size="small" fill={selected ? 'primary.800' : 'shade.960'} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    minHeight: 28,
    paddingHorizontal: 12,
    borderRadius: 2,
  },
});
