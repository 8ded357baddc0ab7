import type { Ref } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { ChevronDown } from '#/quarl/icons/ChevronDown';
import type { OldIcon } from '#/quarl/icons/drawIcon';
import { FieldMessage } from '#/quarl/old/FieldMessage';
import { Text } from '#/quarl/old/Text';
import type { TextInputRef } from '#/quarl/old/TextInput';
import { useQuarlTheme } from '#/quarl/QuarlProvider';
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
  ref?: Ref<TextInputRef>;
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
  const { colors } = useQuarlTheme().quarlOld;
  const ring = useFocusRing();
  return (
    <View style={styles.field}>
      {label && (
        <Text size="small" color={disabled ? 'shade.600' : 'shade.970'}>
          {label}
        </Text>
      )}
      <Pressable
        ref={ref as Ref<View>}
        accessibilityRole="button"
        accessibilityLabel={[label, text].filter(Boolean).join(', ')}
        disabled={disabled}
        onPress={onPress}
        testID={testID}
        style={[
          styles.box,
          {
            borderColor: errorText ? colors.negative[900] : colors.shade[940],
            backgroundColor: colors.background[disabled ? 500 : 300],
          },
          ring,
        ]}
      >
        <Text
          size="large"
          color={disabled ? 'shade.600' : 'shade.980'}
          maxLines={1}
          style={styles.text}
        >
          {text}
        </Text>
        <Icon fill={disabled ? 'shade.600' : 'shade.950'} />
      </Pressable>
      <FieldMessage errorText={errorText} helpText={helpText} />
    </View>
  );
}

const styles = StyleSheet.create({
  field: { gap: 6 },
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    minHeight: 48,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderRadius: 4,
  },
  text: { flex: 1 },
});
