import { useEffect, useState } from 'react';
import { Animated, StyleSheet } from 'react-native';
import Svg from 'react-native-svg';
import { TINT } from '#/quarl/illustrations/colors';
import { Leaf } from '#/quarl/illustrations/Leaf';
import { useKeyboard } from '../pages/useKeyboard';
import { animateHeader } from './animateHeader';

const HEIGHT = 160;

/** A leaf of the company's sign, as large as its place allows, at its upper right. */
export function HeaderLeaf() {
  return (
    <Svg
      width="100%"
      height="100%"
      viewBox={`0 0 240 ${HEIGHT}`}
      preserveAspectRatio="xMaxYMin meet"
      style={StyleSheet.absoluteFill}
    >
      <Leaf x={0} y={-110} width={270} height={198} fill={TINT} />
    </Svg>
  );
}

/** Lies behind the title, and leaves while the keyboard is up. */
export function HeaderPicture() {
  const { keyboardVisible } = useKeyboard();
  const [opacity] = useState(() => new Animated.Value(1));

  useEffect(() => {
    animateHeader({ opacityAnimation: opacity, keyboardVisible });
  }, [opacity, keyboardVisible]);

  return (
    <Animated.View style={[styles.header, { opacity }]} aria-hidden>
      <HeaderLeaf />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  header: { position: 'absolute', top: 0, width: '100%', height: HEIGHT, overflow: 'hidden' },
});
