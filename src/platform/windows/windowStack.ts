import { useEffect, useId, useSyncExternalStore } from 'react';

const listeners = new Set<() => void>();
/** The newest last. */
let windows: readonly string[] = [];

function subscribe(listener: () => void) {
  listeners.add(listener);
  return () => {
    listeners.delete(listener);
  };
}

function setWindows(nextWindows: readonly string[]) {
  windows = nextWindows;
  for (const listener of listeners) listener();
}

/** The phone's windows that are open: a new list with each that comes or goes. */
export function useWindowStack() {
  return useSyncExternalStore(subscribe, () => windows);
}

/** Counts the caller's window while it is open, and answers whether it is the one on top. */
export function useIsTopWindow(isOpen: boolean) {
  const id = useId();
  useEffect(() => {
    if (!isOpen) return undefined;
    setWindows([...windows, id]);
    return () => setWindows(windows.filter((each) => each !== id));
  }, [isOpen, id]);
  return useWindowStack().at(-1) === id;
}
