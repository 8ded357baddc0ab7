import type { ShimmerColors } from '#/platform/motion/ShimmerSweep';

/** For what loads on Home's dark surfaces. */
export const NIGHT_SHIMMER: ShimmerColors = ['#262f47', '#394159', '#262f47'];
