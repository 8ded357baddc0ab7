/*
 * Renders a payment link on a card, either as plain text or as a fixed domain and "@" followed by
 * a text field, with an optional button at the end. The field is controlled: typed text goes out
 * through onChange and stays only if the owner passes it back as value. While loading, or while a
 * read-only address is in doubt, a shimmer replaces the whole content, button included, so the
 * link can't be read or acted on from here.
 */
import { Pressable, StyleSheet, TextInput } from 'react-native';
import { noFocusRing } from '#/platform/accessibility/keyboardFocus';
import { buildConfig } from '#/platform/buildConfig';
import { Text } from '#/quarl/old/Text';
import { View } from '#/quarl/old/View';
import { CORNER } from '#/quarl/themes';
import { typeScale } from '#/quarl/typeScale';
import { useFocusRing } from '#/quarl/useFocusRing';
import { Shimmer } from '#/shared/components/placeholders/Shimmer';
import { testId } from '#/shared/theme/testIds';
import { useTheme } from '#/shared/theme/theme';
import { getColor } from '#/shared/theme/themeValues';
import { useIsAddressInDoubt } from './currentAddress';
import { PAYMENT_HANDLE_MAX_LENGTH, PAYMENT_HANDLE_PREFIX } from './paymentHandle';

/** Lets a link that is too long go on below, from its "@" on. */
const LINE_BREAK_CHANCE = '\u200B';

export interface PaymentHandleTextInputProps {
  /** The slug without "@"; the owner alone changes it. */
  value?: string;
  onChange?: (text: string) => void;
  /**
   * Not enough by itself: with isCTAButtonVisible set to false the link stays plain text.
   */
  isEditable?: boolean;
  /**
   * Handed to the text field alone; the plain-text link isn't cut to it.
   */
  maxLength?: number;
  /** The button at the end of the field. */
  buttonText?: string;
  onClickButton?: () => void;
  isCTAButtonVisible?: boolean;
  /**
   * Blocks the button, not the typing: onChange can still be called while this is true.
   */
  disabled?: boolean;
  isLoading?: boolean;
  testID?: string;
}

/** Shows a payment handle as the link that it is, and lets it be typed where it may change. */
export function PaymentHandleTextInput({
  value = '',
  onChange,
  isEditable = false,
  maxLength = PAYMENT_HANDLE_MAX_LENGTH,
  buttonText,
  onClickButton,
  isCTAButtonVisible = true,
  disabled = false,
  isLoading = false,
  testID = 'ph-text-input',
}: PaymentHandleTextInputProps) {
  const theme = useTheme();
  const ring = useFocusRing();
  // Without its button nobody would take what is typed.
  const isTyped = isEditable && isCTAButtonVisible;
  // The hook has to stand first in this expression. After "!isTyped &&" it would be skipped
  // whenever the field is typed in, and React needs the same hooks in the same order on each
  // render. The typed form is exempt from doubt because it holds a wish, not an address to pass
  // on.
  const isInDoubt = useIsAddressInDoubt() && !isTyped;

  if (isLoading || isInDoubt) {
    return (
      <View backgroundColor="white.900" style={styles.card}>
        <Shimmer width={200} height={30} />
      </View>
    );
  }
  // The read-only slug is nested in the outer text, so the whole link wraps as one run. The testID
  // goes to whichever element holds the slug, so both forms are found by the same id, and its text
  // is the slug without domain or "@".
  return (
    <View backgroundColor="white.900" style={styles.card}>
      <Text size="large" color="shade.950" style={!isTyped && styles.link}>
        {buildConfig.PAYMENT_HANDLE_DOMAIN}/{!isTyped && LINE_BREAK_CHANCE}
        <Text weight="bold" color="shade.980">
          {PAYMENT_HANDLE_PREFIX}
        </Text>
        {!isTyped && (
          <Text weight="bold" color="shade.980" testID={testID}>
            {value}
          </Text>
        )}
      </Text>
      {isTyped && (
        <TextInput
          value={value}
          onChangeText={onChange}
          maxLength={maxLength}
          autoCapitalize="none"
          autoCorrect={false}
          accessibilityLabel={`${buildConfig.PAYMENT_HANDLE_DOMAIN}/${PAYMENT_HANDLE_PREFIX}`}
          testID={testID}
          style={[
            styles.slug,
            {
              color: getColor(theme, 'shade.980'),
              fontFamily: theme.quarlOld.fonts.family.lato.bold,
            },
            noFocusRing,
          ]}
        />
      )}
      {isCTAButtonVisible && (
        <Pressable
          accessibilityRole="button"
          disabled={disabled}
          hitSlop={12}
          onPress={onClickButton}
          style={[styles.button, ring]}
          testID={testId('ph-edit-button')}
        >
          <Text
            size="large"
            weight="bold"
            color={disabled ? 'shade.700' : 'primary.800'}
            testID={testId('ph-edit-button-text')}
          >
            {buttonText}
          </Text>
        </Pressable>
      )}
    </View>
  );
}

/**
 * A minWidth of 0 lets the link and the field shrink below the width of their content, so a long
 * slug doesn't push the button off the card.
 */
const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 64,
    paddingVertical: 8,
    paddingHorizontal: 20,
    borderRadius: CORNER,
  },
  link: { flex: 1, minWidth: 0 },
  slug: { flex: 1, minWidth: 0, minHeight: 44, padding: 0, fontSize: typeScale.large.fontSize },
  button: { marginLeft: 8, borderRadius: CORNER },
});
