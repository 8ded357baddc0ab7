/*
 * Draws one bar and animates its height, on mounting and whenever its place changes.
 */
import { useEffect, useState } from 'react';
import { Animated } from 'react-native';
import { Rect } from 'react-native-svg';
import { isMotionReduced } from '#/platform/motion/reducedMotion';
import { useTheme } from '#/shared/theme/theme';
import { getColor } from '#/shared/theme/themeValues';

const AnimatedRect = Animated.createAnimatedComponent(Rect);
const GROWTH_DURATION = 500;

interface BarProps {
  x: number;
  y: number;
  base: number;
  width: number;
  isSelected: boolean;
}

/** Grows out of the chart's base to its height. */
export function Bar({ x, y, base, width, isSelected }: BarProps) {
  const theme = useTheme();
  // Kept for as long as the bar is mounted, so new figures for the same day animate from the
  // present height instead of from 0.
  const [height] = useState(() => new Animated.Value(0));

  useEffect(() => {
    const growth = Animated.timing(height, {
      toValue: base - y,
      duration: isMotionReduced() ? 0 : GROWTH_DURATION,
      // What an SVG shape is drawn from can't be animated natively.
      useNativeDriver: false,
    });
    growth.start();
    // Ends the running growth before one to a new height starts, and on unmounting.
    return () => growth.stop();
  }, [height, base, y]);

  // The top is derived from the animated height, which keeps the foot on the base: with a base of
  // 120 and a height of 50, it is at 70.
  return (
    <AnimatedRect
      x={x - width / 2}
      y={Animated.subtract(base, height)}
      width={width}
      height={height}
      rx={2}
      fill={getColor(theme, isSelected ? 'shade.900' : 'primary.800')}
    />
  );
}
