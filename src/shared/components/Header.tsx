import type { ReactNode } from 'react';
import { Text } from '#/quarl/old/Text';
import { View } from '#/quarl/old/View';
import { useTheme } from '#/shared/theme/theme';
import { getColor } from '#/shared/theme/themeValues';

interface HeaderProps {
  title?: string;
  left?: ReactNode;
  right?: ReactNode;
  hasShadow?: boolean;
  testID?: string;
}

export function Header({ title, left, right, hasShadow = true, testID }: HeaderProps) {
  const shadow = { boxShadow: `0px 4px 20px ${getColor(useTheme(), 'primary.920')}`, zIndex: 10 };
  return (
    <View
      height={7}
      padding={[0, 1]}
      flexDirection="row"
      alignItems="center"
      backgroundColor="background.200"
      testID={testID}
      style={hasShadow && shadow}
    >
      {left}
      {/* Alone, the title begins where the page's texts do. */}
      <View flex={1} margin={[0, 0, 0, left ? 1.5 : 2]}>
        <Text size="large" weight="bold" maxLines={1} accessibilityRole="header">
          {title}
        </Text>
      </View>
      {right && <View margin={[0, 0.5, 0, 0]}>{right}</View>}
    </View>
  );
}
