import { useEffect, useRef, useState } from 'react';
import { Animated, PanResponder } from 'react-native';
import { DURATIONS, travel } from './motion';

const ENTRY_DISTANCE = 320;
const FAR_ENOUGH = 80;
const FAST_ENOUGH = 0.5;
/** Time for the owner to take the sheet away before it slides back up. */
const RETURN_DELAY = 300;

/** Lets a sheet slide in, follow a finger on its handle, and report a swipe that sends it off. */
export function useSwipeDown(onSwipe?: () => void) {
  const latestOnSwipe = useRef(onSwipe);
  useEffect(() => {
    latestOnSwipe.current = onSwipe;
  });

  const [swipe] = useState(() => {
    const offset = new Animated.Value(ENTRY_DISTANCE);
    const rise = (delay = 0) =>
      travel(offset, { to: 0, duration: DURATIONS.sheetIn, delay }).start();
    const { panHandlers } = PanResponder.create({
      // From the touch on, for a quick flick has left the handle by its first move.
      onStartShouldSetPanResponder: () => true,
      onPanResponderMove: (_event, { dy }) => offset.setValue(Math.max(0, dy)),
      onPanResponderTerminate: () => rise(),
      onPanResponderRelease: (_event, { dy, vy }) => {
        const isSentOff = dy > FAR_ENOUGH || (dy > 0 && vy > FAST_ENOUGH);
        if (isSentOff) latestOnSwipe.current?.();
        rise(isSentOff ? RETURN_DELAY : 0);
      },
    });
    return { offset, panHandlers, rise };
  });

  useEffect(() => swipe.rise(), [swipe]);
  return swipe;
}
