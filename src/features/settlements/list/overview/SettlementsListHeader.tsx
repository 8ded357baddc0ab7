import { useQuery } from '@apollo/client/react';
import { useCountry } from '#/core/country/CountryProvider';
import { toAmount } from '#/core/formats/money';
import {
  isFeatureEnabled,
  MERCHANT_FEATURE_FLAGS_QUERY,
  MerchantFeatureFlagNames,
} from '#/core/gates/merchantFeatureFlags';
import { takesPayments } from '#/features/activation/record/takesPayments';
import { useActivationProgress } from '#/features/activation/record/useActivationProgress';
import { SETTLEMENT_CONFIG_QUERY, SETTLEMENTS_QUERY } from '#/features/settlements/documents';
import { SETTLEMENT_CYCLE_QUERY } from '#/features/settlements/settlementCycleDocument';
import { useTranslation } from '#/i18n/i18n';
import { useNow } from '#/platform/lifecycle/useEachMinute';
import { Box } from '#/quarl/Box';
import { Amount } from '#/quarl/old/Amount';
import { Text } from '#/quarl/Text';
import { useIsLowWindow } from '#/shared/components/pages/useIsLowWindow';
import { pickRows } from '#/shared/lists/paging';
import { NextSettlementsCard } from './NextSettlementsCard';
import { SettlementListInfoBanner } from './SettlementListInfoBanner';
import { SettlementsMoneyCard } from './SettlementsMoneyCard';
import { SettlementsOverviewShimmer } from './SettlementsOverviewShimmer';
import { getSettlementHolds, getSettlementOverview } from './settlementOverview';

/** What the list below asks for before anybody filters it, so that one answer serves both. */
const LATEST = { offset: 0, limit: 20 };

const SAME_DAY = MerchantFeatureFlagNames.ON_DEMAND_SETTLEMENTS;

interface SettlementsListHeaderProps {
  scrollToRows: () => void;
}

/** Where the merchant's money is: in the balance, on its way, or kept back. */
export function SettlementsListHeader({ scrollToRows }: SettlementsListHeaderProps) {
  const { t } = useTranslation();
  const { activeCurrency } = useCountry();
  const isLow = useIsLowWindow();
  const { merchant, isLoading } = useActivationProgress();
  const cycle = useQuery(SETTLEMENT_CYCLE_QUERY, { fetchPolicy: 'cache-and-network' });
  // The rows below may be filtered, and money is on its way all the same.
  const latest = useQuery(SETTLEMENTS_QUERY, { variables: LATEST });
  const config = useQuery(SETTLEMENT_CONFIG_QUERY, { fetchPolicy: 'cache-and-network' });
  const flags = useQuery(MERCHANT_FEATURE_FLAGS_QUERY, { variables: { names: [SAME_DAY] } });
  // Money on its way becomes late while the list stays open.
  const now = useNow();

  // All of it comes at once: what came later would push the rows away from under the finger.
  if (isLoading || [cycle, latest, config, flags].some(({ loading, data }) => loading && !data)) {
    return <SettlementsOverviewShimmer />;
  }
  // Without them nobody knows what is on its way, and zero would be a lie.
  if (!latest.data) return null;

  const settlementCycle = cycle.data?.settlementCycle;
  const balance = settlementCycle?.accountBalance;
  const holds = getSettlementHolds(config.data?.merchantSettlementConfig);
  const overview = getSettlementOverview(pickRows(latest.data.settlements?.settlements ?? []), now);
  const { status, isActivated = false } = merchant?.activation ?? {};

  return (
    <>
      {merchant && (
        <SettlementListInfoBanner
          isActivated={isActivated}
          holds={holds}
          hasSameDay={isFeatureEnabled(flags.data?.merchantFeatureFlags, SAME_DAY)}
        />
      )}
      <Box
        padding={
          isLow ? ['spacing.2', 'spacing.5', 'spacing.3'] : ['spacing.3', 'spacing.5', 'spacing.4']
        }
      >
        <Box
          flexDirection="row"
          flexWrap="wrap"
          alignItems="center"
          gap="spacing.3"
          padding={['spacing.0', 'spacing.3', isLow ? 'spacing.2' : 'spacing.3']}
        >
          <Text size="xsmall" weight="bold">
            {t('settlementCycle.currentBalance')}
          </Text>
          <Amount
            amount={balance ? toAmount(balance.value) : undefined}
            currency={balance?.currency.code ?? activeCurrency}
            size="medium"
          />
        </Box>
        <SettlementsMoneyCard
          overview={overview}
          holds={holds}
          activationStatus={status}
          scrollToRows={scrollToRows}
        />
        <NextSettlementsCard
          settlementCycle={settlementCycle}
          failedSettlement={overview.failedSettlement}
          holds={holds}
          isActivated={isActivated || takesPayments(status)}
          now={now}
        />
      </Box>
    </>
  );
}
