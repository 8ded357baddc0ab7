/*
 * Puts a shimmer into a card, with the card's resting colour at both ends of the moving band so
 * that the band fades into it; a caller's `style` comes last and can override that background.
 */
import { useTheme } from '#/shared/theme/theme';
import { getColor } from '#/shared/theme/themeValues';
import { Shimmer, type ShimmerProps } from './Shimmer';
import { StyledCard } from './StyledCard';

export function CardShimmer({
  style,
  colorShimmer,
  testID = 'card-shimmer',
  ...shimmerProps
}: ShimmerProps & { testID?: string }) {
  const background = getColor(useTheme(), 'background.200');
  return (
    <StyledCard testID={testID}>
      <Shimmer
        {...shimmerProps}
        colorShimmer={colorShimmer ?? [background, '#f3f5f7', background]}
        style={[{ backgroundColor: background }, style]}
      />
    </StyledCard>
  );
}
