import type { AnimationObject } from 'lottie-react-native';
import { lazy, Suspense } from 'react';
import { StyleSheet, View } from 'react-native';

export type VectorAnimationProps = {
  animation: AnimationObject;
  /** Plays on and on instead of once. */
  loops?: boolean;
};

// The player is far heavier than the screens that show it.
const Player = lazy(() => import('./VectorPlayer'));

/** Fills its box, and plays as soon as it shows. */
export function VectorAnimation(props: VectorAnimationProps) {
  return (
    <View style={StyleSheet.absoluteFill} aria-hidden>
      <Suspense fallback={null}>
        <Player {...props} />
      </Suspense>
    </View>
  );
}
