import { type StyleProp, View, type ViewStyle } from 'react-native';
import { type ShimmerColors, ShimmerSweep } from '#/platform/ShimmerSweep';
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
  const colors = colorShimmer ?? [bar, sweep, bar];
  return (
    <View style={[{ width, height, overflow: 'hidden', backgroundColor: colors[0] }, style]}>
      <ShimmerSweep colors={colors} isReversed={reverse} />
    </View>
  );
}
