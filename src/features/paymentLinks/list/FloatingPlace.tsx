import { type ReactNode, useEffect, useState } from 'react';
import { Animated, StyleSheet } from 'react-native';
import { DURATIONS, travel } from '#/quarl/motion';
import { ScreenFloor } from '#/shared/components/snackbar/ScreenFloor';

const BEYOND_THE_EDGE = 200;

interface FloatingPlaceProps {
  /** Slides its button out of the window and back. */
  isVisible?: boolean;
  children: ReactNode;
  testID?: string;
}

/** Where a button floats over a list, with notices above it. */
export function FloatingPlace({ isVisible = true, children, testID }: FloatingPlaceProps) {
  const [shift] = useState(() => new Animated.Value(0));
  // Once the button is out of sight, the Tab key must not reach it.
  const [isGone, setIsGone] = useState(false);
  if (isVisible && isGone) setIsGone(false);

  useEffect(() => {
    const to = isVisible ? 0 : BEYOND_THE_EDGE;
    const way = travel(shift, { to, duration: DURATIONS.page, isLeaving: !isVisible });
    way.start(({ finished }) => setIsGone(finished && !isVisible));
  }, [isVisible, shift]);

  return (
    <Animated.View style={[styles.place, { transform: [{ translateY: shift }] }]} testID={testID}>
      {isVisible && <ScreenFloor />}
      {!isGone && children}
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  place: {
    position: 'absolute',
    bottom: 0,
    alignSelf: 'center',
    paddingBottom: 40,
    // Rows can be pressed below the button.
    pointerEvents: 'box-none',
  },
});
