/*
 * Draws a checkbox, with an optional title and a message line, as one pressable row. The checked
 * state belongs to the caller: a press, or the space key by way of pressByKey, only reports the
 * opposite of `checked` through `onChange`, and the box changes once the new prop comes back.
 * FieldMessage sits under the title and picks which message is shown.
 */
import { type Ref, useId } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { tieFieldMessage } from '#/platform/accessibility/fieldMessage';
import { pressByKey } from '#/platform/accessibility/keyboardFocus';
import { Check } from '../icons/Check';
import { useQuarlTheme } from '../QuarlProvider';
import { CORNER } from '../themes';
import { useFocusRing } from '../useFocusRing';
import { FieldMessage } from './FieldMessage';
import { Text } from './Text';

/**
 * `box` is the side of the square in px and `text` the size of the title. The check mark is drawn
 * 4 px smaller than its box, so a medium box of 20 holds a mark of 16.
 */
const SIZES = {
  small: { box: 16, text: 'small' },
  medium: { box: 20, text: 'medium' },
  large: { box: 24, text: 'large' },
} as const;

type CheckboxProps = {
  checked: boolean;
  onChange: (checked: boolean) => void;
  title?: string;
  /** Names a box that shows no title. */
  accessibilityLabel?: string;
  /**
   * Not shown while there is an `errorText`, since FieldMessage draws a single line.
   */
  helpText?: string;
  errorText?: string;
  size?: keyof typeof SIZES;
  disabled?: boolean;
  testID?: string;
  ref?: Ref<View>;
};

export function Checkbox({
  checked,
  onChange,
  title,
  accessibilityLabel = title,
  helpText,
  errorText,
  size = 'medium',
  disabled = false,
  testID,
  ref,
}: CheckboxProps) {
  const { colors } = useQuarlTheme().quarlOld;
  const ring = useFocusRing();
  // The row and its message must share this id, or the one could not refer to the other.
  const messageId = useId();
  const { box, text } = SIZES[size];
  // Uses `checked` as of this render, so two calls before the next render report the same value.
  const toggle = () => onChange(!checked);
  // Seen only while the box is unchecked: the style for a checked box comes later in the list and
  // paints border and background alike in `fill`, error or not.
  const lineColor = errorText ? colors.negative[900] : colors.shade[940];
  const fill = disabled ? colors.shade[940] : colors.primary[900];

  return (
    <Pressable
      ref={ref}
      {...(!disabled && pressByKey(' ', toggle))}
      {...tieFieldMessage(messageId, { errorText, helpText })}
      accessibilityRole="checkbox"
      accessibilityLabel={accessibilityLabel}
      aria-checked={checked}
      disabled={disabled}
      onPress={toggle}
      testID={testID}
      style={({ pressed }) => [styles.row, pressed && { backgroundColor: colors.shade[910] }, ring]}
    >
      <View
        style={[
          styles.box,
          { width: box, height: box, borderColor: lineColor },
          { backgroundColor: colors.background[disabled ? 400 : 300] },
          checked && { backgroundColor: fill, borderColor: fill },
        ]}
      >
        {checked && <Check size={box - 4} fill="light.900" />}
      </View>
      {(title || helpText || errorText) && (
        <View style={styles.texts}>
          {title && (
            <Text size={text} color={disabled ? 'shade.960' : 'shade.980'}>
              {title}
            </Text>
          )}
          <FieldMessage errorText={errorText} helpText={helpText} messageId={messageId} />
        </View>
      )}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'flex-start',
    alignSelf: 'flex-start',
    // Or a long word, such as an address, would make it wider than the page.
    maxWidth: '100%',
    gap: 12,
    minHeight: 44,
    paddingVertical: 11,
    borderRadius: CORNER,
  },
  box: { alignItems: 'center', justifyContent: 'center', borderWidth: 1.5, borderRadius: 4 },
  texts: { flexShrink: 1, gap: 2 },
});
