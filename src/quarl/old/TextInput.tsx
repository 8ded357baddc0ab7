import { type Ref, useState } from 'react';
import {
  TextInput as NativeTextInput,
  type TextInputProps as NativeTextInputProps,
  Pressable,
  StyleSheet,
  View,
} from 'react-native';
import { noFocusRing } from '#/platform/keyboardFocus';
import type { OldIcon } from '../icons/drawIcon';
import { useQuarlTheme } from '../QuarlProvider';
import type { QuarlTheme } from '../themes';
import { useFocusRing } from '../useFocusRing';
import { FieldMessage } from './FieldMessage';
import { type Length, toLength } from './length';
import { Text } from './Text';

const TYPES = {
  text: {},
  password: { secureTextEntry: true, autoCapitalize: 'none', autoCorrect: false },
  number: { keyboardType: 'numeric' },
  email: { keyboardType: 'email-address', autoCapitalize: 'none', autoCorrect: false },
  tel: { keyboardType: 'phone-pad' },
} as const satisfies Record<string, NativeTextInputProps>;

export type TextInputRef = Pick<NativeTextInput, 'focus' | 'blur'>;

type TextInputProps = Pick<
  NativeTextInputProps,
  | 'value'
  | 'defaultValue'
  | 'placeholder'
  | 'maxLength'
  | 'autoFocus'
  | 'autoCapitalize'
  | 'autoComplete'
  | 'autoCorrect'
  | 'returnKeyType'
  | 'keyboardType'
  | 'multiline'
  | 'testID'
> & {
  label?: string;
  /** Names a field that shows no label. */
  accessibilityLabel?: string;
  onChange?: (text: string) => void;
  onFocus?: () => void;
  onBlur?: () => void;
  onSubmit?: () => void;
  helpText?: string;
  errorText?: string;
  successText?: string;
  prefix?: string;
  suffix?: string;
  iconLeft?: OldIcon;
  iconRight?: OldIcon;
  onIconRightClick?: () => void;
  /** Says what a press on the right icon does. */
  iconRightLabel?: string;
  type?: keyof typeof TYPES;
  variant?: 'outlined' | 'filled';
  disabled?: boolean;
  width?: Length;
  ref?: Ref<TextInputRef>;
};

type FieldState = Pick<TextInputProps, 'errorText' | 'successText' | 'variant'> & {
  isFocused: boolean;
};

function getLineColor(theme: QuarlTheme, field: FieldState) {
  const { negative, positive, primary, shade } = theme.quarlOld.colors;
  if (field.errorText) return negative[900];
  if (field.isFocused) return primary[700];
  if (field.successText) return positive[900];
  return field.variant === 'filled' ? 'transparent' : shade[940];
}

export function TextInput({
  label,
  accessibilityLabel = label,
  onChange,
  onFocus,
  onBlur,
  onSubmit,
  helpText,
  errorText,
  successText,
  prefix,
  suffix,
  iconLeft: IconLeft,
  iconRight: IconRight,
  onIconRightClick,
  iconRightLabel,
  type = 'text',
  variant = 'outlined',
  disabled = false,
  width,
  ref,
  ...nativeProps
}: TextInputProps) {
  const theme = useQuarlTheme();
  const ring = useFocusRing();
  const [isFocused, setIsFocused] = useState(false);
  const { colors, fonts } = theme.quarlOld;
  const lineColor = getLineColor(theme, { errorText, successText, variant, isFocused });

  return (
    <View style={[styles.field, width !== undefined && { width: toLength(width) }]}>
      {label && (
        <Text size="small" color={disabled ? 'shade.600' : 'shade.970'}>
          {label}
        </Text>
      )}
      <View
        style={[
          styles.box,
          {
            borderColor: lineColor,
            backgroundColor: colors.background[variant === 'filled' || disabled ? 500 : 300],
          },
          // A second line, drawn outside, thickens the frame without moving the text.
          isFocused && { boxShadow: `0 0 0 1px ${lineColor}` },
        ]}
      >
        {IconLeft && <IconLeft fill="shade.950" />}
        {prefix && <Text color="shade.960">{prefix}</Text>}
        <NativeTextInput
          {...TYPES[type]}
          {...nativeProps}
          ref={ref as Ref<NativeTextInput>}
          accessibilityLabel={accessibilityLabel}
          aria-disabled={disabled}
          editable={!disabled}
          onBlur={() => {
            setIsFocused(false);
            onBlur?.();
          }}
          onChangeText={onChange}
          onFocus={() => {
            setIsFocused(true);
            onFocus?.();
          }}
          onSubmitEditing={onSubmit}
          placeholderTextColor={colors.shade[950]}
          style={[
            styles.input,
            { color: disabled ? colors.shade[600] : colors.shade[980] },
            { fontFamily: fonts.family.lato.regular },
            nativeProps.multiline && styles.multiline,
            noFocusRing,
          ]}
        />
        {suffix && <Text color="shade.960">{suffix}</Text>}
        {IconRight && onIconRightClick && (
          <Pressable
            accessibilityRole="button"
            accessibilityLabel={iconRightLabel}
            disabled={disabled}
            hitSlop={12}
            onPress={onIconRightClick}
            style={[styles.iconButton, ring]}
          >
            <IconRight fill="shade.970" />
          </Pressable>
        )}
        {IconRight && !onIconRightClick && <IconRight fill="shade.950" />}
      </View>
      <FieldMessage errorText={errorText} successText={successText} helpText={helpText} />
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
  input: { flex: 1, minWidth: 0, minHeight: 46, paddingVertical: 0, fontSize: 16 },
  multiline: { minHeight: 96, paddingVertical: 12, textAlignVertical: 'top' },
  iconButton: { padding: 12, marginRight: -12, borderRadius: 4 },
});
