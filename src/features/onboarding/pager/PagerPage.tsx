import { type ReactNode, useEffect, useLayoutEffect, useState } from 'react';
import { Animated, StyleSheet } from 'react-native';
import { useScreenFocus } from '#/platform/accessibility/screenFocus';
import { DURATIONS, travel } from '#/quarl/motion';

/** How far beside its place, in px, a page begins to slide in. */
const WAY = 48;

type PagerPageProps = {
  /** This page's number less that of the page on show: 0 for that page itself. */
  distance: number;
  children: ReactNode;
};

/**
 * A page of the onboarding. It stays mounted while others are shown, so that its fields keep their
 * texts.
 */
export function PagerPage({ distance, children }: PagerPageProps) {
  const isShown = distance === 0;
  const focus = useScreenFocus(isShown);
  const [offset] = useState(() => new Animated.Value(0));

  useLayoutEffect(() => {
    if (isShown) travel(offset, { to: 0, duration: DURATIONS.page }).start();
    else offset.setValue(Math.sign(distance) * WAY);
  }, [distance, isShown, offset]);

  // A double tap on the button of the page before would hit this page with its second tap, so the
  // page takes no presses until it has slid in.
  const [takesPresses, setTakesPresses] = useState(isShown);
  useEffect(() => {
    const timer = setTimeout(() => setTakesPresses(isShown), isShown ? DURATIONS.page : 0);
    return () => clearTimeout(timer);
  }, [isShown]);

  const opacity = offset.interpolate({ inputRange: [-WAY, 0, WAY], outputRange: [0, 1, 0] });
  return (
    <Animated.View
      {...focus}
      role="group"
      style={[
        styles.page,
        focus.style,
        { opacity, transform: [{ translateX: offset }] },
        !takesPresses && styles.untouchable,
        !isShown && styles.hidden,
      ]}
    >
      {children}
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  untouchable: { pointerEvents: 'none' },
  hidden: { display: 'none' },
});
