/*
 * Shows the platform's activity indicator in a theme colour, with a label that gives screen
 * readers something to say.
 */
import { ActivityIndicator } from 'react-native';
import type { OldColor } from '#/quarl/themes';
import { useTheme } from '#/shared/theme/theme';
import { getColor } from '#/shared/theme/themeValues';

interface SpinnerProps {
  color?: OldColor;
  size?: 'small' | 'large';
}

export function Spinner({ color = 'shade.950', size = 'large' }: SpinnerProps) {
  return (
    <ActivityIndicator
      accessibilityLabel="Loading"
      color={getColor(useTheme(), color)}
      size={size}
    />
  );
}
