/*
 * Draws one month: its title and below it a row for each week. For each day it works out the state
 * from the day texts, looks up the marking and hands both to the day component given by the
 * picker. Its height has to agree with `layOutMonths`, which counts the title and one row per
 * week.
 */
import type { ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text } from '#/quarl/old/Text';
import { testId } from '#/shared/theme/testIds';
import type { CalendarDateObject } from './calendarDates';
import { getMonthTitle } from './calendarLocale';
import { cellSize } from './calendarSize';
import type { DayProps } from './DayButton';
import { listWeeks } from './listWeeks';
import { TITLE_HEIGHT } from './monthLayout';
import type { MarkedDates } from './rangeSelection';

interface MonthProps {
  /**
   * Has to be the first of the month, because `listWeeks` lists the days from this one on.
   */
  month: Date;
  /** These four are day texts, which sort in the order of their days. */
  today: string;
  /**
   * At most one month holds this day; in the others no day is a tab stop.
   */
  tabStop: string;
  firstDay: string | null;
  lastDay: string | null;
  /**
   * Keyed by day text; days without an entry get an empty marking.
   */
  markedDates: MarkedDates;
  dayComponent: ComponentType<DayProps>;
  onDayPress: (day: CalendarDateObject) => void;
}

export function MonthTitle({ month }: { month: Date }) {
  return (
    <View style={styles.title}>
      <Text size="medium" weight="bold" color="shade.970">
        {getMonthTitle(month.getMonth() + 1, month.getFullYear())}
      </Text>
    </View>
  );
}

export function Month(props: MonthProps) {
  const { month, today, tabStop, firstDay, lastDay, markedDates, onDayPress } = props;
  // JSX takes a lower-case name for a built-in element, so the component needs a capitalised one.
  const Day = props.dayComponent;

  const getState = (day: string) => {
    // Both bounds can be chosen themselves, and a null bound leaves that side open. Comparing
    // texts works because of the leading zeros: "2024-03-09" sorts before "2024-03-10".
    if ((firstDay && day < firstDay) || (lastDay && day > lastDay)) return 'disabled';
    return day === today ? 'today' : 'ordinary';
  };

  return (
    <View>
      <MonthTitle month={month} />
      {listWeeks(month).map((week, index) => (
        <View key={week[0]?.dateString} style={index === 0 ? styles.firstWeek : styles.week}>
          {week.map((day) => (
            <Day
              key={day.dateString}
              day={day}
              state={getState(day.dateString)}
              marking={markedDates[day.dateString] ?? {}}
              onPress={onDayPress}
              isTabStop={day.dateString === tabStop}
              testID={testId(`calendar-day-${day.dateString}`)}
            />
          ))}
        </View>
      ))}
    </View>
  );
}

/**
 * A short first week is pushed to the right so its days stand under their weekdays: March 2024
 * begins with two cells, for Friday and Saturday. A short last week starts at the left anyway.
 */
const styles = StyleSheet.create({
  title: { height: TITLE_HEIGHT * cellSize, alignItems: 'center', justifyContent: 'center' },
  week: { flexDirection: 'row' },
  firstWeek: { flexDirection: 'row', justifyContent: 'flex-end' },
});
