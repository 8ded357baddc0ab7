/*
 * Fades its content in on the native driver, which keeps the animation off the script's thread.
 */
import { useEffect } from 'react';
import { Animated, useAnimatedValue } from 'react-native';
import type { FadeInProps } from './FadeIn';

export function FadeIn({ duration, delay = 0, style, children }: FadeInProps) {
  const opacity = useAnimatedValue(0);

  useEffect(() => {
    const fade = Animated.timing(opacity, { toValue: 1, duration, delay, useNativeDriver: true });
    fade.start();
    // Stops the fade on unmount, or before new timing starts another.
    return () => fade.stop();
  }, [opacity, duration, delay]);

  return <Animated.View style={[style, { opacity }]}>{children}</Animated.View>;
}
