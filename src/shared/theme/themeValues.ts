import { colors, lightTheme, spacings } from './theme';

export { getColor, getColorKeys } from '#/quarl/old/colors';

type PxValue = number | string;

/** Converts lengths for a style: numbers count in spacing units, texts stay as they are. */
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

export function getThemeColors(): string[] {
  return Object.values(colors).flatMap((shades) => Object.values(shades));
}
