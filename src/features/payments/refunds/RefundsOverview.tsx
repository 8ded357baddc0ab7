import { useQuery } from '@apollo/client/react';
import { useTranslation } from 'react-i18next';
import { useCountry } from '#/core/country/CountryProvider';
import { toAmount } from '#/core/formats/money';
import { constructTranslatedSentence } from '#/core/formats/text';
import { OverviewCard } from '#/features/payments/overview/OverviewCard';
import { OverviewTotal } from '#/features/payments/overview/OverviewTotal';
import type { PeriodPreset } from '#/features/payments/overview/PaymentsOverviewDateRange';
import { useOverviewPeriod } from '#/features/payments/overview/useOverviewPeriod';
import { PAYMENT_OVERVIEW_QUERY } from '#/graphql/paymentDocuments';
import { Box } from '#/quarl/Box';
import { Divider } from '#/quarl/Divider';
import { Amount } from '#/quarl/old/Amount';
import { Skeleton } from '#/quarl/Skeleton';
import { Text } from '#/quarl/Text';
import { testId } from '#/shared/theme/testIds';
import { trackRefunds } from './trackRefunds';

interface RefundFigureProps {
  title: string;
  /** Missing while there is no answer. */
  figure?: { count: number; sum: number };
  isLoading: boolean;
}

function RefundFigure({ title, figure, isLoading }: RefundFigureProps) {
  const { t } = useTranslation();
  const { activeCurrency } = useCountry();
  return (
    <Box flex={1} gap="spacing.3" padding="spacing.4">
      <Text type="subtle">{title}</Text>
      {isLoading ? (
        <Skeleton width="80%" height={16} />
      ) : (
        <Text size="xsmall" type="subdued">
          <Amount
            amount={toAmount(figure?.sum ?? 0)}
            currency={activeCurrency}
            suffix="none"
            size="medium"
            color="shade.950"
          />
          {' | '}
          {constructTranslatedSentence(t('transaction.refunds.refundsOverviewText'), [
            figure?.count ?? 0,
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
  const { data, loading } = useQuery(PAYMENT_OVERVIEW_QUERY, { variables: period.value });
  const { refundProcessed, refundProcessing, refundFailed } = data?.paymentOverview ?? {};

  const handlePeriodChange = (preset: PeriodPreset) => {
    setPeriod(preset);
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
        sum={refundProcessed?.sum}
        caption={constructTranslatedSentence(t('transaction.refunds.processedRefundText'), [
          refundProcessed?.count ?? 0,
        ])}
        isLoading={loading}
      />
      <Divider />
      <Box flexDirection="row">
        <RefundFigure
          title={t('transaction.processing')}
          figure={refundProcessing}
          isLoading={loading}
        />
        <RefundFigure title={t('transaction.failed')} figure={refundFailed} isLoading={loading} />
      </Box>
    </OverviewCard>
  );
}
