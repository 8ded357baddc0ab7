import { useSyncExternalStore } from 'react';
import { countWindow } from './openWindows';

/** In ms: how long a system window takes to close after its answer. */
const DEPARTURE = 400;

const listeners = new Set<() => void>();
let openWindow: object | undefined;

function subscribe(listener: () => void) {
  listeners.add(listener);
  return () => {
    listeners.delete(listener);
  };
}

function setOpenWindow(window?: object) {
  openWindow = window;
  for (const listener of listeners) listener();
}

/** For all that has the phone open a window of its own: a file picker, a share sheet, a checkout. */
export async function showSystemWindow<Answer>(show: () => Promise<Answer>) {
  const window = {};
  const leave = countWindow();
  setOpenWindow(window);
  try {
    return await show();
  } finally {
    leave();
    setTimeout(() => {
      if (openWindow === window) setOpenWindow();
    }, DEPARTURE);
  }
}

/**
 * Forgets a system window that never told that it was closed: the user must have left it to open
 * one of the app's.
 */
export function forgetSystemWindow() {
  if (openWindow) setOpenWindow();
}

const isOpen = () => openWindow !== undefined;

export function useIsSystemWindowOpen() {
  return useSyncExternalStore(subscribe, isOpen);
}
