/** Every text of both generations of components has one of these sizes. */
export const typeScale = {
  /** Badges, the tab bar, the axes of charts. */
  xxsmall: { fontSize: 12, lineHeight: 16 },
  /** Details under an amount, hints, errors, captions. */
  xsmall: { fontSize: 13, lineHeight: 18 },
  /** Secondary body, labels of fields. */
  small: { fontSize: 14, lineHeight: 20 },
  medium: { fontSize: 15, lineHeight: 22 },
  /** Titles of pages and rows, amounts in a list, what is typed. */
  large: { fontSize: 17, lineHeight: 24 },
  /** Parts of a form, dialogs, empty states. */
  xlarge: { fontSize: 20, lineHeight: 28 },
  xxlarge: { fontSize: 24, lineHeight: 32 },
  /** The total of a card. */
  xxxlarge: { fontSize: 28, lineHeight: 36 },
  /** The one number that a screen is about. */
  xxxxlarge: { fontSize: 34, lineHeight: 42 },
} as const;

export type FontSize = keyof typeof typeScale;
