/*
 * Draws one option of a segment control and reports its value when pressed. It holds no selection
 * itself: it compares its value with the one in the context, so two options with the same value
 * would both look selected. Colours come from that result, the disabled state and the variant,
 * through small functions that return theme names for `getColor`.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { pressByKey } from '#/platform/accessibility/keyboardFocus';
import type { OldIcon } from '#/quarl/icons/drawIcon';
import { Text } from '#/quarl/old/Text';
import { useFocusRing } from '#/quarl/useFocusRing';
import { getTestIdProps, testId } from '#/shared/theme/testIds';
import { useTheme } from '#/shared/theme/theme';
import { getColor } from '#/shared/theme/themeValues';
import { useSegmentControlContext } from './SegmentControlContext';

/**
 * `hideDivider` is set by the control in the filled look; an option left alone has no separator.
 */
export interface SegmentControlOptionProps {
  value: string;
  children: string;
  subText?: string;
  icon?: OldIcon;
  disabled?: boolean;
  hideDivider?: boolean;
  testID?: string;
}

interface Look {
  selected: boolean;
  disabled: boolean;
}

function getLabelColor({ selected, disabled }: Look) {
  // Disabled comes first but keeps the two cases apart, so a selected option can still be told
  // from the others when neither can be pressed.
  if (disabled) return selected ? 'primary.500' : 'shade.940';
  return selected ? 'primary.800' : 'shade.960';
}

function getSubTextColor({ selected, disabled }: Look) {
  if (disabled) return selected ? 'primary.400' : 'shade.930';
  return selected ? 'primary.800' : 'shade.950';
}

/**
 * For the line under a filled option; the outlined look has none.
 */
function getRuleColor({ selected, disabled }: Look) {
  if (disabled) return selected ? 'primary.400' : 'shade.920';
  return selected ? 'primary.800' : 'shade.930';
}

function getBackground({ selected }: Look, variant: 'outlined' | 'filled') {
  if (variant === 'filled') return selected ? 'primary.920' : 'tone.930';
  // Null leaves the background unset, so that whatever lies behind the control shows through.
  return selected ? 'primary.930' : null;
}

export function SegmentControlOption(props: SegmentControlOptionProps) {
  const { value, children, subText, icon: Icon, disabled = false, hideDivider = true } = props;
  const { testID = 'ds-segment-control-option' } = props;
  const control = useSegmentControlContext();
  const theme = useTheme();
  const ring = useFocusRing('inside');

  // The small size has no room for a second line or an icon in this design, so either one stops
  // the render with an error. Both checks stand after the hooks, which must run in the same order
  // on every render.
  if (control.size === 'small' && subText) {
    throw new Error("SegmentControl\n `subText` cannot be used with `size='small'`");
  }
  if (control.size === 'small' && Icon) {
    throw new Error("SegmentControl\n `icon` cannot be used with `size='small'`");
  }

  const selected = control.value === value;
  const look = { selected, disabled };
  const background = getBackground(look, control.variant);
  const isFilled = control.variant === 'filled';

  // `disabled` stops presses by pointer, but `pressByKey` gets only a key and a callback, so for a
  // disabled option it is left out altogether. In the style list later entries win: the pressed
  // colour comes last, to cover the background of a selected option. The label shrinks, so that a
  // long one wraps beside its icon rather than pushing it out.
  return (
    <Pressable
      {...(!disabled && pressByKey(' ', () => control.onChange(value)))}
      role="radio"
      aria-checked={selected}
      disabled={disabled}
      onPress={() => control.onChange(value)}
      style={({ pressed }) => [
        styles.option,
        ring,
        background && { backgroundColor: getColor(theme, background) },
        isFilled && {
          borderBottomWidth: 1,
          borderBottomColor: getColor(theme, getRuleColor(look)),
        },
        pressed && { backgroundColor: getColor(theme, selected ? 'primary.950' : 'tone.950') },
      ]}
      {...getTestIdProps(testID)}
    >
      <View style={styles.label}>
        {Icon && (
          <View style={styles.icon}>
            <Icon size="small" fill={getLabelColor(look)} testID={testId('segment-control-icon')} />
          </View>
        )}
        <Text
          size={control.size}
          weight={isFilled ? 'regular' : 'bold'}
          color={getLabelColor(look)}
          align="center"
          style={styles.text}
        >
          {children}
        </Text>
      </View>
      {subText && (
        <View style={Icon && styles.indented}>
          <Text size="xsmall" color={getSubTextColor(look)} align="center">
            {subText}
          </Text>
        </View>
      )}
      {!hideDivider && (
        <View style={[styles.divider, { backgroundColor: getColor(theme, 'shade.930') }]} />
      )}
    </Pressable>
  );
}

/**
 * The separator is laid over the right edge, so showing or hiding it moves nothing. An option
 * needs `flex: 1` for all to share the row equally.
 */
const styles = StyleSheet.create({
  option: { flex: 1, minWidth: 48, padding: 8, justifyContent: 'center', alignItems: 'center' },
  label: { flexDirection: 'row', alignItems: 'center' },
  text: { flexShrink: 1 },
  icon: { marginRight: 4 },
  indented: { marginLeft: 20 },
  divider: { position: 'absolute', top: 8, bottom: 8, right: 0, width: 1 },
});
