import type { AnimationObject } from 'lottie-react-native';
import { type ComponentType, lazy, Suspense } from 'react';
import { StyleSheet, View } from 'react-native';

export type VectorAnimationProps = {
  animation: AnimationObject;
  /** The animation plays again and again instead of once. */
  loops?: boolean;
  /** With `false` the animation stands still at its first picture. */
  plays?: boolean;
};

// The player is far heavier than the screens that show an animation, so it loads by itself. If that
// fails, the animation's place stays empty.
const Player = lazy<ComponentType<VectorAnimationProps>>(() =>
  import('./VectorPlayer').catch(() => ({ default: () => null })),
);

/** An animation that fills the view around it. */
export function VectorAnimation(props: VectorAnimationProps) {
  return (
    <View style={StyleSheet.absoluteFill} aria-hidden>
      <Suspense fallback={null}>
        <Player {...props} />
      </Suspense>
    </View>
  );
}
