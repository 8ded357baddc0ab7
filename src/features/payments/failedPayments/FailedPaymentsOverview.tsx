/*
 * Shows the number of failed payments in a chosen period and splits it by customer, bank and
 * business. The period drives everything: its days go to `useFailureCounts`, and picking another
 * one leads to new counts. The card supplies the title and the period picker, while the figures
 * are drawn here.
 */
import { useCountry } from '#/core/country/CountryProvider';
import { writeCount } from '#/core/formats/money';
import { OverviewCard } from '#/features/payments/overview/OverviewCard';
import type { PickedPeriod } from '#/features/payments/overview/periodPresets';
import { useFailureCounts } from '#/features/payments/overview/useFailureCounts';
import { useOverviewPeriod } from '#/features/payments/overview/useOverviewPeriod';
import { useTranslation } from '#/i18n/i18n';
import { Box } from '#/quarl/Box';
import { Divider } from '#/quarl/Divider';
import { Skeleton } from '#/quarl/Skeleton';
import { Text } from '#/quarl/Text';
import { Title } from '#/quarl/Title';
import { testId } from '#/shared/theme/testIds';
import { trackFailedPayments } from './trackFailedPayments';

/** How many payments failed in a period, and through whom. */
export function FailedPaymentsOverview() {
  const { t } = useTranslation();
  const { activeCurrency } = useCountry();
  const [period, setPeriod] = useOverviewPeriod();
  // `counts` can be missing, hence the optional reads below, and `writeCount` has to accept an
  // undefined count.
  const { counts, isLoading } = useFailureCounts(period.days);

  // Reports that a period was picked, but not which one.
  const handlePeriodChange = (picked: PickedPeriod) => {
    setPeriod(picked);
    trackFailedPayments('Failed Payments Overview Date', 'Clicked');
  };

  // Business and other failures share the last column. With shares of 4, 4 and 5 out of 13, it
  // gets about 38% of the width and the others about 31% each. `as const` keeps the keys as
  // literals, so `t` can check them against the catalogue.
  const groups = [
    { titleKey: 'transaction.failedPayments.customerDropText', count: counts?.customer, flex: 4 },
    { titleKey: 'transaction.failedPayments.bankingFailure', count: counts?.bank, flex: 4 },
    // This column is wider, because its title has the longest word.
    {
      titleKey: 'transaction.failedPayments.businessFailures',
      count: counts?.businessAndOthers,
      flex: 5,
    },
  ] as const;

  // Only the figures turn into skeletons while loading; titles and columns stay, so the card does
  // not jump. The total comes ready from the hook and is not summed from the columns here. Each
  // `titleKey` is also the React key, so no two groups may share one.
  return (
    <OverviewCard
      title={t('transaction.failed')}
      period={period}
      onPeriodChange={handlePeriodChange}
      testID={testId('failed-payments-overview')}
    >
      <Box padding="spacing.4" gap="spacing.1">
        <Text weight="bold">{t('transaction.failedPayments.heading')}</Text>
        {isLoading ? (
          <Skeleton width="20%" height={32} />
        ) : (
          <Title size="large">{writeCount(counts?.total, activeCurrency)}</Title>
        )}
      </Box>
      <Divider />
      <Box flexDirection="row" gap="spacing.3" padding="spacing.4">
        {groups.map(({ titleKey, count, flex }) => (
          <Box key={titleKey} flex={flex} justifyContent="space-between" gap="spacing.2">
            <Text size="small" weight="bold" type="subtle">
              {t(titleKey)}
            </Text>
            {isLoading ? (
              <Skeleton width="40%" height={20} />
            ) : (
              <Text>{writeCount(count, activeCurrency)}</Text>
            )}
          </Box>
        ))}
      </Box>
    </OverviewCard>
  );
}
