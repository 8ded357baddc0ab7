import LottieView from 'lottie-react-native';
import { StyleSheet } from 'react-native';
import type { VectorAnimationProps } from './VectorAnimation';

export function VectorAnimation({ animation }: VectorAnimationProps) {
  return (
    <LottieView
      source={animation}
      autoPlay
      loop={false}
      resizeMode="cover"
      style={StyleSheet.absoluteFill}
    />
  );
}
