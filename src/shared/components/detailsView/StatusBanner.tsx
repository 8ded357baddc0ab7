import { useId } from 'react';
import { View } from 'react-native';
import Svg, { Circle, Defs, LinearGradient, Path, Rect, Stop } from 'react-native-svg';

const TINTS = {
  positive: '#0f8a5f',
  neutral: '#2b5fb8',
  warning: '#a8700f',
  negative: '#a8333f',
};

export type BannerTone = keyof typeof TINTS;

/** A night sky whose glow tells how the payment stands. */
export function StatusBanner({ tone, height }: { tone: BannerTone; height: number }) {
  const glowId = useId();
  const tint = TINTS[tone];
  return (
    <View style={{ position: 'absolute', top: 0, left: 0, right: 0, height }} aria-hidden>
      <Svg width="100%" height="100%" viewBox="0 0 360 100" preserveAspectRatio="xMidYMid slice">
        <Defs>
          <LinearGradient id={glowId} x1="0" y1="0" x2="1" y2="0.4">
            <Stop offset="0.35" stopColor="#111b33" />
            <Stop offset="1" stopColor={tint} />
          </LinearGradient>
        </Defs>
        <Rect width="360" height="100" fill={`url(#${glowId})`} />
        <Circle cx="322" cy="8" r="46" fill="#ffffff" fillOpacity="0.05" />
        <Circle cx="322" cy="8" r="78" fill="#ffffff" fillOpacity="0.04" />
        <Path
          d="M0 84 C90 62 150 100 240 80 S330 66 360 74 V100 H0 Z"
          fill="#0b1226"
          fillOpacity="0.28"
        />
      </Svg>
    </View>
  );
}
