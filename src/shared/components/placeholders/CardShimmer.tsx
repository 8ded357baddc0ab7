/*
 * Puts a Shimmer on a card and takes its colours from the theme's backgrounds.
 */
import { useTheme } from '#/shared/theme/theme';
import { getColor } from '#/shared/theme/themeValues';
import { StyledCard } from '../StyledCard';
import { Shimmer, type ShimmerProps } from './Shimmer';

export function CardShimmer({
  style,
  colorShimmer,
  testID = 'card-shimmer',
  ...shimmerProps
}: ShimmerProps & { testID?: string }) {
  const theme = useTheme();
  // Serves as the bar's fill and as both ends of the sweep, so the band fades into the bar. A
  // `style` from the caller comes later and can replace the fill.
  const background = getColor(theme, 'background.200');
  return (
    <StyledCard testID={testID}>
      <Shimmer
        {...shimmerProps}
        colorShimmer={colorShimmer ?? [background, getColor(theme, 'background.500'), background]}
        style={[{ backgroundColor: background }, style]}
      />
    </StyledCard>
  );
}
