/*
 * Draws a day of a span picker, so that neighbouring marked days join into a band. The marking and
 * the day's place in its row decide the shape, the theme gives the colours, and `DayButton` does
 * the rest.
 */
import { isLastDayOfMonth } from 'date-fns/isLastDayOfMonth';
import { StyleSheet, type ViewStyle } from 'react-native';
import { type Theme, useTheme } from '#/shared/theme/theme';
import { getColor } from '#/shared/theme/themeValues';
import { toDate } from './calendarDates';
import { DayButton, type DayProps } from './DayButton';

/** A marked span reads as one band, which curves wherever it breaks off. */
function getBandShape({ day, marking }: DayProps) {
  // Read as a local day, so that the weekday is right in every time zone.
  const date = toDate(day.dateString);
  const startsRow = date.getDay() === 0 || day.day === 1;
  const endsRow = date.getDay() === 6 || isLastDayOfMonth(date);
  // For 5 to 12 March 2024 the band curves at both ends, and also after Saturday the 9th and
  // before Sunday the 10th. A false value spreads to nothing.
  const left = (startsRow || marking.startingDay) && styles.curvedLeft;
  const right = (endsRow || marking.endingDay) && styles.curvedRight;
  // Side lines appear only where a row breaks off; between neighbours they would cut the band into
  // cells.
  const rules = { borderLeftWidth: startsRow ? 1 : 0, borderRightWidth: endsRow ? 1 : 0 };
  return { curves: { ...left, ...right }, rules };
}

function getLook(theme: Theme, day: DayProps): ViewStyle {
  const { marking, state } = day;
  // Within a span, today loses its outline and looks like the other days.
  if (!marking.selected) {
    return state === 'today'
      ? { ...styles.today, borderColor: getColor(theme, 'primary.930') }
      : {};
  }
  const { curves, rules } = getBandShape(day);
  // The ends are filled in a colour of their own with a border all round, so they don't need
  // `rules`. A span of one day gets both curves.
  if (marking.startingDay || marking.endingDay) {
    const color = getColor(theme, 'primary.900');
    return { ...curves, borderWidth: 1, borderColor: color, backgroundColor: color };
  }
  return {
    ...curves,
    ...rules,
    borderTopWidth: 1,
    borderBottomWidth: 1,
    borderColor: getColor(theme, 'primary.930'),
    backgroundColor: getColor(theme, 'primary.920'),
  };
}

function getNumberColor({ marking, state }: DayProps) {
  // Comes before the disabled check, so the number stays light on the filled ends in any state.
  if (marking.startingDay || marking.endingDay) return 'light.900';
  return state === 'disabled' ? 'shade.940' : 'shade.970';
}

export function RangeDay(props: DayProps) {
  const theme = useTheme();
  return <DayButton {...props} color={getNumberColor(props)} style={getLook(theme, props)} />;
}

const styles = StyleSheet.create({
  curvedLeft: { borderTopLeftRadius: 8, borderBottomLeftRadius: 8 },
  curvedRight: { borderTopRightRadius: 8, borderBottomRightRadius: 8 },
  today: { borderWidth: 1, borderRadius: 8 },
});
