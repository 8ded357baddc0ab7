import { type StyleProp, View, type ViewStyle } from 'react-native';
import { type ShimmerColors, ShimmerSweep } from '#/platform/ShimmerSweep';

export type ShimmerProps = {
  width?: number;
  height?: number;
  style?: StyleProp<ViewStyle>;
  /** Sweeps from right to left. */
  reverse?: boolean;
  colorShimmer?: ShimmerColors;
};

const LIGHT: ShimmerColors = ['#fafbfc', '#f3f5f7', '#fafbfc'];

/** Stands for a text or picture that is on its way. */
export function Shimmer({
  width = 200,
  height = 15,
  style,
  reverse,
  colorShimmer = LIGHT,
}: ShimmerProps) {
  return (
    <View style={[{ width, height, overflow: 'hidden', backgroundColor: colorShimmer[0] }, style]}>
      <ShimmerSweep colors={colorShimmer} isReversed={reverse} />
    </View>
  );
}
