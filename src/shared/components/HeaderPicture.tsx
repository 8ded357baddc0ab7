import { useEffect, useId, useState } from 'react';
import { Animated, StyleSheet } from 'react-native';
import Svg, { Circle, Defs, LinearGradient, Path, Rect, Stop } from 'react-native-svg';
import { animateHeader } from './animateHeader';
import { useKeyboard } from './useKeyboard';

const AZURE = '#2B8CFF';
const HEIGHT = 160;

/** Lies behind the title, and leaves while the keyboard is up. */
export function HeaderPicture() {
  const sky = useId();
  const ribbon = useId();
  const { keyboardVisible } = useKeyboard();
  const [opacity] = useState(() => new Animated.Value(1));

  useEffect(() => {
    animateHeader({ opacityAnimation: opacity, keyboardVisible });
  }, [opacity, keyboardVisible]);

  return (
    <Animated.View style={[styles.header, { opacity }]} aria-hidden>
      <Svg width="100%" height="100%">
        <Defs>
          <LinearGradient id={sky} x1="0" y1="0" x2="0" y2="1">
            <Stop offset="0" stopColor={AZURE} stopOpacity={0.2} />
            <Stop offset="1" stopColor={AZURE} stopOpacity={0} />
          </LinearGradient>
        </Defs>
        <Rect width="100%" height="100%" fill={`url(#${sky})`} />
      </Svg>
      <Svg width={190} height={HEIGHT} viewBox="170 0 190 160" style={styles.ribbons}>
        <Defs>
          <LinearGradient id={ribbon} x1="1" y1="0" x2="0" y2="1">
            <Stop offset="0" stopColor={AZURE} stopOpacity={0.34} />
            <Stop offset="1" stopColor={AZURE} stopOpacity={0} />
          </LinearGradient>
        </Defs>
        <Circle cx={326} cy={10} r={92} fill={`url(#${ribbon})`} />
        <Path d="M170 0C214 58 282 62 360 40V0Z" fill={`url(#${ribbon})`} />
        <Circle cx={326} cy={10} r={120} fill="none" stroke={AZURE} strokeOpacity={0.12} />
      </Svg>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  header: { position: 'absolute', top: 0, width: '100%', height: HEIGHT },
  ribbons: { position: 'absolute', top: 0, right: 0 },
});
