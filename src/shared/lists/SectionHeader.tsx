import { Text } from '#/quarl/old/Text';
import { View } from '#/quarl/old/View';
import { useTheme } from '#/shared/theme/theme';
import { getColor } from '#/shared/theme/themeValues';

interface SectionHeaderProps {
  subTitle?: string;
  title?: string;
}

/** Heads one day of a list; the list keeps it in sight while the day scrolls. */
export function SectionHeader({ subTitle = '', title }: SectionHeaderProps) {
  const rule = { borderBottomWidth: 1, borderBottomColor: getColor(useTheme(), 'shade.920') };
  return (
    // It covers the rule below the last row of the day before.
    <View backgroundColor="background.200" style={{ marginTop: -1 }}>
      <View
        backgroundColor="background.600"
        minHeight={5.5}
        padding={[0.5, 3]}
        justifyContent="center"
        style={rule}
      >
        <Text size="xxsmall" weight="bold" color="shade.960" accessibilityRole="header">
          {subTitle.toUpperCase()}
        </Text>
        {title && (
          <Text size="large" weight="bold">
            {title}
          </Text>
        )}
      </View>
    </View>
  );
}
