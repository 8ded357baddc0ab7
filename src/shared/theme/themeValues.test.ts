/*
 * Pins down how lengths and colour names turn into style values, including the input that throws.
 */
import { expect, test } from 'vitest';
import { lightTheme } from './theme';
import { getColor, getColorKeys, makePxValue } from './themeValues';

// A number counts units of 8px, so 1.5 gives 12px. Zero keeps its unit, a text passes through, and
// an empty list gives an empty text.
test.each([
  [2, '16px'],
  [[0, 2], '0px 16px'],
  [[1.5, 'auto'], '12px auto'],
  [[], ''],
])('%j as a length is "%s"', (value, text) => {
  expect(makePxValue(value)).toBe(text);
});

test('a style takes at most four lengths', () => {
  expect(() => makePxValue([1, 2, 3, 4, 5])).toThrow(
    'Error in makePxValue: array length should be less than or equal to 4',
  );
});

// A known family with a missing shade gives undefined, so callers must expect that. An unknown
// family throws and lists the valid keys.
test('a family lacks some shades, but an unknown family is a mistake', () => {
  expect(getColor(lightTheme, 'primary.920')).toBe('rgba(43, 140, 255, 0.05)');
  expect(getColor(lightTheme, 'primary.123')).toBeUndefined();
  expect(() => getColor(lightTheme, 'pink.900')).toThrow(
    `Invalid color prop\n\nReceived color: pink.900\n\nValid color values:\n ${getColorKeys().join(',')}`,
  );
});
