/*
 * Draws a bar with colours sweeping over it, cut off at the bar's edges. It waits for
 * SKELETON_GRACE before it fades in, so content that comes sooner spares the user a flicker.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { FadeIn } from '#/platform/motion/FadeIn';
import { type ShimmerColors, ShimmerSweep } from '#/platform/motion/ShimmerSweep';
import { DURATIONS, getFadeDuration } from '#/quarl/motion';
import { SKELETON_GRACE } from '#/quarl/Skeleton';
import { CORNER } from '#/quarl/themes';
import { useTheme } from '#/shared/theme/theme';

export type ShimmerProps = {
  width?: number;
  height?: number;
  style?: StyleProp<ViewStyle>;
  /** Sweeps from right to left. */
  reverse?: boolean;
  colorShimmer?: ShimmerColors;
};

/** Stands for a text or picture that is on its way. */
export function Shimmer({ width = 200, height = 15, style, reverse, colorShimmer }: ShimmerProps) {
  const { bar, sweep } = useTheme().colors.skeleton;
  // The first colour also fills the bar itself, so a caller's colours replace both the fill and
  // the sweep.
  const colors = colorShimmer ?? [bar, sweep, bar];
  // Half the height makes round ends, 7.5 for the default 15, unless CORNER is smaller. The
  // caller's `style` comes last and wins over the measures set here.
  return (
    <FadeIn
      delay={SKELETON_GRACE}
      duration={getFadeDuration(DURATIONS.appear)}
      style={[
        {
          width,
          height,
          overflow: 'hidden',
          borderRadius: Math.min(height / 2, CORNER),
          backgroundColor: colors[0],
        },
        style,
      ]}
    >
      <ShimmerSweep colors={colors} isReversed={reverse} />
    </FadeIn>
  );
}
