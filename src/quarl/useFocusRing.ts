import { focusRing } from '#/platform/accessibility/keyboardFocus';
import { useQuarlTheme } from './QuarlProvider';

/** Marks the control that the keyboard has reached; "inside" where its surroundings would cut the ring off. */
export function useFocusRing(side: 'outside' | 'inside' = 'outside') {
  const ring = focusRing(useQuarlTheme().quarlOld.colors.primary[700]);
  return side === 'inside' ? { ...ring, outlineOffset: -2 } : ring;
}
