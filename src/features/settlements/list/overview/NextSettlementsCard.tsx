/*
 * Shows one amount with a title and, beside it, either a note or a red badge. The labels and the
 * amount are worked out apart from the same props: getLabels goes through the cases in order and
 * stops at the first that fits, while the amount prefers the failed settlement to the one that is
 * due. The card keeps no state and asks for nothing itself, so the header that holds the queries
 * decides when it changes.
 */
import { StyleSheet } from 'react-native';
import { useCountry } from '#/core/country/CountryProvider';
import { toAmount } from '#/core/formats/money';
import { constructTranslatedSentence } from '#/core/formats/text';
import { getEtaTime } from '#/features/settlements/arrival';
import type { ListedSettlement } from '#/features/settlements/list/useOpenSettlement';
import type { SETTLEMENT_CYCLE_QUERY } from '#/features/settlements/settlementCycleDocument';
import type { ResultOf } from '#/graphql/graphql';
import { useTranslation } from '#/i18n/i18n';
import { Badge } from '#/quarl/Badge';
import { Box } from '#/quarl/Box';
import { Amount } from '#/quarl/old/Amount';
import { Text } from '#/quarl/Text';
import { useIsLowWindow } from '#/shared/components/pages/useIsLowWindow';
import type { SettlementHolds } from './settlementOverview';

interface NextSettlementsCardProps {
  /** Missing when it didn't load, which is not to say that nothing is due. */
  settlementCycle?: ResultOf<typeof SETTLEMENT_CYCLE_QUERY>['settlementCycle'];
  /** The latest settlement, if it failed. */
  failedSettlement?: ListedSettlement;
  /**
   * Both flags are false too when the settlement config failed to load, so a missing badge doesn't
   * prove that nothing is held.
   */
  holds: SettlementHolds;
  /**
   * The header also passes true for a merchant whose status lets him take payments, so this is
   * wider than the flag of the same name that the banner gets.
   */
  isActivated: boolean;
  /**
   * Milliseconds, from the same clock reading that decides which settlements are late.
   */
  now: number;
}

/** What goes to the bank next, and when, or what has kept it back. */
export function NextSettlementsCard(props: NextSettlementsCardProps) {
  const { settlementCycle, failedSettlement, holds, isActivated, now } = props;
  const { t } = useTranslation();
  const { activeCurrency } = useCountry();
  const isLow = useIsLowWindow();
  // The empty object keeps the destructuring from throwing when the cycle is missing.
  const { accountBalance, amountToBeSettled, nextSettlementOn } = settlementCycle ?? {};
  // Zero stands both for nothing due and for a cycle that didn't load, so the amount shown below
  // has to look at the cycle itself.
  const dueAmount = amountToBeSettled?.value ?? 0;

  // The first case that fits wins, so the order of the checks is their rank, and a note and a
  // problem never come together.
  const getLabels = (): { title: string; note?: string; problem?: string } => {
    const title = t('settlementCycle.nextSettlement');
    if (!isActivated) return { title };
    // These are raw values, before toAmount: a balance of 5000 with 0 due gets the note, while a
    // balance of 1 goes on to the next checks.
    if ((accountBalance?.value ?? 0) > 1 && dueAmount < 1) {
      const note = t('settlementCycle.nextSettlementAmountMoreThanText');
      return { title, note: constructTranslatedSentence(note, [activeCurrency]) };
    }
    // The title changes along with the amount, which is then that of the failed settlement and not
    // of the next one.
    if (failedSettlement) return { title: t('settlementCycle.lastSettlement'), problem: 'Failed' };
    if (holds.isBlocked || holds.isOnHold) return { title, problem: 'Blocked' };
    if (!nextSettlementOn) return { title };
    // A date that can't be parsed gives NaN, which compares as false, and so goes on to the
    // arrival time below.
    if (Date.parse(nextSettlementOn) <= now) {
      return { title, note: t('settlementCycle.aboutToStart') };
    }
    const note = t('settlementCycle.nextSettlementStart');
    return { title, note: constructTranslatedSentence(note, [getEtaTime(nextSettlementOn)]) };
  };
  const { title, note, problem } = getLabels();
  // With a failed settlement of 10010 and 5000 due, 10010 is shown, as 100.1 after toAmount. A
  // cycle that loaded without an amount gives 0, and one that didn't load gives no amount at all.
  const amount = failedSettlement?.amount.settlement.value ?? (settlementCycle && dueAmount);

  return (
    <Box
      padding={[isLow ? 'spacing.2' : 'spacing.3', 'spacing.5']}
      borderWidth={1}
      borderColor="surface.border.normal.lowContrast"
      style={styles.card}
    >
      <Box flexDirection="row" flexWrap="wrap" alignItems="center" gap="spacing.3">
        <Text size="small" weight="bold">
          {title}
        </Text>
        {note && (
          <Text size="xsmall" type="subdued">
            {note}
          </Text>
        )}
        {problem && (
          <Badge size="small" variant="negative">
            {problem}
          </Badge>
        )}
      </Box>
      <Amount
        amount={amount == null ? undefined : toAmount(amount)}
        currency={activeCurrency}
        size="large"
      />
    </Box>
  );
}

/**
 * The card above draws its own bottom border, so a top border here would double the line between
 * the two.
 */
const styles = StyleSheet.create({
  // Reads as the lower half of the card above it.
  card: { borderTopWidth: 0, borderBottomLeftRadius: 4, borderBottomRightRadius: 4 },
});
