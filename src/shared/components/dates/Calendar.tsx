/*
 * Shows months one below another under a fixed heading with the title of the month in view and the
 * weekday names. The layout is worked out once, in units of one day cell, and multiplied by
 * cellSize wherever pixels are needed. Scrolling turns the offset back into cells to find the
 * month in view, and that index decides both the heading and which months are mounted. Marks,
 * limits and presses pass straight through to each Month.
 */
import type { ComponentType } from 'react';
import { useLayoutEffect, useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { walkByArrows } from '#/platform/accessibility/keyboardFocus';
import { Text } from '#/quarl/old/Text';
import { type CalendarDateObject, type OptionalDate, toDate, toDayText } from './calendarDates';
import { getWeekdayNames } from './calendarLocale';
import { calendarHeight, calendarWidth, cellSize, headingHeight } from './calendarSize';
import type { DayProps } from './DayButton';
import { Month, MonthTitle } from './Month';
import { findMonthInView, getOpeningShift, layOutMonths, TITLE_HEIGHT } from './monthLayout';
import type { MarkedDates } from './rangeSelection';

interface CalendarProps {
  /** The day whose month is shown first; the current one when empty. */
  current?: OptionalDate;
  minDate?: Date | null;
  maxDate?: Date | null;
  markedDates: MarkedDates;
  dayComponent: ComponentType<DayProps>;
  onDayPress: (day: CalendarDateObject) => void;
}

/** Many months in a scrolling box, of which those in and next to view are mounted. */
export function Calendar(props: CalendarProps) {
  const { current, minDate, maxDate, markedDates, dayComponent, onDayPress } = props;
  // Today, the opening day and the layout are fixed at the first render. A later change of
  // "current" therefore doesn't move the calendar; a new key would be needed to open it elsewhere.
  const [today] = useState(() => new Date());
  const [openingDay] = useState(() => (current ? toDate(current) : today));
  const [months] = useState(() => layOutMonths(openingDay));
  const [openingOffset] = useState(() => {
    // The opening month is the middle one, so the layout needs an odd number of months: of 5, the
    // index is (5 - 1) / 2 = 2. An even number would give a fraction, find nothing and start from
    // 0.
    const openingTop = months[(months.length - 1) / 2]?.top ?? 0;
    return openingTop + TITLE_HEIGHT + getOpeningShift(openingDay, { min: minDate, max: maxDate });
  });
  // Starts from the opening offset, so the first render already mounts the months that will be in
  // view.
  const [monthInView, setMonthInView] = useState(() => findMonthInView(months, openingOffset));

  // `contentOffset` does this on phones only.
  const scroller = useRef<ScrollView>(null);
  // A layout effect runs before the browser paints, so the first month of the list doesn't flash
  // up.
  useLayoutEffect(() => {
    scroller.current?.scrollTo({ y: openingOffset * cellSize, animated: false });
  }, [openingOffset]);

  // Months are placed absolutely and add no height of their own, so the content's height comes
  // from the bottom of the last one. Mounted are one month before the one in view and two after
  // it: index 5 gives 4 to 7, and index 0 gives 0 to 2. The lower bound of 0 matters, as a
  // negative start would make slice count from the end.
  return (
    <View style={styles.calendar} {...walkByArrows(7)}>
      <View style={styles.heading}>
        {months[monthInView] && <MonthTitle month={months[monthInView].month} />}
        <View style={styles.weekdays}>
          {getWeekdayNames().map((name) => (
            <View key={name} style={styles.weekday}>
              <Text size="xxsmall" weight="bold" color="shade.950" align="center" maxLines={1}>
                {name}
              </Text>
            </View>
          ))}
        </View>
      </View>
      <ScrollView
        ref={scroller}
        contentOffset={{ x: 0, y: openingOffset * cellSize }}
        onScroll={({ nativeEvent }) =>
          setMonthInView(findMonthInView(months, nativeEvent.contentOffset.y / cellSize))
        }
        scrollEventThrottle={16}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={{ height: (months.at(-1)?.bottom ?? 0) * cellSize }}
      >
        {months.slice(Math.max(0, monthInView - 1), monthInView + 3).map(({ month, top }) => (
          <View key={top} style={[styles.month, { top: top * cellSize }]}>
            <Month
              month={month}
              today={toDayText(today)}
              tabStop={toDayText(openingDay)}
              firstDay={minDate ? toDayText(minDate) : null}
              lastDay={maxDate ? toDayText(maxDate) : null}
              markedDates={markedDates}
              dayComponent={dayComponent}
              onDayPress={onDayPress}
            />
          </View>
        ))}
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  // In a low window it shrinks, so that the buttons below stay in sight.
  calendar: { width: calendarWidth, height: calendarHeight, flexShrink: 1, alignSelf: 'center' },
  heading: { height: headingHeight },
  weekdays: { flexDirection: 'row' },
  weekday: { width: cellSize },
  month: { position: 'absolute', width: calendarWidth },
});
