/*
 * Draws bold text with the link role that calls `onClick` when pressed.
 */
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import type { FontSize } from '../typeScale';
import { Text } from './Text';

type LinkProps = {
  children: ReactNode;
  size?: FontSize;
  /**
   * Besides setting `aria-disabled`, which only informs assistive tools, this takes the press
   * handler away, and that is what stops a press.
   */
  disabled?: boolean;
  /** Says more than the text does beside its row. */
  accessibilityLabel?: string;
  onClick: () => void;
  testID?: string;
};

export function Link({ onClick, disabled = false, ...props }: LinkProps) {
  return (
    <Text
      {...props}
      accessibilityRole="link"
      aria-disabled={disabled}
      color={disabled ? 'shade.960' : 'primary.800'}
      weight="bold"
      onPress={disabled ? undefined : onClick}
      style={styles.room}
    />
  );
}

/**
 * The negative margin takes back what the padding adds, so the area to press grows by 8 px above
 * and below without moving the neighbours.
 */
const styles = StyleSheet.create({
  /** Fingers need more than the letters. */
  room: { paddingVertical: 8, marginVertical: -8 },
});
