/*
 * Plays a Lottie animation with the native player, cropped to fill the view around it; by default
 * it plays once.
 */
import LottieView from 'lottie-react-native';
import { StyleSheet } from 'react-native';
import type { VectorAnimationProps } from './VectorAnimation';

export function VectorAnimation({ animation, loops = false, plays = true }: VectorAnimationProps) {
  return (
    <LottieView
      source={animation}
      autoPlay={plays}
      loop={loops}
      resizeMode="cover"
      style={StyleSheet.absoluteFill}
    />
  );
}
