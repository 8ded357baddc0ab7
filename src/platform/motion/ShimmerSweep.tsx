import { StyleSheet, View, type ViewStyle } from 'react-native';
import { isMotionReduced } from './reducedMotion';

export type ShimmerColors = readonly [string, string, string];

export type ShimmerSweepProps = { colors: ShimmerColors; isReversed?: boolean };

/**
 * A band of light that crosses its parent once a second. The browser moves it
 * by itself, so it stays smooth while the page works on what it stands for.
 */
export function ShimmerSweep({ colors, isReversed }: ShimmerSweepProps) {
  if (isMotionReduced()) return null;
  const stops = colors.map((color, index) => `${color} ${30 + index * 20}%`);
  const band = { backgroundImage: `linear-gradient(90deg, ${stops.join(', ')})` } as ViewStyle;
  return <View style={[styles.sweep, isReversed && styles.reversed, band]} />;
}

const animation = {
  ...StyleSheet.absoluteFill,
  animationKeyframes: [
    { from: { transform: 'translateX(-100%)' }, to: { transform: 'translateX(100%)' } },
  ],
  animationDuration: '1s',
  animationTimingFunction: 'linear',
  animationIterationCount: 'infinite',
};

const styles = StyleSheet.create({
  sweep: animation as ViewStyle,
  reversed: { animationDirection: 'reverse' } as ViewStyle,
});
