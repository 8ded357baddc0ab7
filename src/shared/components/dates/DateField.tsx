import { Text } from '#/quarl/old/Text';
import { View } from '#/quarl/old/View';
import { useTheme } from '#/shared/theme/theme';
import { getColor } from '#/shared/theme/themeValues';
import type { CalendarDateObject } from './calendarDates';

const twoDigits = (number: number) => number.toString().padStart(2, '0');

/** Looks like a text field that nobody can type in: the calendar below fills it. */
export function DateField({ date }: { date: CalendarDateObject | null }) {
  const theme = useTheme();
  const [day, month, year] = date
    ? [twoDigits(date.day), twoDigits(date.month), date.year]
    : ['DD', 'MM', 'YYYY'];
  const color = date ? 'shade.970' : 'shade.950';

  return (
    <View
      flexDirection="row"
      justifyContent="center"
      gap={0.5}
      padding={[1, 1.5]}
      backgroundColor="tone.930"
      style={{
        // Two of them stand side by side for as long as their texts fit.
        flexGrow: 1,
        borderTopLeftRadius: 2,
        borderTopRightRadius: 2,
        borderBottomWidth: 1,
        borderBottomColor: getColor(theme, 'shade.930'),
      }}
    >
      <Text color={color}>{day}</Text>
      <Text color="shade.940">/</Text>
      <Text color={color}>{month}</Text>
      <Text color="shade.940">/</Text>
      <Text color={color}>{year}</Text>
    </View>
  );
}
