import { useEffect, useState } from 'react';
import { onKeyboardHide, onKeyboardShow } from './keyboard';

/**
 * Stays 0 until the keyboard shows, and returns to 0 when it hides. Both subscriptions last as
 * long as the component is mounted.
 */
export function useKeyboardHeight() {
  const [height, setHeight] = useState(0);
  useEffect(() => {
    const stopHearingShow = onKeyboardShow(setHeight);
    const stopHearingHide = onKeyboardHide(() => setHeight(0));
    return () => {
      stopHearingShow();
      stopHearingHide();
    };
  }, []);
  return height;
}
