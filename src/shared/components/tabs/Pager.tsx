/*
 * Lays pages out around the selected one and lets a sideways swipe move to a neighbour. A touch is
 * remembered first, then claimed once it proves to be a swipe; `offset` follows the finger, and
 * the release decides on a step. `settle` ends each swipe by sliding to its goal, and only then
 * reports the selection, which the caller keeps.
 */
import { type ReactNode, useLayoutEffect, useRef, useState } from 'react';
import { Animated, Dimensions, type GestureResponderEvent, StyleSheet, View } from 'react-native';
import { keepSidewaysSwipes } from '#/platform/input/sidewaysSwipes';
import { DURATIONS, travel } from '#/quarl/motion';
import { getPageStep, isSideways } from './swipe';

interface Page {
  key: string;
  content: ReactNode;
}

interface PagerProps {
  pages: Page[];
  selectedIndex: number;
  onSelect: (index: number) => void;
  swipeEnabled: boolean;
}

/** Pages side by side: one is drawn when it is first selected, and kept from then on. */
export function Pager({ pages, selectedIndex, onSelect, swipeEnabled }: PagerProps) {
  const [offset] = useState(() => new Animated.Value(0));
  // The window's width serves until the first layout tells the real one.
  const [pageWidth, setPageWidth] = useState(Dimensions.get('window').width);
  const [isMoving, setIsMoving] = useState(false);
  const touch = useRef({ pageX: 0, pageY: 0, timestamp: 0 });

  const selectedKey = pages[selectedIndex]?.key ?? '';
  const [drawnKeys, setDrawnKeys] = useState([selectedKey]);
  // Adding the key while rendering lets React start over before it commits, so a newly selected
  // page never appears empty.
  if (!drawnKeys.includes(selectedKey)) setDrawnKeys([...drawnKeys, selectedKey]);

  // Moves the next page to the middle in the frame in which the swipe's offset is reset, so that
  // nothing jumps.
  useLayoutEffect(() => {
    if (!isMoving) offset.setValue(0);
  }, [isMoving, offset]);

  const rememberTouch = ({ nativeEvent }: GestureResponderEvent) => {
    touch.current = nativeEvent;
    // Only notes where the touch began; claiming it here would keep presses from the page's own
    // buttons.
    return false;
  };

  const isSwipe = ({ nativeEvent }: GestureResponderEvent) => {
    // A finger that moves left asks for the next page. At either end no page has that index, so
    // the swipe isn't claimed.
    const direction = nativeEvent.pageX < touch.current.pageX ? 1 : -1;
    return (
      swipeEnabled && selectedIndex + direction in pages && isSideways(touch.current, nativeEvent)
    );
  };

  const settle = (step: number) => {
    // With a width of 400, a step of 1 slides to -400, and a step of 0 slides back. The selection
    // and the end of the movement are set together, so that the layout effect resets the offset
    // along with the new positions.
    travel(offset, { to: -step * pageWidth, duration: DURATIONS.fold }).start(() => {
      if (step !== 0) onSelect(selectedIndex + step);
      setIsMoving(false);
    });
  };

  const handleRelease = ({ nativeEvent }: GestureResponderEvent) => {
    const { pageX, timestamp } = touch.current;
    const step = getPageStep(
      nativeEvent.pageX - pageX,
      nativeEvent.timestamp - timestamp,
      pageWidth,
    );
    settle(selectedIndex + step in pages ? step : 0);
  };

  return (
    <View
      style={[styles.pager, swipeEnabled && keepSidewaysSwipes]}
      onLayout={({ nativeEvent }) => setPageWidth(nativeEvent.layout.width)}
      onStartShouldSetResponderCapture={rememberTouch}
      onMoveShouldSetResponder={isSwipe}
      onResponderGrant={() => setIsMoving(true)}
      onResponderMove={({ nativeEvent }) =>
        offset.setValue(nativeEvent.pageX - touch.current.pageX)
      }
      onResponderRelease={handleRelease}
      onResponderTerminate={() => settle(0)}
    >
      <Animated.View style={[styles.pages, { transform: [{ translateX: offset }] }]}>
        {pages.map(({ key, content }, index) => {
          const distance = index - selectedIndex;
          // The neighbours show only during a swipe; with page 2 selected, pages 1 and 3 then lie
          // at -100% and 100%.
          const isInView = distance === 0 || (isMoving && Math.abs(distance) === 1);
          return (
            <View
              key={key}
              role="tabpanel"
              style={[styles.page, { left: `${distance * 100}%` }, !isInView && styles.hidden]}
            >
              {drawnKeys.includes(key) && content}
            </View>
          );
        })}
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  pager: { flex: 1, overflow: 'hidden' },
  pages: { flex: 1 },
  page: { position: 'absolute', top: 0, bottom: 0, width: '100%' },
  hidden: { display: 'none' },
});
