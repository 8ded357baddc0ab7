/*
 * Moves a band of light across its parent on the native driver, over and over, one crossing a
 * second. The band is as wide as the parent, and its measured width sets how far it travels.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { useEffect, useState } from 'react';
import { Animated, Easing, StyleSheet, useAnimatedValue } from 'react-native';
import { isMotionReduced } from './reducedMotion';
import type { ShimmerSweepProps } from './ShimmerSweep';

export function ShimmerSweep({ colors, isReversed }: ShimmerSweepProps) {
  const progress = useAnimatedValue(0);
  const [width, setWidth] = useState(0);

  useEffect(() => {
    // Progress then stays at 0, which leaves the band outside the parent once its width is known.
    if (isMotionReduced()) return;
    const sweep = Animated.loop(
      Animated.timing(progress, {
        toValue: 1,
        duration: 1000,
        easing: Easing.linear,
        useNativeDriver: true,
      }),
    );
    sweep.start();
    return () => sweep.stop();
  }, [progress]);

  // At a width of 200 the band goes from -200 to 200, or back when reversed; until the first
  // layout both ends are 0.
  const translateX = progress.interpolate({
    inputRange: [0, 1],
    outputRange: isReversed ? [width, -width] : [-width, width],
  });

  return (
    <Animated.View
      style={[StyleSheet.absoluteFill, { transform: [{ translateX }] }]}
      onLayout={(event) => setWidth(event.nativeEvent.layout.width)}
    >
      <LinearGradient
        colors={colors}
        locations={[0.3, 0.5, 0.7]}
        start={{ x: 0, y: 0.5 }}
        end={{ x: 1, y: 0.5 }}
        style={StyleSheet.absoluteFill}
      />
    </Animated.View>
  );
}
