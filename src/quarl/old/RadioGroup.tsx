/*
 * Lets one option be chosen out of several. RadioGroup holds the choice and passes it down through
 * ChoiceContext together with `choose`, so options may sit at any depth among its children. An
 * Option compares its own value with the choice to draw itself and calls `choose` when pressed,
 * which stores the value in the group and then tells the caller.
 */
import { createContext, type ReactNode, useContext, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { chooseByArrows, pressByKey } from '#/platform/accessibility/keyboardFocus';
import { useQuarlTheme } from '../QuarlProvider';
import { CORNER } from '../themes';
import { useFocusRing } from '../useFocusRing';
import { Text } from './Text';

type Choice = { value: string | undefined; choose: (value: string) => void };

/**
 * Serves an Option that stands outside a group: it is never chosen, and pressing it does nothing.
 */
const ChoiceContext = createContext<Choice>({ value: undefined, choose: () => {} });

type RadioGroupProps = {
  /** Given, it rules the choice; left out, the group keeps its own, from `defaultValue`. */
  value?: string;
  defaultValue?: string;
  /**
   * Also called when the chosen option is pressed again, so the same value can arrive twice in a
   * row.
   */
  onChange?: (value: string) => void;
  accessibilityLabel?: string;
  testID?: string;
  children: ReactNode;
};

export function RadioGroup({
  value,
  defaultValue,
  onChange,
  accessibilityLabel,
  testID,
  children,
}: RadioGroupProps) {
  // `defaultValue` counts on the first render only; a later change of it has no effect.
  const [ownValue, setOwnValue] = useState(defaultValue);
  const choose = (chosen: string) => {
    // Stored even when `value` rules. It stays hidden behind `value` then, but shows as soon as
    // `value` becomes undefined.
    setOwnValue(chosen);
    onChange?.(chosen);
  };
  return (
    <View
      {...chooseByArrows('radio')}
      accessibilityRole="radiogroup"
      accessibilityLabel={accessibilityLabel}
      testID={testID}
    >
      <ChoiceContext value={{ value: value ?? ownValue, choose }}>{children}</ChoiceContext>
    </View>
  );
}

type OptionProps = {
  /**
   * Has to be unique within the group, or several options would show as chosen at once.
   */
  value: string;
  title: string;
  helpText?: string;
  disabled?: boolean;
  testID?: string;
};

function Option({ value, title, helpText, disabled = false, testID }: OptionProps) {
  const { colors } = useQuarlTheme().quarlOld;
  const ring = useFocusRing();
  const choice = useContext(ChoiceContext);
  const isChosen = choice.value === value;
  // Goes to pressByKey as well, whose third argument is true for the chosen option and, as long as
  // nothing is chosen, for every enabled one. With "b" chosen out of "a", "b" and "c", only "b"
  // gets true.
  const choose = () => choice.choose(value);
  const fill = disabled ? colors.shade[940] : colors.primary[900];

  return (
    <Pressable
      {...(!disabled && pressByKey(' ', choose, isChosen || !choice.value))}
      accessibilityRole="radio"
      aria-checked={isChosen}
      disabled={disabled}
      onPress={choose}
      testID={testID}
      style={({ pressed }) => [
        styles.option,
        // The ring belongs to the title, in any size of text.
        !helpText && { alignItems: 'center' },
        pressed && { backgroundColor: colors.shade[910] },
        ring,
      ]}
    >
      <View
        style={[
          styles.ring,
          { backgroundColor: colors.background[disabled ? 400 : 300] },
          { borderColor: isChosen ? fill : colors.shade[940] },
        ]}
      >
        {isChosen && <View style={[styles.dot, { backgroundColor: fill }]} />}
      </View>
      <View style={styles.texts}>
        <Text color={disabled ? 'shade.960' : 'shade.980'}>{title}</Text>
        {helpText && (
          <Text size="xsmall" color="shade.960">
            {helpText}
          </Text>
        )}
      </View>
    </Pressable>
  );
}

// Option is not exported by itself, so callers reach it as `RadioGroup.Option`.
RadioGroup.Option = Option;

const styles = StyleSheet.create({
  option: {
    flexDirection: 'row',
    alignItems: 'flex-start',
    gap: 12,
    minHeight: 44,
    paddingVertical: 11,
    borderRadius: CORNER,
  },
  ring: {
    width: 20,
    height: 20,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1.5,
    borderRadius: 10,
  },
  dot: { width: 10, height: 10, borderRadius: 5 },
  texts: { flex: 1, gap: 2 },
});
