import { ALL_ALPHAS, palette, rgba, SLATE, tints, translucents } from './palette';

export const THEME_KEY = 'quarl-theme';

/**
 * Lines are drawn in 910 to 940 and text is written in 950 to 980, so they are
 * denser than the palette's: the faintest text still has a contrast of 4.5 to 1
 * on every light surface.
 */
const INK = {
  910: rgba(SLATE, '0.03'),
  920: rgba(SLATE, '0.09'),
  930: rgba(SLATE, '0.14'),
  940: rgba(SLATE, '0.28'),
  950: rgba(SLATE, '0.70'),
  960: rgba(SLATE, '0.76'),
  970: rgba(SLATE, '0.86'),
  980: rgba(SLATE, '0.94'),
};

/** A line on light surfaces and legible text on dark ones. */
const TONE = [204, 215, 234] as const;

const oldColors = {
  /**
   * 100 and 200: the page; 300: what lies raised on it; 400: a recess; 500: fills;
   * 600: bands and lines between the parts of a page.
   */
  background: {
    100: '#F8FAFD',
    200: '#F8FAFD',
    300: '#FFFFFF',
    400: '#F2F5FA',
    500: '#EAEFF7',
    600: '#EDF1F8',
  },
  shade: {
    500: '#A9B5C7',
    600: '#7C8BA3',
    700: '#586A85',
    800: '#264068',
    900: rgba(SLATE),
    ...INK,
  },
  tone: {
    900: rgba([236, 241, 250]),
    ...translucents(TONE, [910, 920, 930, 940]),
    950: rgba(TONE, '0.62'),
    960: rgba(TONE, '0.70'),
    970: rgba(TONE, '0.82'),
    980: rgba(TONE, '0.94'),
  },
  /** 700 is the brand's azure; 800 and 900 are deep enough to be, or to carry, text. */
  primary: {
    100: '#F5F9FF',
    200: '#E9F3FF',
    300: '#D6E8FF',
    400: '#BCD9FF',
    500: '#93C3FF',
    600: '#62AAFF',
    700: '#2B8CFF',
    800: '#0B5FCD',
    900: '#0E68DE',
    ...translucents([43, 140, 255], ALL_ALPHAS),
  },
  positive: { 900: '#0A7A4E', ...translucents([10, 122, 78], ALL_ALPHAS) },
  negative: { 900: '#CC2E38', ...translucents([204, 46, 56], ALL_ALPHAS) },
  neutral: { 900: '#9C5804', ...translucents([190, 116, 10], ALL_ALPHAS) },
  light: palette.cloud,
  overlay: {
    50: 'rgba(22, 47, 86, 0.24)',
    100: 'rgba(17, 27, 51, 0.38)',
    200: 'rgba(17, 27, 51, 0.60)',
  },
  /** Lies behind the light texts of tooltips. */
  highlight: { 700: '#264068', 800: '#1D355B', 900: '#162F56' },
  white: palette.white,
  dark: { 800: '#1B2947', 900: '#111B33', ...tints([17, 27, 51], [700]) },
  cloud: palette.cloud,
  slate: palette.slate,
  sapphire: palette.sapphire,
};

const quarlOld = {
  colors: oldColors,
  spacings: {
    unit: 8,
    xxsmall: 2,
    xsmall: 4,
    small: 8,
    medium: 12,
    large: 16,
    xlarge: 20,
    xxlarge: 24,
    xxxlarge: 32,
  },
  fonts: {
    family: { lato: { regular: 'Lato-Regular', bold: 'Lato-Bold', light: 'Lato-Light' } },
    size: {
      xxsmall: 11,
      xsmall: 12,
      small: 13,
      medium: 14,
      large: 16,
      xlarge: 18,
      xxlarge: 20,
      xxxlarge: 24,
      xxxxlarge: 32,
    },
    lineHeight: { xsmall: 14, small: 18, medium: 20, large: 24, xlarge: 26, xxlarge: 32 },
  },
};

