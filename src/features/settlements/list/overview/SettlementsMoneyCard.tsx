/*
 * Shows the sum of the settlements on their way and a line on when they arrive. The overview and
 * the holds come in ready-made, and getArrivalStatus turns them into the text, the delay badge and
 * the arrow, so the rules for the wording live there and not here. Pressing the line calls back to
 * the parent, which scrolls to the rows. The only state kept here is whether the explanation is
 * open.
 */
import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import Svg, { Defs, LinearGradient, Rect, Stop } from 'react-native-svg';
import { useCountry } from '#/core/country/CountryProvider';
import { trackExperiment } from '#/features/settlements/list/trackSettlements';
import type { MerchantActivationStatusEnum } from '#/graphql/generated/enums';
import { useTranslation } from '#/i18n/i18n';
import { Badge } from '#/quarl/Badge';
import { Box } from '#/quarl/Box';
import { ChevronsDownIcon } from '#/quarl/icons/ChevronsDown';
import { Info } from '#/quarl/icons/Info';
import { Amount } from '#/quarl/old/Amount';
import { Text } from '#/quarl/Text';
import { useFocusRing } from '#/quarl/useFocusRing';
import { TouchableIcon } from '#/shared/components/buttons/TouchableIcon';
import { useIsLowWindow } from '#/shared/components/pages/useIsLowWindow';
import Tooltip, { ToolTipContent } from '#/shared/components/Tooltip';
import { testId } from '#/shared/theme/testIds';
import {
  getArrivalStatus,
  type SettlementHolds,
  type SettlementOverview,
} from './settlementOverview';

interface SettlementsMoneyCardProps {
  /**
   * Its amount is undefined when no settlement counts as on its way but some status is neither
   * PROCESSED nor FAILED, so that an unknown sum doesn't show as zero.
   */
  overview: SettlementOverview;
  /**
   * Either hold replaces the arrival text, whatever the settlements say, while the amount stays as
   * it is.
   */
  holds: SettlementHolds;
  /**
   * Null or undefined counts as not yet reviewed: with one settlement that is still in time, the
   * text then says that activation is pending.
   */
  activationStatus?: MerchantActivationStatusEnum | null;
  scrollToRows: () => void;
}

/**
 * Fills the card behind its content, from a warm tone on the left to white on the right. The id
 * has to match the url in the fill, and on the web it has to be unique in the whole page.
 */
function WarmGround() {
  return (
    <Svg width="100%" height="100%" style={StyleSheet.absoluteFill} aria-hidden>
      <Defs>
        <LinearGradient id="settlements-warm-ground">
          <Stop offset="0" stopColor="#FFF7E8" />
          <Stop offset="1" stopColor="#FFFFFF" />
        </LinearGradient>
      </Defs>
      <Rect width="100%" height="100%" fill="url(#settlements-warm-ground)" />
    </Svg>
  );
}

/** What has left the merchant's balance and not reached the bank yet. */
export function SettlementsMoneyCard(props: SettlementsMoneyCardProps) {
  const { overview, holds, activationStatus, scrollToRows } = props;
  const { t } = useTranslation();
  const { activeCurrency } = useCountry();
  const ring = useFocusRing();
  const isLow = useIsLowWindow();
  const [isExplained, setIsExplained] = useState(false);
  // One fresh settlement and one late one give the text "1/2 Settlements" with both the badge and
  // the arrow; a single fresh one gives its arrival time and neither of them.
  const { text, isDelayed, hasMore } = getArrivalStatus(overview, holds, activationStatus);

  // Only opening is reported; the tooltip closes through its own onClose, which just resets the
  // state.
  const explain = () => {
    setIsExplained(true);
    trackExperiment('V1', 'Info icon', 'Clicked');
  };

  // The ground is drawn first so that everything else lies on top of it. The tooltip wraps a thin
  // empty view at the top of the card, and so takes its position from there and not from the icon
  // that opens it.
  return (
    <Box borderWidth={1} borderColor="surface.border.normal.lowContrast" style={styles.card}>
      <WarmGround />
      <Tooltip
        isVisible={isExplained}
        onClose={() => setIsExplained(false)}
        content={<ToolTipContent message={t('settlementCycle.settlementsTooltipHeading')} />}
      >
        <View style={styles.anchor} />
      </Tooltip>
      <Box padding={[isLow ? 'spacing.2' : 'spacing.3', 'spacing.5', 'spacing.2']}>
        <Box flexDirection="row" alignItems="center" gap="spacing.3">
          <Text weight="bold" style={styles.title}>
            {t('settlementCycle.moneyOnWayCardTitle')}
          </Text>
          <TouchableIcon
            name={Info}
            size="small"
            accessibilityLabel={t('settlementCycle.moneyOnWayCardTitle')}
            onClick={explain}
            testID={testId('money-on-way-info')}
          />
        </Box>
        <View style={styles.accent} />
        <Box
          flexDirection="row"
          flexWrap="wrap"
          alignItems="baseline"
          justifyContent="space-between"
          style={styles.arrival}
        >
          <Amount amount={overview.amount} currency={activeCurrency} size="large" />
          <Pressable
            accessibilityRole="button"
            hitSlop={8}
            onPress={scrollToRows}
            style={({ pressed }) => [styles.status, pressed && styles.pressed, ring]}
            testID={testId('money-on-way-status')}
          >
            <Text size="small" type="subtle">
              {text}
            </Text>
            {isDelayed && (
              <Badge size="small" variant="notice">
                {t('settlementCycle.delayed')}
              </Badge>
            )}
            {hasMore && <ChevronsDownIcon size="small" color="action.text.link.default" />}
          </Pressable>
        </Box>
      </Box>
    </Box>
  );
}

/**
 * Only the top corners are round, because the next-settlement card continues the outline below,
 * and the hidden overflow clips the ground to them. The status line is at least 28 high, and its
 * hitSlop of 8 above and below brings that to 44.
 */
const styles = StyleSheet.create({
  card: { borderTopLeftRadius: 4, borderTopRightRadius: 4, overflow: 'hidden' },
  anchor: { height: 1 },
  title: { flexShrink: 1 },
  accent: {
    width: 32,
    height: 3,
    marginBottom: 4,
    borderRadius: 2,
    backgroundColor: '#9C5804',
  },
  arrival: { columnGap: 16 },
  status: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    gap: 8,
    minHeight: 28,
    borderRadius: 4,
  },
  pressed: { opacity: 0.7 },
});
