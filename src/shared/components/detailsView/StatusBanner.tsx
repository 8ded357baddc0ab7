import { View } from 'react-native';
import { NightBackground } from '#/quarl/NightBackground';

const GLOWS = {
  positive: 'positive',
  neutral: 'plain',
  warning: 'notice',
  negative: 'negative',
} as const;

export type BannerTone = keyof typeof GLOWS;

/** The night behind a details header, whose glow tells how the payment stands. */
export function StatusBanner({ tone, height }: { tone: BannerTone; height: number }) {
  return (
    <View style={{ position: 'absolute', top: 0, left: 0, right: 0, height }}>
      <NightBackground glow={GLOWS[tone]} leafWidth={240} />
    </View>
  );
}
