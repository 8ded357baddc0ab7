/*
 * Draws one pressable row of a sheet: an icon, a title and, if given, a second icon at the right
 * end.
 */
import { Pressable, StyleSheet } from 'react-native';
import type { OldIcon } from '#/quarl/icons/drawIcon';
import { Text } from '#/quarl/old/Text';
import { View } from '#/quarl/old/View';
import { useFocusRing } from '#/quarl/useFocusRing';

type DocumentUploadBottomSheetListItemProps = {
  title: string;
  iconLeft: OldIcon;
  /**
   * Without it nothing is drawn there, and the title, which has flex 1, takes the freed width.
   */
  iconRight?: OldIcon;
  onClick: () => void;
  testID?: string;
};

export function DocumentUploadBottomSheetListItem({
  title,
  iconLeft: IconLeft,
  iconRight: IconRight,
  onClick,
  testID,
}: DocumentUploadBottomSheetListItemProps) {
  // Stands last in the style list, so its values win over those of the row and of the pressed
  // state.
  const ring = useFocusRing('inside');
  return (
    <Pressable
      accessibilityRole="button"
      onPress={onClick}
      testID={testID}
      style={({ pressed }) => [styles.row, pressed && styles.pressed, ring]}
    >
      <IconLeft size="large" fill="shade.980" />
      <View flex={1}>
        <Text color="shade.980">{title}</Text>
      </View>
      {IconRight && <IconRight fill="primary.900" />}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 16,
    minHeight: 56,
    paddingHorizontal: 24,
    paddingVertical: 8,
  },
  pressed: { opacity: 0.7 },
});
