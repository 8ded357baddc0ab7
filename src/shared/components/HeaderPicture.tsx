/*
 * Draws two large leaves at the top edge of a screen and fades them as the keyboard comes and
 * goes. The picture is positioned absolutely and takes no room, so the page has to leave space for
 * it.
 */
import { useEffect, useState } from 'react';
import { Animated, StyleSheet } from 'react-native';
import Svg from 'react-native-svg';
import { TINT } from '#/quarl/illustrations/colors';
import { Leaf } from '#/quarl/illustrations/Leaf';
import { animateHeader } from './animateHeader';
import { useKeyboard } from './useKeyboard';

/**
 * The page of `AnimatedVerificationLoader` pads its top by the same 160; change both together.
 */
const HEIGHT = 160;

/** The leaves of the company's sign behind the title; they leave while the keyboard is up. */
export function HeaderPicture() {
  const { keyboardVisible } = useKeyboard();
  // Kept in state so that every render uses the same value and a running fade isn't lost.
  const [opacity] = useState(() => new Animated.Value(1));

  useEffect(() => {
    animateHeader({ opacityAnimation: opacity, keyboardVisible });
  }, [opacity, keyboardVisible]);

  return (
    <Animated.View style={[styles.header, { opacity }]} aria-hidden>
      <Svg width={240} height={HEIGHT} viewBox={`0 0 240 ${HEIGHT}`}>
        <Leaf x={0} y={-110} width={270} height={198} fill={TINT} />
        <Leaf x={0} y={HEIGHT + 137} width={270} height={-198} fill="#F5F9FF" />
      </Svg>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  header: {
    position: 'absolute',
    top: 0,
    width: '100%',
    height: HEIGHT,
    alignItems: 'flex-end',
    overflow: 'hidden',
  },
});