/** "Low contrast" is what a light page shows, "high contrast" what a dark one does. */
const colors = {
  surface: {
    text: {
      normal: { lowContrast: rgba(SLATE), highContrast: '#FFFFFF' },
      subtle: { lowContrast: '#3D5273', highContrast: 'rgba(255, 255, 255, 0.87)' },
      subdued: { lowContrast: '#586A85', highContrast: 'rgba(255, 255, 255, 0.70)' },
    },
    background: {
      level1: { lowContrast: '#E9EEF6', highContrast: '#0B1226' },
      level2: { lowContrast: '#F8FAFD', highContrast: '#111B33' },
      level3: { lowContrast: '#FFFFFF', highContrast: '#1B2947' },
    },
    border: {
      normal: { lowContrast: '#CFD9E8', highContrast: 'rgba(255, 255, 255, 0.24)' },
      subtle: { lowContrast: '#E1E8F2', highContrast: 'rgba(255, 255, 255, 0.12)' },
    },
  },
  feedback: {
    text: {
      positive: { lowContrast: '#0A7A4E', highContrast: '#FFFFFF' },
      negative: { lowContrast: '#CC2E38', highContrast: '#FFFFFF' },
      notice: { lowContrast: '#9C5804', highContrast: '#FFFFFF' },
      information: { lowContrast: '#0B5FCD', highContrast: '#FFFFFF' },
      neutral: { lowContrast: '#3D5273', highContrast: '#FFFFFF' },
    },
    background: {
      positive: { lowContrast: '#E3F4EC', highContrast: '#0A7A4E' },
      negative: { lowContrast: '#FCEBEC', highContrast: '#CC2E38' },
      notice: { lowContrast: '#FDF3E2', highContrast: '#9C5804' },
      information: { lowContrast: '#E9F3FF', highContrast: '#0E68DE' },
      neutral: { lowContrast: '#EDF1F7', highContrast: '#264068' },
    },
  },
  action: {
    text: {
      primary: { default: '#FFFFFF', disabled: '#FFFFFF' },
      secondary: { default: '#0B5FCD', disabled: '#93C3FF' },
      link: { default: '#0B5FCD', disabled: '#93C3FF' },
    },
    background: {
      primary: { default: '#0E68DE', hover: '#0B5FCD', active: '#094FAD', disabled: '#93C3FF' },
      secondary: {
        default: 'transparent',
        hover: 'rgba(43, 140, 255, 0.05)',
        active: 'rgba(43, 140, 255, 0.10)',
        disabled: 'transparent',
      },
    },
    border: { primary: { default: '#0E68DE', hover: '#0B5FCD', disabled: '#93C3FF' } },
  },
};

const spacing = {
  0: 0,
  1: 2,
  2: 4,
  3: 8,
  4: 12,
  5: 16,
  6: 20,
  7: 24,
  8: 32,
  9: 40,
  10: 48,
  11: 56,
} as const;

export const lightTheme = { quarlOld, colors, spacing, fonts: quarlOld.fonts };
export type QuarlTheme = typeof lightTheme;

type ContrastPair = { lowContrast: string; highContrast: string };

function swapContrast<Group extends Record<string, ContrastPair>>(group: Group) {
  return Object.fromEntries(
    Object.entries(group).map(([name, { lowContrast, highContrast }]) => [
      name,
      { lowContrast: highContrast, highContrast: lowContrast },
    ]),
  ) as Group;
}

export const darkTheme: QuarlTheme = {
  ...lightTheme,
  colors: {
    ...colors,
    surface: {
      text: swapContrast(colors.surface.text),
      background: swapContrast(colors.surface.background),
      border: swapContrast(colors.surface.border),
    },
  },
};

export const paymentTheme = { light: lightTheme, dark: darkTheme };

type Family = keyof typeof oldColors;
/** A colour of the older set, such as "shade.950". */
export type OldColor = {
  [Name in Family]: `${Name}.${Extract<keyof (typeof oldColors)[Name], number>}`;
}[Family];

type Paths<Node> = {
  [Key in keyof Node & string]: Node[Key] extends string ? Key : `${Key}.${Paths<Node[Key]>}`;
}[keyof Node & string];
/** A colour of the newer set, such as "surface.text.normal.lowContrast". */
export type Color = Paths<typeof colors>;
export type Spacing = `spacing.${keyof typeof spacing}`;
export type FontSize = keyof typeof quarlOld.fonts.size;
