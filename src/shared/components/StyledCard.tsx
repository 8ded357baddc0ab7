/*
 * Draws a themed box whose edge is either a soft shadow or a thin line, never both.
 */
import { View, type ViewProps } from 'react-native';
import { useTheme } from '#/shared/theme/theme';
import { getColor } from '#/shared/theme/themeValues';

type StyledCardProps = ViewProps & { variant?: 'shadowed' | 'bordered' };

export function StyledCard({ variant = 'shadowed', style, ...viewProps }: StyledCardProps) {
  const theme = useTheme();
  const edge =
    variant === 'shadowed'
      ? { boxShadow: `0px 4px 20px ${getColor(theme, 'primary.920')}` }
      : { borderWidth: 1, borderColor: getColor(theme, 'primary.930') };
  const card = { borderRadius: 2, backgroundColor: getColor(theme, 'background.200') };
  // The caller's style comes last, so it can override the card's own background, radius and edge.
  return <View {...viewProps} style={[card, edge, style]} />;
}
