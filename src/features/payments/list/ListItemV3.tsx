/*
 * Draws a row with the amount above a line of time and method, followed by a status badge and a
 * chevron. Method, badge and chevron appear only when their props are given. The left part takes
 * the width that is left over, which pushes badge and chevron to the row's end.
 */
import { Pressable, StyleSheet } from 'react-native';
import { Box } from '#/quarl/Box';
import { ChevronRightIcon } from '#/quarl/icons/ChevronRight';
import { Amount } from '#/quarl/old/Amount';
import { Text } from '#/quarl/Text';
import { useFocusRing } from '#/quarl/useFocusRing';
import { QuarlStatusBadge } from '#/shared/components/statuses/QuarlStatusBadge';
import { useTheme } from '#/shared/theme/theme';

interface ListItemV3Props {
  /** In the currency's main unit. */
  amount: number;
  currency: string;
  /**
   * Null or undefined draws no badge.
   */
  status?: string | null;
  time: string;
  /** What stands beside the time, such as the payment's method. */
  method?: string;
  /**
   * Decides whether the row counts as a button: without it there is no button role, no chevron and
   * no reaction to a press.
   */
  onClick?: () => void;
  testID: string;
}

/** One payment or refund of a transaction list. */
export function ListItemV3(props: ListItemV3Props) {
  const { amount, currency, status, time, method, onClick, testID } = props;
  // The border's colour comes from the theme at render time, so it can't stand in the static
  // `styles.row`.
  const { shade } = useTheme().quarlOld.colors;
  const ring = useFocusRing('inside');

  return (
    <Pressable
      accessibilityRole={onClick && 'button'}
      onPress={onClick}
      style={({ pressed }) => [
        styles.row,
        { borderBottomColor: shade[920] },
        pressed && styles.pressed,
        ring,
      ]}
      testID={testID}
    >
      <Box flex={1}>
        <Amount amount={amount} currency={currency} size="large" />
        <Box flexDirection="row" alignItems="center" gap="spacing.2">
          <Text size="xsmall" type="subdued" maxLines={1} style={styles.time}>
            {time}
          </Text>
          {method && (
            <>
              <Box
                width="4px"
                height="4px"
                borderRadius={2}
                backgroundColor="surface.border.normal.lowContrast"
              />
              <Text size="xsmall" type="subdued" maxLines={1} style={styles.method}>
                {method}
              </Text>
            </>
          )}
        </Box>
      </Box>
      {status && <QuarlStatusBadge status={status} />}
      {onClick && <ChevronRightIcon size="medium" color="surface.text.subdued.lowContrast" />}
    </Pressable>
  );
}

/**
 * `time` keeps its width while `method` may shrink, so in a narrow row a long method is cut off
 * and the time stays whole.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    borderBottomWidth: 1,
    paddingVertical: 12,
    paddingHorizontal: 24,
  },
  pressed: { opacity: 0.7 },
  time: { flexShrink: 0 },
  method: { flexShrink: 1 },
});
