/*
 * Draws the decoration behind the tour: leaves that come down from above on the last page, and a
 * disc that fades out meanwhile. Going back from the last page reverses both. They change in
 * parallel and take equally long.
 */
import { useEffect, useState } from 'react';
import { Animated, StyleSheet, useWindowDimensions, View } from 'react-native';
import Svg from 'react-native-svg';
import { Leaf } from '#/quarl/illustrations/Leaf';
import { DURATIONS, fade, travel } from '#/quarl/motion';
import { useTheme } from '#/shared/theme/theme';
import { getColor } from '#/shared/theme/themeValues';

/** How far above its place the picture hangs until the last page, in window heights. */
const RAISED = 508 / 812;

type WalkthroughBackgroundProps = {
  isLastPage: boolean;
  /** Of the pictures that are drawn over it. */
  pictureHeight: number;
};

/** A disc behind the pictures; for the last one it makes room for the company's leaves. */
export function WalkthroughBackground({ isLastPage, pictureHeight }: WalkthroughBackgroundProps) {
  const theme = useTheme();
  const { height } = useWindowDimensions();
  // With a window 812 high the leaves hang at -508, so only the lowest 142 of their 650 are in
  // view until the last page brings them to 0.
  const leavesTop = isLastPage ? 0 : -RAISED * height;
  const [offset] = useState(() => new Animated.Value(leavesTop));
  const [discOpacity] = useState(() => new Animated.Value(1));

  useEffect(() => {
    const change = Animated.parallel([
      travel(offset, { to: leavesTop, duration: DURATIONS.page }),
      fade(discOpacity, { to: isLastPage ? 0 : 1, duration: DURATIONS.page }),
    ]);
    change.start();
    // Ends a half-done change before the next one starts, so that two of them never drive the same
    // values.
    return () => change.stop();
  }, [offset, discOpacity, leavesTop, isLastPage]);

  // The disc is measured in shares of the picture's height, so it stays behind the same part of
  // the picture when that shrinks. At 812 it reaches from 192 to 452.
  return (
    <View aria-hidden style={styles.background}>
      <Animated.View style={[styles.leaves, { transform: [{ translateY: offset }] }]}>
        <Svg width="100%" height="100%" viewBox="0 0 375 650" preserveAspectRatio="xMaxYMax slice">
          <Leaf x={-20} y={-10} width={440} height={323} fill="#1B3A6B" />
          <Leaf x={-20} y={642} width={440} height={-323} fill="#16294C" />
        </Svg>
      </Animated.View>
      <Animated.View
        style={[
          styles.disc,
          {
            top: (192 / 812) * pictureHeight,
            height: (260 / 812) * pictureHeight,
            backgroundColor: getColor(theme, 'primary.940'),
            opacity: discOpacity,
          },
        ]}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  background: { ...StyleSheet.absoluteFill, overflow: 'hidden', pointerEvents: 'none' },
  leaves: { position: 'absolute', top: 0, width: '100%', height: `${(650 / 812) * 100}%` },
  disc: { position: 'absolute', alignSelf: 'center', aspectRatio: 1, borderRadius: 1000 },
});
