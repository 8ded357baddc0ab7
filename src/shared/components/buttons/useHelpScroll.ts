import { useRef, useState } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';
import { useIsLowWindow } from '../pages/useIsLowWindow';

/** Lets the help button shrink to its icon while the reader moves down, and grow again on the way up. */
export function useHelpScroll() {
  // In a low window its label would lie over what the screen begins with.
  const isLow = useIsLowWindow();
  const [buttonExpanded, setButtonExpanded] = useState(!isLow);
  const lastOffset = useRef(0);

  const onScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const offset = Math.max(0, nativeEvent.contentOffset.y);
    if (offset !== lastOffset.current) setButtonExpanded(offset < lastOffset.current);
    lastOffset.current = offset;
  };

  return { onScroll, buttonExpanded };
}
