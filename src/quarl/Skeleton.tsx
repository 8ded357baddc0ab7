import type { DimensionValue } from 'react-native';
import { FadeIn } from '#/platform/motion/FadeIn';
import { ShimmerSweep } from '#/platform/motion/ShimmerSweep';
import { DURATIONS, getFadeDuration } from './motion';
import { useQuarlTheme } from './QuarlProvider';

type SkeletonProps = {
  width: DimensionValue;
  /** In px. */
  height: number;
};

/** What comes sooner is drawn without a skeleton flashing up before it. */
export const SKELETON_GRACE = 150;

/** Stands for one line of text or one small control that is on its way. */
export function Skeleton({ width, height }: SkeletonProps) {
  const { bar, sweep } = useQuarlTheme().colors.skeleton;
  return (
    <FadeIn
      delay={SKELETON_GRACE}
      duration={getFadeDuration(DURATIONS.appear)}
      style={{
        width,
        height,
        backgroundColor: bar,
        borderRadius: height / 2,
        overflow: 'hidden',
      }}
    >
      <ShimmerSweep colors={[bar, sweep, bar]} />
    </FadeIn>
  );
}
