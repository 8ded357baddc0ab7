/*
 * Keeps the splash picture above the first screen as one animated layer. When `isScreenDrawn`
 * turns true, an effect fades the layer out, and the end of the fade sets the state that removes
 * it.
 */
import { useEffect, useState } from 'react';
import { Animated, StyleSheet } from 'react-native';
import { SplashPicture } from '#/platform/lifecycle/SplashPicture';
import { DURATIONS, fade } from '#/quarl/motion';

/** Lies over the first screen until that is drawn, and then fades into it. */
export function SplashCover({ isScreenDrawn }: { isScreenDrawn: boolean }) {
  // Created once and kept: a new value on each render would run the effect again.
  const [opacity] = useState(() => new Animated.Value(1));
  const [hasFaded, setHasFaded] = useState(false);

  useEffect(() => {
    if (!isScreenDrawn) return undefined;
    const change = fade(opacity, { to: 0, duration: DURATIONS.appear });
    // A stopped fade also calls back, with `finished` false, and must not remove the cover.
    change.start(({ finished }) => finished && setHasFaded(true));
    return () => change.stop();
  }, [isScreenDrawn, opacity]);

  if (hasFaded) return null;
  return (
    <Animated.View style={[styles.cover, { opacity }]} aria-hidden>
      <SplashPicture />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  cover: {
    ...StyleSheet.absoluteFill,
    backgroundColor: 'rgb(17, 27, 51)',
    pointerEvents: 'none',
  },
});
