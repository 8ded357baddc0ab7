/*
 * Offers a row of options of which one is selected. The control works out the selection, from the
 * caller's value or its own, and hands it to the options through a context together with the look
 * and the change handler. A press comes back through that handler, which stores the value and
 * tells the caller. Options must be direct children, since the filled look sets a prop on each.
 */
import { Children, cloneElement, type ReactElement, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { chooseByArrows } from '#/platform/accessibility/keyboardFocus';
import { useTheme } from '#/shared/theme/theme';
import { getColor } from '#/shared/theme/themeValues';
import { SegmentControlContext } from './SegmentControlContext';
import { SegmentControlOption, type SegmentControlOptionProps } from './SegmentControlOption';

type Option = ReactElement<SegmentControlOptionProps>;

interface SegmentControlProps {
  /** Given, the caller keeps the selection; else the control does. */
  value?: string;
  defaultValue?: string;
  onChange?: (value: string) => void;
  variant?: 'outlined' | 'filled';
  size?: 'small' | 'medium';
  children: Option | Option[];
}

/** Separators stand only between two neighbours of which neither is selected. */
function separateUnselected(options: Option[], selected: string | undefined) {
  return options.map((option, index) => {
    const next = options[index + 1];
    // With A, B and C and A selected, only B gets a separator: A is selected and C has no
    // neighbour after it.
    const hideDivider = !next || option.props.value === selected || next.props.value === selected;
    return cloneElement(option, { hideDivider });
  });
}

export function SegmentControl(props: SegmentControlProps) {
  const { value, defaultValue, onChange, variant = 'outlined', size = 'medium', children } = props;
  const theme = useTheme();
  const [ownValue, setOwnValue] = useState(defaultValue);
  const selected = value || ownValue;
  // Makes an array of a single child too, and gives each a key, which the cloned options keep.
  const options = Children.toArray(children) as Option[];

  const handleChange = (pressed: string) => {
    // Stored even if the caller keeps the selection; `value` then still wins above.
    setOwnValue(pressed);
    onChange?.(pressed);
  };

  return (
    <SegmentControlContext value={{ value: selected, onChange: handleChange, variant, size }}>
      <View
        role="radiogroup"
        style={[
          styles.row,
          { minHeight: size === 'small' ? 36 : 40 },
          variant === 'outlined' && { borderWidth: 1, borderColor: getColor(theme, 'shade.920') },
        ]}
        {...chooseByArrows('radio')}
      >
        {variant === 'filled' ? separateUnselected(options, selected) : options}
      </View>
    </SegmentControlContext>
  );
}

// Lets callers write `SegmentControl.Option` with a single import.
SegmentControl.Option = SegmentControlOption;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', borderRadius: 2, overflow: 'hidden' },
});
