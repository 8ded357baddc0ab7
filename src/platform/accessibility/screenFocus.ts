import { useLayoutEffect, useRef } from 'react';
import type { View, ViewProps } from 'react-native';
import { keepFocusInside } from './keepFocusInside';
import { noFocusRing } from './keyboardFocus';

/**
 * Whether the focused control belonged to a screen that has closed. A dialog above keeps its focus.
 */
function isFocusLost() {
  const focused = document.activeElement;
  return !focused || focused === document.body || focused.closest('main') !== null;
}

/**
 * Marks the page's main part, and brings the focus along: a new screen takes it, and one
 * that the user comes back to gives it to the control that they left by.
 */
export function useScreenFocus(isInFront: boolean) {
  const screen = useRef<View>(null);
  const lastFocused = useRef<HTMLElement>(null);

  useLayoutEffect(() => {
    const main = screen.current as unknown as HTMLElement | null;
    if (!isInFront || !main) return undefined;
    if (isFocusLost() && !main.contains(document.activeElement)) {
      const control = lastFocused.current?.isConnected ? lastFocused.current : main;
      control.focus({ preventScroll: true });
    }
    const stopKeeping = keepFocusInside(main);
    return () => {
      stopKeeping();
      const focused = document.activeElement as HTMLElement | null;
      lastFocused.current = main.contains(focused) ? focused : null;
    };
  }, [isInFront]);

  return { ref: screen, role: 'main', tabIndex: -1, style: noFocusRing } satisfies ViewProps & {
    ref: unknown;
  };
}
