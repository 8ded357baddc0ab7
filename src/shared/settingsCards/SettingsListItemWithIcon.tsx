/*
 * Draws a bold title with a pressable icon beside it, then a description if there is one, and a
 * divider unless the caller turns it off.
 */
import type { OldIcon } from '#/quarl/icons/drawIcon';
import { Text } from '#/quarl/old/Text';
import { View } from '#/quarl/old/View';
import { TouchableIcon } from '#/shared/components/buttons/TouchableIcon';
import { Divider } from '#/shared/components/rows/Divider';

type SettingsListItemWithIconProps = {
  /**
   * Doubles as the icon's accessibility label, so a new wording also renames the button for screen
   * readers and for tests that look it up by name.
   */
  title: string;
  description?: string;
  icon: OldIcon;
  /**
   * Runs on a press of the icon alone, since the texts have no handler.
   */
  onPress: () => void;
  showDivider?: boolean;
};

export function SettingsListItemWithIcon({
  title,
  description,
  icon,
  onPress,
  showDivider = true,
}: SettingsListItemWithIconProps) {
  return (
    <>
      <View gap={0.5} padding={2}>
        <View flexDirection="row" alignItems="center" gap={1}>
          <Text weight="bold" color="shade.980" style={{ flexShrink: 1 }}>
            {title}
          </Text>
          <TouchableIcon
            name={icon}
            fill="primary.800"
            accessibilityLabel={title}
            onClick={onPress}
          />
        </View>
        {description && (
          <Text size="xsmall" color="shade.960">
            {description}
          </Text>
        )}
      </View>
      {showDivider && <Divider color="shade.920" />}
    </>
  );
}
