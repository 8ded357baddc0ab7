import { ALL_ALPHAS, palette, rgba, SLATE, tints, translucents } from './palette';
import { type FontSize, typeScale } from './typeScale';

export const THEME_KEY = 'quarl-theme';

/** The corner of cards, fields, buttons, sheets and pictures. */
export const CORNER = 8;

/** Below what floats over other things; cards that lie flat have none. */
export const FLOATING_SHADOW = `0 1px 2px ${rgba(SLATE, '0.08')}, 0 8px 24px ${rgba(SLATE, '0.1')}`;

const INK = rgba(SLATE);
/** The one colour for text that stands back: a third would be too faint or no different. */
const QUIET = '#566884';
const QUIET_ON_NIGHT = '#B9C5DB';
const PAPER = '#FFFFFF';
/** Lies between cards, and between the parts of a form. */
const GROUND = '#F2F5FA';
const LINE = '#E1E8F2';
/** Borders of what can be filled in; 3 to 1 on paper. */
const EDGE = '#8395AF';
const ACTION = '#0E68DE';
const ACTION_TEXT = '#0B5FCD';
const DISABLED = { text: '#586A85', background: '#E4EAF3', border: '#CFD9E8' };

/** Lie behind the news of a state. They are opaque, to be the same on paper and on the ground. */
const TINTS = { positive: '#E3F4EC', negative: '#FCEBEC', notice: '#FDF3E2' };

/** A line on light surfaces and legible text on dark ones. */
const TONE = [204, 215, 234] as const;

const oldColors = {
  /** 100 to 300: paper; 400 and 600: the ground between; 500: fills. */
  background: {
    100: PAPER,
    200: PAPER,
    300: PAPER,
    400: GROUND,
    500: '#EAEFF7',
    600: GROUND,
  },
  /** 910: a pressed surface; 920 to 940: lines, from faint to the border of a field; from 950: text. */
  shade: {
    500: '#A9B5C7',
    600: EDGE,
    700: '#586A85',
    800: '#264068',
    900: INK,
    910: rgba(SLATE, '0.04'),
    920: LINE,
    930: '#CFD9E8',
    940: EDGE,
    950: QUIET,
    960: QUIET,
    970: INK,
    980: INK,
  },
  tone: {
    900: rgba([236, 241, 250]),
    ...translucents(TONE, [910, 920, 930, 940]),
    950: QUIET_ON_NIGHT,
    960: LINE,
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
    800: ACTION_TEXT,
    900: ACTION,
    ...translucents([43, 140, 255], ALL_ALPHAS),
  },
  positive: { 900: '#0A7A4E', 930: TINTS.positive },
  negative: { 900: '#CC2E38', 930: TINTS.negative },
  neutral: { 900: '#9C5804', 930: TINTS.notice },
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
    /** What the files call themselves, since phones look for that name. */
    family: { lato: { regular: 'TolvaneText-Regular', bold: 'TolvaneText-Bold' } },
    size: Object.fromEntries(
      Object.entries(typeScale).map(([name, { fontSize }]) => [name, fontSize]),
    ) as Record<FontSize, number>,
    lineHeight: {
      xsmall: typeScale.xxsmall.lineHeight,
      small: typeScale.small.lineHeight,
      medium: typeScale.medium.lineHeight,
      large: typeScale.large.lineHeight,
      xlarge: typeScale.xlarge.lineHeight,
      xxlarge: typeScale.xxxlarge.lineHeight,
    },
  },
};

/** "Low contrast" is what a light page shows, "high contrast" what a dark one does. */
const colors = {
  surface: {
    text: {
      normal: { lowContrast: INK, highContrast: '#FFFFFF' },
      subtle: { lowContrast: QUIET, highContrast: QUIET_ON_NIGHT },
      subdued: { lowContrast: QUIET, highContrast: QUIET_ON_NIGHT },
    },
    background: {
      level1: { lowContrast: '#E9EEF6', highContrast: '#0B1226' },
      level2: { lowContrast: PAPER, highContrast: '#111B33' },
      level3: { lowContrast: PAPER, highContrast: '#1B2947' },
    },
    border: {
      normal: { lowContrast: '#CFD9E8', highContrast: 'rgba(255, 255, 255, 0.24)' },
      subtle: { lowContrast: LINE, highContrast: 'rgba(255, 255, 255, 0.12)' },
    },
  },
  feedback: {
    text: {
      positive: { lowContrast: '#0A7A4E', highContrast: '#FFFFFF' },
      negative: { lowContrast: '#CC2E38', highContrast: '#FFFFFF' },
      notice: { lowContrast: '#9C5804', highContrast: '#FFFFFF' },
      information: { lowContrast: ACTION_TEXT, highContrast: '#FFFFFF' },
      neutral: { lowContrast: QUIET, highContrast: '#FFFFFF' },
    },
    background: {
      positive: { lowContrast: TINTS.positive, highContrast: '#0A7A4E' },
      negative: { lowContrast: TINTS.negative, highContrast: '#CC2E38' },
      notice: { lowContrast: TINTS.notice, highContrast: '#9C5804' },
      information: { lowContrast: '#E9F3FF', highContrast: ACTION },
      neutral: { lowContrast: '#EDF1F7', highContrast: '#264068' },
    },
  },
  action: {
    text: {
      primary: { default: '#FFFFFF', disabled: DISABLED.text },
      secondary: { default: ACTION_TEXT, disabled: DISABLED.text },
      link: { default: ACTION_TEXT, disabled: DISABLED.text },
    },
    background: {
      primary: {
        default: ACTION,
        hover: ACTION_TEXT,
        active: '#094FAD',
        disabled: DISABLED.background,
      },
      secondary: {
        default: 'transparent',
        hover: 'rgba(43, 140, 255, 0.05)',
        active: 'rgba(43, 140, 255, 0.10)',
        disabled: 'transparent',
      },
    },
    border: { primary: { default: ACTION, hover: ACTION_TEXT, disabled: DISABLED.border } },
  },
  skeleton: { bar: '#E9EEF6', sweep: '#F5F8FC' },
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
