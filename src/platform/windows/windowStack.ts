import { useEffect, useId } from 'react';
import { createLiveValue, useLiveValue } from '../liveValue';

/** The newest last. */
const windows = createLiveValue<readonly string[]>([]);

/** The phone's windows that are open: a new list with each that comes or goes. */
export function useWindowStack() {
  return useLiveValue(windows);
}

/** Counts the caller's window while it is open, and answers whether it is the one on top. */
export function useIsTopWindow(isOpen: boolean) {
  const id = useId();
  useEffect(() => {
    if (!isOpen) return undefined;
    windows.change([...windows.read(), id]);
    return () => windows.change(windows.read().filter((each) => each !== id));
  }, [isOpen, id]);
  return useWindowStack().at(-1) === id;
}
