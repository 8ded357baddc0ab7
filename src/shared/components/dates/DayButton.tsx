/*
 * Draws one day of the calendar as a square button and defines what a day component receives.
 * `Month` fills in the `DayProps`, `RangeDay` or `SingleDay` adds the colours and shape that suit
 * its kind of selection, and the button here supplies the name, state and press handling they
 * share.
 */
import { Pressable, StyleSheet, type ViewStyle } from 'react-native';
import { chosenState } from '#/platform/accessibility/chosenState';
import { Text } from '#/quarl/old/Text';
import type { OldColor } from '#/quarl/themes';
import { useFocusRing } from '#/quarl/useFocusRing';
import type { CalendarDateObject } from './calendarDates';
import { getDayName } from './calendarLocale';
import { cellSize } from './calendarSize';
import type { DayMarking } from './rangeSelection';

/** What the calendar hands to the component that draws its days. */
export interface DayProps {
  day: CalendarDateObject;
  /**
   * A day that can't be chosen is 'disabled' even if it is today.
   */
  state: 'disabled' | 'today' | 'ordinary';
  /**
   * An empty object for a day without marks, so its fields can be read without a check.
   */
  marking: DayMarking;
  onPress: (day: CalendarDateObject) => void;
  /** The one day that the Tab key stops at; the arrow keys lead on from there. */
  isTabStop: boolean;
  testID: string;
}

interface DayButtonProps extends DayProps {
  color: OldColor;
  style: ViewStyle;
}

/**
 * Later styles win: the caller's look may override the cell, and the focus ring overrides both. A
 * tab index of -1 takes a day out of the Tab order but still lets code focus it, as the arrow keys
 * need.
 */
export function DayButton(props: DayButtonProps) {
  const { day, state, marking, onPress, isTabStop, testID, color, style } = props;
  const ring = useFocusRing();
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={getDayName(day)}
      {...chosenState(Boolean(marking.selected))}
      disabled={state === 'disabled'}
      onPress={() => onPress(day)}
      style={[styles.cell, style, ring]}
      tabIndex={isTabStop ? 0 : -1}
      testID={testID}
    >
      <Text size="xsmall" align="center" color={color}>
        {day.day}
      </Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  cell: { width: cellSize, height: cellSize, alignItems: 'center', justifyContent: 'center' },
});
