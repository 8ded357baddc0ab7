import { useEffect } from 'react';

/** In ms: lets the last window leave, and a second tap on its button go by. */
const PAUSE = 400;

const waiting: (() => void)[] = [];
let openWindows = 0;
let pause: ReturnType<typeof setTimeout>;

function callNext() {
  clearTimeout(pause);
  pause = setTimeout(() => {
    if (openWindows === 0) waiting.shift()?.();
  }, PAUSE);
}

/** Counts an open window, so that pop-ups wait until the returned function is called. */
export function countWindow() {
  openWindows += 1;
  return () => {
    openWindows -= 1;
    callNext();
  };
}

export function useOpenWindow(isOpen = true) {
  useEffect(() => (isOpen ? countWindow() : undefined), [isOpen]);
}

/** Calls `open` once no window is open and earlier pop-ups are closed. */
export function awaitTurn(open: () => void) {
  waiting.push(open);
  callNext();
  return () => {
    const place = waiting.indexOf(open);
    if (place >= 0) waiting.splice(place, 1);
    callNext();
  };
}
