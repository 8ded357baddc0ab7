/*
 * Draws a brand's sign as SVG paths with its name beside it. `brand` both picks the paths and
 * supplies the word, and `height` scales sign, gap and lettering together. The colours are read
 * straight from the light theme, so the mark doesn't follow the colour scheme; on dark ground the
 * caller must pass `color`.
 */
import { View } from 'react-native';
import { Path, Svg } from 'react-native-svg';
import { TextBase } from './TextBase';
import { lightTheme } from './themes';

const AZURE = lightTheme.quarlOld.colors.primary[700];
const PALE_AZURE = lightTheme.quarlOld.colors.primary[600];

/** Both brands are drawn from the same two feathers. */
const BRANDS = {
  Kestrane: [
    { d: 'M7 4a3 3 0 0 1 3 3v18a3 3 0 0 1-6 0V7a3 3 0 0 1 3-3Z', fill: AZURE },
    { d: 'M12.5 15C14 8.5 20 4 28 4C28 11.5 21.5 16 12.5 15Z', fill: PALE_AZURE },
    { d: 'M12.5 17C21.5 16 28 20.5 28 28C20 28 14 23.5 12.5 17Z', fill: AZURE },
  ],
  Ondrel: [
    { d: 'M15.5 4A12 12 0 0 0 15.5 28C11.5 25 10 20.5 10 16C10 11.5 11.5 7 15.5 4Z', fill: AZURE },
    {
      d: 'M16.5 4A12 12 0 0 1 16.5 28C20.5 25 22 20.5 22 16C22 11.5 20.5 7 16.5 4Z',
      fill: PALE_AZURE,
    },
  ],
};

type WordMarkProps = {
  brand: keyof typeof BRANDS;
  /** In px. */
  height?: number;
  /** The colour of the word; white on dark ground. */
  color?: string;
};

export function WordMark({
  brand,
  height = 32,
  color = lightTheme.quarlOld.colors.shade[900],
}: WordMarkProps) {
  // At the default height of 32 the sign is 32 px square, the gap 8 px and the font size 22.4.
  // `accessible` joins sign and word into one element, so a screen reader meets a single image
  // labelled with the brand.
  return (
    <View
      accessible
      accessibilityRole="image"
      accessibilityLabel={brand}
      style={{ flexDirection: 'row', alignItems: 'center', gap: height / 4 }}
    >
      <Svg width={height} height={height} viewBox="0 0 32 32">
        {BRANDS[brand].map((path) => (
          <Path key={path.d} {...path} />
        ))}
      </Svg>
      <TextBase style={{ fontFamily: 'Lato-Bold', fontSize: height * 0.7, color }}>
        {brand}
      </TextBase>
    </View>
  );
}
