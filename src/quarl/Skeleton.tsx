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
  const { background } = useQuarlTheme().colors.surface;
  const base = background.level1.lowContrast;
  return (
    <Box
      backgroundColor="surface.background.level1.lowContrast"
      borderRadius={height / 2}
      style={{ width, height, overflow: 'hidden' }}
    >
      <ShimmerSweep colors={[base, background.level2.lowContrast, base]} />
    </Box>
  );
}
