import { useRef, useState } from 'react';
import {
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  useWindowDimensions,
} from 'react-native';

/** On lower windows the button's label would lie over what the screen begins with. */
const ROOMY_HEIGHT = 700;

/** Lets the help button shrink to its icon while the reader moves down, and grow again on the way up. */
export function useHelpScroll() {
  const { height } = useWindowDimensions();
  const [buttonExpanded, setButtonExpanded] = useState(height >= ROOMY_HEIGHT);
  const lastOffset = useRef(0);

  const onScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const offset = Math.max(0, nativeEvent.contentOffset.y);
    if (offset !== lastOffset.current) setButtonExpanded(offset < lastOffset.current);
    lastOffset.current = offset;
  };

  return { onScroll, buttonExpanded };
}
