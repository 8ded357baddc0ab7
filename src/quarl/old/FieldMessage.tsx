/*
 * Shows at most one message for a field, under the id by which the field refers to it. An error
 * comes with an icon and the alert role, while a success or a help text is a plain line that
 * differs only in colour. Without a text nothing is rendered, so no gap is left in the parent.
 */
import { StyleSheet, View } from 'react-native';
import type { FieldTexts } from '#/platform/accessibility/fieldMessage';
import { AlertCircle } from '../icons/AlertCircle';
import { Text } from './Text';

export type FieldMessageProps = FieldTexts & {
  /** By which a field names its message. */
  messageId?: string;
};

/** The line below a field: an error before a success before the help. */
export function FieldMessage({ errorText, successText, helpText, messageId }: FieldMessageProps) {
  if (errorText) {
    return (
      <View style={styles.error}>
        <View style={styles.icon}>
          <AlertCircle size="xsmall" fill="negative.900" />
        </View>
        <Text
          id={messageId}
          size="xsmall"
          color="negative.900"
          accessibilityRole="alert"
          style={styles.errorText}
        >
          {errorText}
        </Text>
      </View>
    );
  }
  // An empty success text counts as none and lets the help text through.
  const text = successText || helpText;
  if (!text) return null;
  return (
    <Text id={messageId} size="xsmall" color={successText ? 'positive.900' : 'shade.960'}>
      {text}
    </Text>
  );
}

const styles = StyleSheet.create({
  error: { flexDirection: 'row', gap: 4 },
  icon: { paddingTop: 2 },
  errorText: { flexShrink: 1 },
});
