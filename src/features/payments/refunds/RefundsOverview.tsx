/*
 * Draws a card with the refund totals of a chosen period: processed refunds as the main total,
 * with those processing and those failed side by side below. `useOverviewPeriod` holds the period
 * and its `days` go to `usePaymentOverview`, whose one answer feeds all three figures. They
 * therefore load together and speak of the same days. Picking another period on the card changes
 * that state and so the days asked for.
 */
import { useCountry } from '#/core/country/CountryProvider';
import { toAmount, writeCount } from '#/core/formats/money';
import { constructTranslatedSentence } from '#/core/formats/text';
import { OverviewCard } from '#/features/payments/overview/OverviewCard';
import { OverviewTotal } from '#/features/payments/overview/OverviewTotal';
import type { PickedPeriod } from '#/features/payments/overview/periodPresets';
import { useOverviewPeriod } from '#/features/payments/overview/useOverviewPeriod';
import { usePaymentOverview } from '#/features/payments/overview/usePaymentOverview';
import { useTranslation } from '#/i18n/i18n';
import { Box } from '#/quarl/Box';
import { Divider } from '#/quarl/Divider';
import { Amount } from '#/quarl/old/Amount';
import { Skeleton } from '#/quarl/Skeleton';
import { Text } from '#/quarl/Text';
import { testId } from '#/shared/theme/testIds';
import { trackRefunds } from './trackRefunds';

interface RefundFigureProps {
  title: string;
  /** Missing when it can't be known. */
  figure?: { count: number; sum: number };
  /**
   * Wins over `figure`: while it is true a skeleton stands in for the amount and the count, even
   * if older numbers are at hand.
   */
  isLoading: boolean;
}

/**
 * A missing figure is passed on as undefined and not as 0, so `Amount` and `writeCount` can tell
 * unknown from none. A figure of { count: 0, sum: 0 } is an object and therefore truthy, so its
 * zeros do go through `toAmount` and `writeCount`.
 */
function RefundFigure({ title, figure, isLoading }: RefundFigureProps) {
  const { t } = useTranslation();
  // A figure holds just a count and a sum, so the currency has to come from the active country.
  // The rows of the list take theirs from the refund itself.
  const { activeCurrency } = useCountry();
  return (
    <Box flex={1} gap="spacing.3" padding="spacing.4">
      <Text type="subtle">{title}</Text>
      {isLoading ? (
        <Skeleton width="80%" height={16} />
      ) : (
        <Text size="xsmall" type="subdued">
          <Amount
            amount={figure && toAmount(figure.sum)}
            currency={activeCurrency}
            suffix="none"
            size="medium"
            color="shade.950"
          />
          {' | '}
          {constructTranslatedSentence(t('transaction.refunds.refundsOverviewText'), [
            writeCount(figure?.count, activeCurrency),
          ])}
        </Text>
      )}
    </Box>
  );
}

/** What went back to customers in a period, is on its way or failed. */
export function RefundsOverview() {
  const { t } = useTranslation();
  const [period, setPeriod] = useOverviewPeriod();
  const { overview, isLoading } = usePaymentOverview(period.days);

  // Changing the period is enough to get new figures, because `period.days` is read again on the
  // next render. The event says that a period was picked, but not which one.
  const handlePeriodChange = (picked: PickedPeriod) => {
    setPeriod(picked);
    trackRefunds('Refunds Overview Date', 'Clicked', { version: 'v1' });
  };

  return (
    <OverviewCard
      title={t('transaction.refunds.heading')}
      period={period}
      onPeriodChange={handlePeriodChange}
      testID={testId('refunds-overview-card')}
    >
      <OverviewTotal
        title={t('transaction.refunded')}
        figure={overview?.refundProcessed}
        caption={t('transaction.refunds.processedRefundText')}
        isLoading={isLoading}
      />
      <Divider />
      <Box flexDirection="row">
        <RefundFigure
          title={t('transaction.processing')}
          figure={overview?.refundProcessing}
          isLoading={isLoading}
        />
        <RefundFigure
          title={t('transaction.failed')}
          figure={overview?.refundFailed}
          isLoading={isLoading}
        />
      </Box>
    </OverviewCard>
  );
}
