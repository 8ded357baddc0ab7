/*
 * Works out the style of the box around a field from the field's state. One line colour is chosen
 * first and then used for the border, the second line inside it and the halo, so the three agree.
 */
import type { ViewStyle } from 'react-native';
import { useQuarlTheme } from '../QuarlProvider';
import { CORNER, type QuarlTheme } from '../themes';

/**
 * Appended to a six-digit hex colour as its alpha: #0E68DE becomes #0E68DE2E, about 18% opaque. A
 * focused field takes its line from `negative` or `primary` 900, and these must stay hex, since an
 * `rgba()` text with this suffix is no valid colour.
 */
const HALO_ALPHA = '2E';

type FieldState = {
  errorText?: string;
  successText?: string;
  variant?: 'outlined' | 'filled';
  disabled?: boolean;
  isFocused?: boolean;
};

/**
 * The first match wins: an error keeps its colour in focus, while a success gives way to the focus
 * colour until the field is left.
 */
function getLineColor({ quarlOld }: QuarlTheme, field: FieldState) {
  const { negative, positive, primary, shade } = quarlOld.colors;
  if (field.errorText) return negative[900];
  if (field.isFocused) return primary[900];
  if (field.successText) return positive[900];
  return field.variant === 'filled' ? 'transparent' : shade[940];
}

/** The box in which a field shows its value, whether that is typed there or chosen elsewhere. */
export function useFieldBox(field: FieldState): ViewStyle {
  const theme = useQuarlTheme();
  const { background } = theme.quarlOld.colors;
  const lineColor = getLineColor(theme, field);
  const shadows = [
    // A second line inside thickens the border without moving the text.
    (field.errorText || field.isFocused) && `inset 0 0 0 1px ${lineColor}`,
    field.isFocused && `0 0 0 3px ${lineColor}${HALO_ALPHA}`,
  ].filter(Boolean);

  // Counts only while the field is enabled; a disabled one looks the same in both variants.
  const face = field.variant === 'filled' ? background[500] : background[300];

  return {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    minHeight: 48,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderRadius: CORNER,
    borderColor: lineColor,
    backgroundColor: field.disabled ? background[400] : face,
    boxShadow: shadows.join(', ') || undefined,
  };
}
