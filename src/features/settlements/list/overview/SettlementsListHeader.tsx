import { useQuery } from '@apollo/client/react';
import { useWindowDimensions } from 'react-native';
import { useCountry } from '#/core/country/CountryProvider';
import { toAmount } from '#/core/formats/money';
import { takesPayments } from '#/features/activation/record/takesPayments';
import { useActivation } from '#/features/activation/record/useActivation';
import { SETTLEMENT_CONFIG_QUERY } from '#/features/settlements/documents';
import type { ListedSettlement } from '#/features/settlements/list/useOpenSettlement';
import { SETTLEMENT_CYCLE_QUERY } from '#/features/settlements/settlementCycleDocument';
import { useTranslation } from '#/i18n/i18n';
import { Box } from '#/quarl/Box';
import { Amount } from '#/quarl/old/Amount';
import { Text } from '#/quarl/Text';
import { CardShimmer } from '#/shared/components/placeholders/CardShimmer';
import { NextSettlementsCard } from './NextSettlementsCard';
import { SettlementListInfoBanner } from './SettlementListInfoBanner';
import { SettlementsMoneyCard } from './SettlementsMoneyCard';
import { getSettlementHolds, getSettlementOverview } from './settlementOverview';

interface SettlementsListHeaderProps {
  /** The rows below. */
  settlements: readonly ListedSettlement[];
  scrollToRows: () => void;
}

/** Where the merchant's money is: in the balance, on its way, or kept back. */
export function SettlementsListHeader({ settlements, scrollToRows }: SettlementsListHeaderProps) {
  const { t } = useTranslation();
  const { width } = useWindowDimensions();
  const { activeCurrency } = useCountry();
  const { activationData, queryLoading } = useActivation();
  const cycle = useQuery(SETTLEMENT_CYCLE_QUERY, { fetchPolicy: 'cache-and-network' });
  const config = useQuery(SETTLEMENT_CONFIG_QUERY, { fetchPolicy: 'cache-and-network' });

  if (queryLoading || (cycle.loading && !cycle.data) || (config.loading && !config.data)) {
    return <CardShimmer width={width} height={240} />;
  }

  const settlementCycle = cycle.data?.settlementCycle;
  const balance = settlementCycle?.accountBalance;
  const holds = getSettlementHolds(config.data?.merchantSettlementConfig);
  const overview = getSettlementOverview(settlements);
  const { status, isActivated = false } = activationData?.activation ?? {};

  return (
    <>
      {activationData && <SettlementListInfoBanner isActivated={isActivated} holds={holds} />}
      <Box padding={['spacing.3', 'spacing.5', 'spacing.4']}>
        <Box
          flexDirection="row"
          flexWrap="wrap"
          alignItems="center"
          gap="spacing.3"
          padding={['spacing.0', 'spacing.0', 'spacing.3']}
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
        />
      </Box>
    </>
  );
}
