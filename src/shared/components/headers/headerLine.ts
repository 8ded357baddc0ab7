import { createContext, useContext, useEffect } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';

/** Whether something on the page has scrolled under its header, which then draws a line. */
export const IsScrolledContext = createContext(false);
export const ReportScrollContext = createContext<(isScrolled: boolean) => void>(() => {});

/** The scroll handler of what moves under a page's header. */
export function useHeaderLine() {
  const report = useContext(ReportScrollContext);
  useEffect(() => () => report(false), [report]);
  return ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) =>
    report(nativeEvent.contentOffset.y > 0);
}
