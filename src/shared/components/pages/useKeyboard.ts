/*
 * Turns the platform's keyboard events into a boolean that redraws the component; it starts out
 * false, and both listeners go when the component unmounts.
 */
import { useEffect, useState } from 'react';
import { onKeyboardHide, onKeyboardShow } from '#/platform/input/keyboard';

export function useKeyboard() {
  const [keyboardVisible, setKeyboardVisible] = useState(false);

  useEffect(() => {
    const ignoreShow = onKeyboardShow(() => setKeyboardVisible(true));
    const ignoreHide = onKeyboardHide(() => setKeyboardVisible(false));
    return () => {
      ignoreShow();
      ignoreHide();
    };
  }, []);

  return { keyboardVisible };
}
