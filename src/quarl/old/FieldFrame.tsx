/*
 * Stacks the label, the box of the field given as children, and the message line, 4 px apart.
 * Props that the frame does not use itself go on to FieldMessage, which decides what is shown
 * below.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { FieldMessage, type FieldMessageProps } from './FieldMessage';
import { type Length, toLength } from './length';
import { Text } from './Text';

type FieldFrameProps = FieldMessageProps & {
  label?: string;
  disabled?: boolean;
  /**
   * A width of 30 gives 240 px, and 0 is kept as a real width. Left out, no width is set and the
   * parent's layout decides.
   */
  width?: Length;
  children: ReactNode;
};

/** What stands above and below the box of a field. */
export function FieldFrame({ label, disabled, width, children, ...message }: FieldFrameProps) {
  return (
    <View style={[styles.field, width !== undefined && { width: toLength(width) }]}>
      {label && (
        <Text size="small" color={disabled ? 'shade.960' : 'shade.980'}>
          {label}
        </Text>
      )}
      {children}
      <FieldMessage {...message} />
    </View>
  );
}

const styles = StyleSheet.create({ field: { gap: 4 } });
