import { type ReactNode, type RefObject, useLayoutEffect, useRef, useState } from 'react';
import {
  ActivityIndicator,
  type GestureResponderEvent,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';

interface PullToRefreshProps {
  refreshing: boolean;
  onRefresh: () => void;
  /** A list hands itself and its style to its refresh control. */
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
}

const LEAST_MOVE = 8;
const FAR_ENOUGH = 48;
const MOST = 80;

const getScroller = (content: RefObject<View | null>) =>
  (content.current as unknown as Element).firstElementChild as HTMLElement;

/** Reloads a list that is pulled down from its top, by finger or mouse. */
export function PullToRefresh({ refreshing, onRefresh, children, style }: PullToRefreshProps) {
  const content = useRef<View>(null);
  const start = useRef({ pageX: 0, pageY: 0 });
  const [pull, setPull] = useState(0);
  const shift = refreshing ? FAR_ENOUGH : pull;

  // Keeps mobile browsers from reloading the page on the same gesture.
  useLayoutEffect(() => {
    getScroller(content).style.overscrollBehaviorY = 'contain';
  }, []);

  const rememberStart = ({ nativeEvent }: GestureResponderEvent) => {
    start.current = nativeEvent;
    return false;
  };

  const isPull = ({ nativeEvent }: GestureResponderEvent) => {
    const down = nativeEvent.pageY - start.current.pageY;
    const sideways = Math.abs(nativeEvent.pageX - start.current.pageX);
    return (
      !refreshing && down > LEAST_MOVE && down > sideways && getScroller(content).scrollTop <= 0
    );
  };

  // The list follows at half the speed, as if it were held back.
  const follow = ({ nativeEvent }: GestureResponderEvent) =>
    setPull(Math.min(MOST, Math.max(0, (nativeEvent.pageY - start.current.pageY) / 2)));

  const release = () => {
    setPull(0);
    if (pull >= FAR_ENOUGH) onRefresh();
  };

  return (
    <View
      style={[style, styles.frame]}
      onStartShouldSetResponderCapture={rememberStart}
      onMoveShouldSetResponderCapture={isPull}
      onResponderMove={follow}
      onResponderRelease={release}
      onResponderTerminate={() => setPull(0)}
    >
      {shift > 0 && (
        <View style={[styles.indicator, { height: shift, opacity: shift / FAR_ENOUGH }]}>
          <ActivityIndicator color="#0E68DE" animating={refreshing || pull >= FAR_ENOUGH} />
        </View>
      )}
      <View
        ref={content}
        // The end of a pull is no press on the row beneath the pointer.
        style={[styles.content, { top: shift, pointerEvents: pull > 0 ? 'none' : 'auto' }]}
      >
        {children}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { overflow: 'hidden' },
  content: { flex: 1 },
  indicator: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
