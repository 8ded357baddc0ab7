/*
 * Draws an on/off switch whose state belongs to the caller: a press only reports the opposite of
 * `on`. When the new prop arrives, the colour of the track changes at once, while an effect sends
 * the thumb to its other side as an animation.
 */
import { useEffect, useState } from 'react';
import { Animated, Pressable, StyleSheet } from 'react-native';
import { pressByKey } from '#/platform/accessibility/keyboardFocus';
import { DURATIONS, travel } from '../motion';
import { useQuarlTheme } from '../QuarlProvider';
import { useFocusRing } from '../useFocusRing';

/**
 * How far the thumb slides, in px: the track's 48 less 3 of padding on each side and less the
 * thumb's 22. It has to change along with those sizes.
 */
const TRAVEL = 20;

type SwitchProps = {
  on: boolean;
  onChange: (on: boolean) => void;
  disabled?: boolean;
  accessibilityLabel?: string;
  testID?: string;
};

export function Switch({
  on,
  onChange,
  disabled = false,
  accessibilityLabel,
  testID,
}: SwitchProps) {
  const { colors } = useQuarlTheme().quarlOld;
  const ring = useFocusRing();
  // The initialiser runs once, so the same animated value lasts as long as the switch. It starts
  // at the side that `on` asks for, so a switch that mounts as on does not slide there first.
  const [position] = useState(() => new Animated.Value(on ? TRAVEL : 0));
  const toggle = () => onChange(!on);
  const fill = on ? colors.primary[900] : colors.shade[940];
  // A disabled track still tells on from off, by a darker and a lighter grey.
  const disabledFill = on ? colors.shade[500] : colors.background[500];

  useEffect(() => {
    travel(position, { to: on ? TRAVEL : 0, duration: DURATIONS.fold }).start();
  }, [on, position]);

  return (
    <Pressable
      {...(!disabled && pressByKey(' ', toggle))}
      accessibilityRole="switch"
      accessibilityLabel={accessibilityLabel}
      aria-checked={on}
      disabled={disabled}
      hitSlop={8}
      onPress={toggle}
      testID={testID}
      style={[styles.track, { backgroundColor: disabled ? disabledFill : fill }, ring]}
    >
      <Animated.View
        style={[
          styles.thumb,
          { backgroundColor: colors.light[900], transform: [{ translateX: position }] },
        ]}
      />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  track: { width: 48, height: 28, padding: 3, borderRadius: 14 },
  thumb: {
    width: 22,
    height: 22,
    borderRadius: 11,
    boxShadow: '0 1px 3px rgba(22, 47, 86, 0.3)',
  },
});
