/*
 * Builds a text field out of FieldFrame, which adds label and message, and a box styled by
 * useFieldBox that holds icons, prefix, input and suffix. Focus is kept in state because it shows
 * on the box around the input, whose own ring is turned off. The text is not kept here: `value` or
 * `defaultValue` goes straight to the native input, and edits come out through `onChange`.
 */
import { type Ref, useId, useState } from 'react';
import {
  TextInput as NativeTextInput,
  type TextInputProps as NativeTextInputProps,
  Pressable,
  StyleSheet,
  type TextStyle,
  View,
} from 'react-native';
import { tieFieldMessage } from '#/platform/accessibility/fieldMessage';
import { noFocusRing } from '#/platform/accessibility/keyboardFocus';
import type { OldIcon } from '../icons/drawIcon';
import { useQuarlTheme } from '../QuarlProvider';
import { CORNER } from '../themes';
import { typeScale } from '../typeScale';
import { useFocusRing } from '../useFocusRing';
import { FieldFrame } from './FieldFrame';
import type { Length } from './length';
import { Text } from './Text';
import { useFieldBox } from './useFieldBox';

/**
 * Spread before the caller's own props, so an explicit `keyboardType` wins over the one that
 * `type` implies. A prop passed as undefined overrides it as well.
 */
const TYPES = {
  text: {},
  password: { secureTextEntry: true, autoCapitalize: 'none', autoCorrect: false },
  number: { keyboardType: 'numeric' },
  email: { keyboardType: 'email-address', autoCapitalize: 'none', autoCorrect: false },
  tel: { keyboardType: 'phone-pad' },
} as const satisfies Record<string, NativeTextInputProps>;

/**
 * Narrows the type only: at run time the ref holds the whole native input.
 */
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
  | 'submitBehavior'
  | 'keyboardType'
  | 'multiline'
  | 'testID'
> & {
  label?: string;
  /** Names a field that shows no label. */
  accessibilityLabel?: string;
  /**
   * Gets the text itself rather than an event, as it is wired to `onChangeText`.
   */
  onChange?: (text: string) => void;
  onFocus?: () => void;
  onBlur?: () => void;
  onSubmit?: () => void;
  helpText?: string;
  errorText?: string;
  successText?: string;
  /**
   * Stands beside the input and is no part of the text that `onChange` reports; the same goes for
   * `suffix`.
   */
  prefix?: string;
  suffix?: string;
  iconLeft?: OldIcon;
  iconRight?: OldIcon;
  /**
   * Makes the right icon a button; without it the icon is merely drawn. It has no effect when
   * `iconRight` is left out.
   */
  onIconRightClick?: () => void;
  /** Says what a press on the right icon does. */
  iconRightLabel?: string;
  iconRightTestID?: string;
  type?: keyof typeof TYPES;
  variant?: 'outlined' | 'filled';
  disabled?: boolean;
  /** For a moment: the field keeps its look and its focus. */
  readOnly?: boolean;
  width?: Length;
  ref?: Ref<TextInputRef>;
};

/**
 * `submitBehavior` is taken out of the other props because it is passed on twice, as itself and as
 * the boolean `blurOnSubmit`: "blurAndSubmit" gives true, another value gives false, and left out
 * it stays undefined.
 */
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
  iconRightTestID,
  type = 'text',
  variant = 'outlined',
  disabled = false,
  readOnly = false,
  width,
  submitBehavior,
  ref,
  ...nativeProps
}: TextInputProps) {
  const { colors, fonts } = useQuarlTheme().quarlOld;
  // Belongs to the button of the right icon; the focus of the input shows on the box instead.
  const ring = useFocusRing();
  // Reaches both the input and, through FieldFrame, the message, so that the input can be
  // described by it.
  const messageId = useId();
  const [isFocused, setIsFocused] = useState(false);
  // Hears nothing of `readOnly`, which is how such a field keeps its look, while `disabled`
  // changes the background.
  const box = useFieldBox({ errorText, successText, variant, disabled, isFocused });

  return (
    <FieldFrame
      label={label}
      disabled={disabled}
      width={width}
      errorText={errorText}
      successText={successText}
      helpText={helpText}
      messageId={messageId}
    >
      <View style={box}>
        {IconLeft && <IconLeft fill="shade.950" />}
        {prefix && <Text color="shade.960">{prefix}</Text>}
        <NativeTextInput
          {...TYPES[type]}
          {...nativeProps}
          // The name by which browsers know `submitBehavior`.
          blurOnSubmit={submitBehavior && submitBehavior === 'blurAndSubmit'}
          submitBehavior={submitBehavior}
          ref={ref as Ref<NativeTextInput>}
          accessibilityLabel={accessibilityLabel}
          aria-disabled={disabled}
          {...tieFieldMessage(messageId, { errorText, successText, helpText })}
          editable={!disabled && !readOnly}
          onBlur={() => {
            // Has to run whether or not the caller passes `onBlur`, or the box would go on looking
            // focused.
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
            {
              color: disabled ? colors.shade[960] : colors.shade[980],
              fontFamily: fonts.family.lato.regular,
              fontSize: typeScale.large.fontSize,
            },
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
            testID={iconRightTestID}
            style={[styles.iconButton, ring]}
          >
            <IconRight fill="shade.970" />
          </Pressable>
        )}
        {IconRight && !onIconRightClick && <IconRight fill="shade.950" />}
      </View>
    </FieldFrame>
  );
}

/**
 * The 46 px of `input` and the box's two borders of 1 px add up to the box's least height of 48.
 * `multiline` follows `input` in the style list and replaces its height and padding: of its 70 px,
 * 22 are padding, which leaves 48 for text. In browsers that know it, `fieldSizing` makes the
 * field as high as its content.
 */
const styles = StyleSheet.create({
  // Phones end a long placeholder in "…" by themselves.
  input: {
    flex: 1,
    minWidth: 0,
    minHeight: 46,
    paddingVertical: 0,
    textOverflow: 'ellipsis',
  } as TextStyle,
  // Phones let such a field grow with its text by themselves.
  multiline: {
    minHeight: 70,
    paddingVertical: 11,
    lineHeight: typeScale.large.lineHeight,
    textAlignVertical: 'top',
    fieldSizing: 'content',
  } as TextStyle,
  iconButton: { padding: 12, marginRight: -12, borderRadius: CORNER },
});
