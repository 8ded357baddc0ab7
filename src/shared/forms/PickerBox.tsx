/*
 * Draws a pressable box with a label, the chosen text, an icon and a message. It holds no value
 * and opens nothing itself: `onPress` leaves that to the owner, such as `Picker` or `DayField`.
 * The `ref` goes to the pressable part, which is therefore what gets the focus when a form moves
 * to the field.
 */
import { type Ref, useId } from 'react';
import { Pressable, StyleSheet, type View } from 'react-native';
import { tieFieldMessage } from '#/platform/accessibility/fieldMessage';
import { ChevronDown } from '#/quarl/icons/ChevronDown';
import type { OldIcon } from '#/quarl/icons/drawIcon';
import { FieldFrame } from '#/quarl/old/FieldFrame';
import { Text } from '#/quarl/old/Text';
import { useFieldBox } from '#/quarl/old/useFieldBox';
import { useFocusRing } from '#/quarl/useFocusRing';

type PickerBoxProps = {
  label?: string;
  /** What was chosen, in words. */
  text?: string;
  onPress?: () => void;
  icon?: OldIcon;
  helpText?: string;
  errorText?: string;
  disabled?: boolean;
  testID?: string;
  ref?: Ref<View>;
};

/** Looks like a text field; a press opens what it is filled from. */
export function PickerBox({
  label,
  text,
  onPress,
  icon: Icon = ChevronDown,
  helpText,
  errorText,
  disabled = false,
  testID,
  ref,
}: PickerBoxProps) {
  const box = useFieldBox({ errorText, disabled });
  const ring = useFocusRing();
  // Links the message that the frame shows to the button, so the two must be given the same id.
  const messageId = useId();
  // The spoken name joins label and choice: "State" alone while nothing is chosen, "State, Kerala"
  // afterwards.
  return (
    <FieldFrame
      label={label}
      disabled={disabled}
      errorText={errorText}
      helpText={helpText}
      messageId={messageId}
    >
      <Pressable
        ref={ref}
        {...tieFieldMessage(messageId, { errorText, helpText })}
        accessibilityRole="button"
        accessibilityLabel={[label, text].filter(Boolean).join(', ')}
        disabled={disabled}
        onPress={onPress}
        testID={testID}
        style={[box, ring]}
      >
        <Text
          size="large"
          color={disabled ? 'shade.960' : 'shade.980'}
          maxLines={1}
          style={styles.text}
        >
          {text}
        </Text>
        <Icon fill="shade.950" />
      </Pressable>
    </FieldFrame>
  );
}

const styles = StyleSheet.create({ text: { flex: 1 } });
