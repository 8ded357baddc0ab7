import { createLiveValue, useLiveValue } from '../liveValue';
import { countWindow } from './openWindows';

/** In ms: how long a system window takes to close after its answer. */
const DEPARTURE = 400;

const openWindow = createLiveValue<object | undefined>(undefined);

/** For all that has the phone open a window of its own: a file picker, a share sheet, a checkout. */
export async function showSystemWindow<Answer>(show: () => Promise<Answer>) {
  const window = {};
  const leave = countWindow();
  openWindow.change(window);
  try {
    return await show();
  } finally {
    leave();
    setTimeout(() => {
      if (openWindow.read() === window) openWindow.change(undefined);
    }, DEPARTURE);
  }
}

/**
 * Forgets a system window that never told that it was closed: the user must have left it to open
 * one of the app's.
 */
export function forgetSystemWindow() {
  openWindow.change(undefined);
}

export function useIsSystemWindowOpen() {
  return useLiveValue(openWindow) !== undefined;
}
