/*
 * Plays a Lottie animation as soon as it mounts, scaled to cover its parent, and once only unless
 * `loops` is set.
 */
import LottieView from 'lottie-react-native';
import { StyleSheet } from 'react-native';
import type { VectorAnimationProps } from './VectorAnimation';

export function VectorAnimation({ animation, loops = false }: VectorAnimationProps) {
  return (
    <LottieView
      source={animation}
      autoPlay
      loop={loops}
      resizeMode="cover"
      style={StyleSheet.absoluteFill}
    />
  );
}
