import type { DimensionValue } from 'react-native';
import { ShimmerSweep } from '#/platform/ShimmerSweep';
import { Box } from './Box';
import { useQuarlTheme } from './QuarlProvider';

type SkeletonProps = {
  width: DimensionValue;
  /** In px. */
  height: number;
};

/** Stands for one line of text or one small control that is on its way. */
export function Skeleton({ width, height }: SkeletonProps) {
  const { bar, sweep } = useQuarlTheme().colors.skeleton;
  return (
    <Box
      backgroundColor="skeleton.bar"
      borderRadius={height / 2}
      style={{ width, height, overflow: 'hidden' }}
    >
      <ShimmerSweep colors={[bar, sweep, bar]} />
    </Box>
  );
}
