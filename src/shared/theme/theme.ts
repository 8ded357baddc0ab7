/*
 * Gathers fonts, spacings and colours, and hands the current theme to components through a React
 * context. ThemeProvider sets the theme for its subtree and useTheme reads the nearest one.
 */
import { createContext, createElement, type ReactNode, useContext } from 'react';
import * as quarl from '#/quarl/themes';

export { palette as colors } from '#/quarl/palette';
export { THEME_KEY } from '#/quarl/themes';

export const fonts = {
  family: { lato: { regular: 'Lato-Regular', bold: 'Lato-Bold', light: 'Lato-Light' } },
  size: {
    xxsmall: '10px',
    xsmall: '12px',
    small: '13px',
    medium: '14px',
    large: '16px',
    xlarge: '18px',
    xxlarge: '20px',
    xxxlarge: '24px',
    xxxxlarge: '32px',
  },
  weight: { light: '300', regular: '400', bold: '700' },
  lineHeight: {
    xsmall: '14px',
    small: '18px',
    medium: '20px',
    large: '24px',
    xlarge: '30px',
    xxlarge: '36px',
  },
  letterSpacing: { small: 0, medium: 0.5, large: 1 },
} as const;

/**
 * Only unit is a number, because makePxValue multiplies by it: 1.5 becomes 12px. The named sizes
 * are finished CSS lengths.
 */
export const spacings = {
  unit: 8,
  xxsmall: '2px',
  xsmall: '4px',
  small: '8px',
  medium: '12px',
  large: '16px',
  xlarge: '20px',
  xxlarge: '24px',
  xxxlarge: '32px',
} as const;

/**
 * The theme carries letter spacing as px texts, while the exported fonts keep plain numbers, so
 * the two can't be swapped.
 */
const themeFonts = {
  ...fonts,
  letterSpacing: { small: '0px', medium: '0.5px', large: '1px' },
} as const;

export const lightTheme = { ...quarl.lightTheme, fonts: themeFonts };
/**
 * Derived from the light theme, so another theme must have the same shape to be given to
 * ThemeProvider.
 */
export type Theme = typeof lightTheme;
export default lightTheme;

/**
 * The default lets useTheme work outside a provider, where it gives the light theme.
 */
const ThemeContext = createContext<Theme>(lightTheme);

export function ThemeProvider({ theme, children }: { theme: Theme; children: ReactNode }) {
  return createElement(ThemeContext, { value: theme }, children);
}

export function useTheme() {
  return useContext(ThemeContext);
}
