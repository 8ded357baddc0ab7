/*
 * Lays out a row with the date, an optional time and a status badge over the id on the left, and
 * the amount on the right. The currency isn't passed in but read from the country context, so a
 * caller hands over the number alone. Whether the row can be pressed follows from `onClick`.
 */
import { Pressable, StyleSheet } from 'react-native';
import { useCountry } from '#/core/country/CountryProvider';
import { Box } from '#/quarl/Box';
import { ChevronRightIcon } from '#/quarl/icons/ChevronRight';
import { Amount } from '#/quarl/old/Amount';
import { Text } from '#/quarl/Text';
import { useFocusRing } from '#/quarl/useFocusRing';
import { QuarlStatusBadge } from '#/shared/components/statuses/QuarlStatusBadge';

interface ListItemV2Props {
  id: string;
  /** In the main unit of the merchant's currency. */
  amount: number;
  /**
   * Null or undefined leaves the badge out.
   */
  status?: string | null;
  date: string;
  time?: string;
  /**
   * Without it the row is disabled, has no button role and shows no chevron.
   */
  onClick?: () => void;
  testID: string;
}

/** One settlement, or one of the payments, refunds … that it consists of. */
export function ListItemV2({ id, amount, status, date, time, onClick, testID }: ListItemV2Props) {
  const { activeCurrency } = useCountry();
  const ring = useFocusRing('inside');

  // Later styles win over earlier ones, so `pressed` dims the row only during a press, and the
  // ring, coming last, prevails where it sets the same property.
  return (
    <Pressable
      accessibilityRole={onClick && 'button'}
      disabled={!onClick}
      onPress={onClick}
      style={({ pressed }) => [styles.row, pressed && styles.pressed, ring]}
      testID={testID}
    >
      <Box flex={1}>
        <Box flexDirection="row" alignItems="center" gap="spacing.3" style={styles.firstLine}>
          <Text size="large">
            {date}
            {time && <Text size="medium">, {time}</Text>}
          </Text>
          {status && <QuarlStatusBadge status={status} />}
        </Box>
        <Text size="xsmall" type="subdued" maxLines={1}>
          {id}
        </Text>
      </Box>
      <Amount amount={amount} currency={activeCurrency} size="large" />
      {onClick && <ChevronRightIcon size="medium" color="surface.text.subdued.lowContrast" />}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingVertical: 12,
    paddingHorizontal: 24,
  },
  // With large text the badge moves below the date.
  firstLine: { flexWrap: 'wrap' },
  pressed: { opacity: 0.7 },
});
