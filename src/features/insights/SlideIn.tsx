/*
 * Moves its children from an offset to their place with a spring, once after mounting.
 */
import { type ReactNode, useEffect, useState } from 'react';
import { Animated, type StyleProp, type ViewStyle } from 'react-native';
import { animatesNatively } from '#/platform/motion/animationDriver';
import { isMotionReduced } from '#/platform/motion/reducedMotion';

const SPRING = { velocity: 3, tension: 2, friction: 8, useNativeDriver: animatesNatively };

interface SlideInProps {
  /** How far below its place it starts, in px; above it when negative. */
  from: number;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

export function SlideIn({ from, style, children }: SlideInProps) {
  // The initializer runs on the first render only, so a later change of `from` has no effect. With
  // reduced motion the content starts at its place.
  const [translateY] = useState(() => new Animated.Value(isMotionReduced() ? 0 : from));

  useEffect(() => {
    Animated.spring(translateY, { toValue: 0, ...SPRING }).start();
  }, [translateY]);

  // The transform comes last and therefore replaces one given in `style`.
  return <Animated.View style={[style, { transform: [{ translateY }] }]}>{children}</Animated.View>;
}
