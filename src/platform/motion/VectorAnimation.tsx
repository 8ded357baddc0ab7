import type { AnimationObject } from 'lottie-react-native';
import { type ComponentType, lazy, Suspense } from 'react';
import { StyleSheet, View } from 'react-native';

export type VectorAnimationProps = {
  animation: AnimationObject;
  /** Plays on and on instead of once. */
  loops?: boolean;
  /** Unless told otherwise; else its first picture stands still. */
  plays?: boolean;
};

// The player is far heavier than the screens that show it, which do without when it can't be loaded.
const Player = lazy<ComponentType<VectorAnimationProps>>(() =>
  import('./VectorPlayer').catch(() => ({ default: () => null })),
);

/** Fills its box. */
export function VectorAnimation(props: VectorAnimationProps) {
  return (
    <View style={StyleSheet.absoluteFill} aria-hidden>
      <Suspense fallback={null}>
        <Player {...props} />
      </Suspense>
    </View>
  );
}
