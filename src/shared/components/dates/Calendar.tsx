import { addMonths } from 'date-fns/addMonths';
import { startOfMonth } from 'date-fns/startOfMonth';
import type { ComponentType } from 'react';
import { useLayoutEffect, useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { walkByArrows } from '#/platform/accessibility/keyboardFocus';
import { type CalendarDateObject, type OptionalDate, toDate, toDayText } from './calendarDates';
import { calendarHeight, calendarWidth, cellSize } from './calendarSize';
import type { DayProps } from './DayButton';
import { Month } from './Month';
import { getOpeningShift } from './openingShift';
import type { MarkedDates } from './rangeSelection';

const MONTHS_EACH_WAY = 120;
const OPENING_OFFSET = MONTHS_EACH_WAY * calendarHeight;

interface CalendarProps {
  /** The day whose month is shown first; the current one when empty. */
  current?: OptionalDate;
  minDate?: Date | null;
  maxDate?: Date | null;
  markedDates: MarkedDates;
  dayComponent: ComponentType<DayProps>;
  onDayPress: (day: CalendarDateObject) => void;
}

/** Twenty years of months in a scrolling box, of which those in and next to view are mounted. */
export function Calendar(props: CalendarProps) {
  const { current, minDate, maxDate, markedDates, dayComponent, onDayPress } = props;
  const [today] = useState(() => new Date());
  const [openingDay] = useState(() => (current ? toDate(current) : today));
  const [openingOffset] = useState(
    () => OPENING_OFFSET + cellSize * getOpeningShift(openingDay, { min: minDate, max: maxDate }),
  );
  const [monthInView, setMonthInView] = useState(0);

  // `contentOffset` does this on phones only.
  const scroller = useRef<ScrollView>(null);
  useLayoutEffect(() => {
    scroller.current?.scrollTo({ y: openingOffset, animated: false });
  }, [openingOffset]);

  return (
    <View style={styles.calendar} {...walkByArrows(7)}>
      <ScrollView
        ref={scroller}
        contentOffset={{ x: 0, y: openingOffset }}
        onScroll={({ nativeEvent }) => {
          const offset = nativeEvent.contentOffset.y - OPENING_OFFSET;
          setMonthInView(Math.round(offset / calendarHeight));
        }}
        scrollEventThrottle={16}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={styles.months}
      >
        {[monthInView - 1, monthInView, monthInView + 1].map((distance) => (
          <View
            key={distance}
            style={[styles.month, { top: OPENING_OFFSET + distance * calendarHeight }]}
          >
            <Month
              month={addMonths(startOfMonth(openingDay), distance)}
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
  calendar: { width: calendarWidth, height: calendarHeight, alignSelf: 'center' },
  months: { height: (2 * MONTHS_EACH_WAY + 1) * calendarHeight },
  month: { position: 'absolute', width: calendarWidth },
});
