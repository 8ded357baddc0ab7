import { NightBackground } from '#/quarl/NightBackground';

const GLOWS = {
  positive: 'positive',
  neutral: 'plain',
  warning: 'notice',
  negative: 'negative',
} as const;

export type BannerTone = keyof typeof GLOWS;

/** The night behind a details header, whose glow tells how the payment stands. */
export function StatusBanner({ tone }: { tone: BannerTone }) {
  return <NightBackground glow={GLOWS[tone]} leafWidth={240} />;
}
