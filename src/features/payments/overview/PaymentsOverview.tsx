/*
 * Shows one period's collected, refunded and failed payments in a card. The period is state held
 * here, and its `days` go to two separate queries: one brings the collected and refunded figures,
 * the other the failure counts. Each half of the lower row therefore follows the loading state of
 * its own query, and one query can fail without blanking the other's figures. Picking a period
 * replaces the state, which gives both queries new variables on the next render. The lower halves
 * also lead to the screens that list refunds and failed payments.
 */
import { type ReactNode, useEffect } from 'react';
import AnalyticsTracker from '#/core/analytics/AnalyticsTracker';
import { AppScreenNames } from '#/core/analytics/screenNames';
import { useCountry } from '#/core/country/CountryProvider';
import { toAmount, writeCount } from '#/core/formats/money';
import { useTranslation } from '#/i18n/i18n';
import { Box } from '#/quarl/Box';
import { Divider } from '#/quarl/Divider';
import { ChevronRightIcon } from '#/quarl/icons/ChevronRight';
import { LinkButton } from '#/quarl/LinkButton';
import { Amount } from '#/quarl/old/Amount';
import { Skeleton } from '#/quarl/Skeleton';
import { Text } from '#/quarl/Text';
import RouteNames from '#/routes/RouteNames';
import { useAppNavigation } from '#/routes/useAppNavigation';
import { testId } from '#/shared/theme/testIds';
import { OverviewCard } from './OverviewCard';
import { OverviewTotal } from './OverviewTotal';
import type { PickedPeriod } from './periodPresets';
import { useFailureCounts } from './useFailureCounts';
import { useOverviewPeriod } from './useOverviewPeriod';
import { usePaymentOverview } from './usePaymentOverview';

/**
 * Callers' properties are spread last, so one named `version` would replace the default.
 */
function track(objectName: string, actionName: string, properties?: object) {
  AnalyticsTracker.track({
    objectName,
    actionName,
    screen: AppScreenNames.TRANSACTIONS,
    properties: { version: 'v2', ...properties },
  });
}

interface OverviewHalfProps {
  title: string;
  onClick: () => void;
  isLoading: boolean;
  children: ReactNode;
}

/**
 * The children are built by the parent even while the skeleton hides them, so their expressions
 * have to cope with figures that aren't there yet.
 */
function OverviewHalf({ title, onClick, isLoading, children }: OverviewHalfProps) {
  return (
    <Box flex={1} gap="spacing.1" padding="spacing.4">
      <LinkButton icon={ChevronRightIcon} onClick={onClick}>
        {title}
      </LinkButton>
      {isLoading ? <Skeleton width="80%" height={20} /> : children}
    </Box>
  );
}

/** What came in, went back and failed in a period that the merchant picks. */
export function PaymentsOverview() {
  const { t } = useTranslation();
  const { activeCurrency } = useCountry();
  const { navigate } = useAppNavigation();
  const [period, setPeriod] = useOverviewPeriod();
  // After a failure `overview` is undefined while `isLoading` is false, so the card stops showing
  // skeletons and draws its figures as unknown, not as zero.
  const { overview, isLoading } = usePaymentOverview(period.days);
  // The amount below tests this object and not its sum, so a sum of 0 is still converted and
  // shown.
  const refunds = overview?.refundProcessed;
  const failures = useFailureCounts(period.days);

  // The empty list of dependencies reports the card once per mount, not again for each new period.
  useEffect(() => track('Transactions Overview', 'Rendered'), []);

  const handleDateChange = (picked: PickedPeriod) => {
    setPeriod(picked);
    // The label is sent as translated, so the reported value depends on the app's language.
    track('Overview Date', 'Clicked', { overviewDate: t(picked.labelKey) });
  };

  const handleRefund = () => {
    track('Refunds CTA', 'Clicked');
    navigate(RouteNames.REFUNDS);
  };

  const handleFailedPayments = () => {
    track('Failed Payments CTA', 'Clicked');
    navigate(RouteNames.FAILED_PAYMENTS);
  };

  return (
    <OverviewCard
      title={t('transaction.overview')}
      period={period}
      onPeriodChange={handleDateChange}
      testID={testId('payments-overview-card')}
    >
      <OverviewTotal
        title={t('transaction.collectedAmount')}
        figure={overview?.paymentCollected}
        suffix="none"
        caption={t('transaction.capturedPaymentsText')}
        isLoading={isLoading}
      />
      <Divider />
      <Box flexDirection="row">
        <OverviewHalf
          title={t('transaction.refunds.heading')}
          onClick={handleRefund}
          isLoading={isLoading}
        >
          <Box flexDirection="row" flexWrap="wrap" gap="spacing.3">
            <Amount
              amount={refunds && toAmount(refunds.sum)}
              currency={activeCurrency}
              suffix="none"
            />
            <Text type="subdued">|</Text>
            <Text>{writeCount(refunds?.count, activeCurrency)}</Text>
          </Box>
        </OverviewHalf>
        <Divider direction="vertical" />
        <OverviewHalf
          title={t('transaction.failedPayments.heading')}
          onClick={handleFailedPayments}
          isLoading={failures.isLoading}
        >
          <Text weight="bold">{writeCount(failures.counts?.total, activeCurrency)}</Text>
        </OverviewHalf>
      </Box>
    </OverviewCard>
  );
}
