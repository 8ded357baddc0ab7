/*
 * Draws an arrow whose half turn is animated whenever `isOpen` changes.
 */
import { useEffect, useState } from 'react';
import { Animated } from 'react-native';
import { ChevronDown } from '#/quarl/icons/ChevronDown';
import { DURATIONS, travel } from '#/quarl/motion';

type ChevronProps = { isOpen: boolean; size?: 'medium' | 'large' };

/** Points down, and turns up while its section is open. */
export function Chevron({ isOpen, size = 'medium' }: ChevronProps) {
  // Created once and kept across renders. It starts at 0, so a section that is open from the start
  // still turns its arrow.
  const [turn] = useState(() => new Animated.Value(0));

  useEffect(() => {
    travel(turn, { to: isOpen ? 1 : 0, duration: DURATIONS.page }).start();
  }, [isOpen, turn]);

  // Halfway, at 0.5, the arrow stands at 90 degrees.
  const rotate = turn.interpolate({ inputRange: [0, 1], outputRange: ['0deg', '180deg'] });
  return (
    <Animated.View style={{ transform: [{ rotate }] }}>
      <ChevronDown size={size} fill="primary.900" />
    </Animated.View>
  );
}
