import { useQuery } from '@apollo/client/react';
import { NIGHT_SHIMMER } from '#/features/home/nightShimmer';
import { SETTLEMENT_CYCLE_QUERY } from '#/features/settlements/settlementCycleDocument';
import type { ActivationData, MerchantEscalations } from '#/graphql/ActivationData';
import { useTranslation } from '#/i18n/i18n';
import { Text } from '#/quarl/old/Text';
import { View } from '#/quarl/old/View';
import { Shimmer } from '#/shared/components/placeholders/Shimmer';
import { BalanceLine } from './BalanceLine';
import { getBalance, isBelowLimit } from './balance';
import { useTotalReceived } from './useTotalReceived';

type ShopSummaryProps = {
  activationData?: ActivationData;
  merchantEscalationData?: MerchantEscalations;
};

/** The shop's name and how much money it has. */
export function ShopSummary({ activationData, merchantEscalationData }: ShopSummaryProps) {
  const { t } = useTranslation();
  const shop = {
    activationStatus: activationData?.activation?.status,
    escalations: merchantEscalationData,
  };
  const { data, loading } = useQuery(SETTLEMENT_CYCLE_QUERY, { fetchPolicy: 'cache-and-network' });
  const { received, isLoading } = useTotalReceived(
    isBelowLimit(shop) ? activationData?.createdAt : undefined,
  );

  if ((loading && !data) || isLoading) {
    return <Shimmer height={30} width={105} colorShimmer={NIGHT_SHIMMER} />;
  }

  const accountBalance = data?.settlementCycle?.accountBalance;
  return (
    <View>
      <Text
        size="xlarge"
        weight="bold"
        color="white.900"
        maxLines={2}
        accessibilityRole={activationData ? 'header' : undefined}
      >
        {activationData && (activationData.name?.billing || t('home.FallbackName'))}
      </Text>
      <BalanceLine {...getBalance({ ...shop, accountBalance, received })} />
    </View>
  );
}
