import type { QuarlTheme } from '#/quarl/themes';
import { colors, lightTheme, spacings } from './theme';

export { getColor, getColorKeys } from '#/quarl/old/colors';

type PxValue = number | string;

/** Lengths for a style: numbers count in spacing units, texts stand as they are. */
export function makePxValue(value: PxValue | readonly PxValue[]) {
  const values = [value].flat();
  if (values.length > 4) {
    throw new Error('Error in makePxValue: array length should be less than or equal to 4');
  }
  return values
    .map((part) => (typeof part === 'number' ? `${part * spacings.unit}px` : part))
    .join(' ');
}

export function getVariantColorKeys() {
  return Object.keys(lightTheme.quarlOld.colors);
}

type LineHeights = QuarlTheme['quarlOld']['fonts']['lineHeight'];

const LINE_HEIGHT_NAMES: Record<string, keyof LineHeights> = {
  xxsmall: 'xsmall',
  xsmall: 'small',
  small: 'small',
  medium: 'medium',
  xlarge: 'xlarge',
  xxlarge: 'xxlarge',
  xxxlarge: 'xxlarge',
};

export function getLineHeight(
  theme: { quarlOld: { fonts: { lineHeight: LineHeights } } },
  sizeName: string,
) {
  return theme.quarlOld.fonts.lineHeight[LINE_HEIGHT_NAMES[sizeName] ?? 'large'];
}

export function getThemeColors(): string[] {
  return Object.values(colors).flatMap((shades) => Object.values(shades));
}
