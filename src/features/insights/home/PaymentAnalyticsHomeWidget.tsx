/*
 * Chooses what Home shows of the insights by the merchant's activation status: the live card, an
 * invitation for those who can't take payments yet, or an outline while nothing is known. Only the
 * live card asks for figures, so the other two cause no analytics request. It turns into a notice
 * with a retry when no data came, and otherwise the whole card is one button that opens the
 * insights.
 */
import { useEffect } from 'react';
import { TouchableOpacity, useWindowDimensions } from 'react-native';
import AnalyticsTracker from '#/core/analytics/AnalyticsTracker';
import { AppScreenNames } from '#/core/analytics/screenNames';
import { takesPayments } from '#/features/activation/record/takesPayments';
import { useActivationStatus } from '#/features/activation/record/useActivationStatus';
import { getLastSevenDays } from '#/features/insights/insightsPeriod';
import { useDailyAnalytics } from '#/features/insights/useDailyAnalytics';
import { addSuccessPoints, SuccessPoints } from '#/features/rating/successPoints';
import type { MerchantActivationStatusEnum } from '#/graphql/generated/enums';
import { useTranslation } from '#/i18n/i18n';
import { Card } from '#/quarl/old/Card';
import { Text } from '#/quarl/old/Text';
import { View } from '#/quarl/old/View';
import { useFocusRing } from '#/quarl/useFocusRing';
import RouteNames from '#/routes/RouteNames';
import { useAppNavigation } from '#/routes/useAppNavigation';
import { RetryNotice } from '#/shared/components/placeholders/RetryNotice';
import { Shimmer } from '#/shared/components/placeholders/Shimmer';
import { HomeCard } from '#/shared/homeWidgets/HomeCard';
import { useToday } from '#/shared/lists/useToday';
import { testId } from '#/shared/theme/testIds';
import { AnalyticsSummary, SIDES, SUMMARY_HEIGHT } from './AnalyticsSummary';
import { InsightsIllustration } from './InsightsIllustration';

/**
 * Fixes the object and the screen for every event of this card. It returns nothing, which lets the
 * effect below call it in a bare arrow function without handing React a cleanup.
 */
function track(actionName: string, properties?: Record<string, unknown>) {
  AnalyticsTracker.track({
    objectName: 'Payment Insights',
    actionName,
    screen: AppScreenNames.HOME,
    properties,
  });
}

interface PaymentAnalyticsHomeWidgetProps {
  /** The merchant's record; missing until it has loaded. */
  activationData?: {
    activation?: { status?: MerchantActivationStatusEnum | null } | null;
  } | null;
  /** Its place on Home, from 1. */
  widgetPosition: number;
}

/** On Home: what came in lately, and the way to the insights. */
export function PaymentAnalyticsHomeWidget({
  activationData,
  widgetPosition,
}: PaymentAnalyticsHomeWidgetProps) {
  const status = useActivationStatus(activationData);
  // Reports again when the card changes place, but not when it is merely drawn again or its status
  // changes.
  useEffect(() => track('Displayed', { widgetPosition }), [widgetPosition]);

  if (takesPayments(status)) return <LiveCard widgetPosition={widgetPosition} />;
  // Either a record or a status is enough to say that payments are off. With neither, a null
  // record included, the card still counts as loading.
  return activationData || status ? <EmptyCard /> : <LoadingCard />;
}

function LoadingCard() {
  const { width } = useWindowDimensions();
  return (
    <HomeCard testID={testId('home-analytics-card-loading-state')}>
      <Shimmer width={width - SIDES} height={SUMMARY_HEIGHT} />
    </HomeCard>
  );
}

function LiveCard({ widgetPosition }: { widgetPosition: number }) {
  const { t } = useTranslation();
  const { navigate } = useAppNavigation();
  const ring = useFocusRing();
  // Whole days keep the range the same at every render of one day, although its dates are new
  // objects. On 14 March it runs from the start of the 8th to the end of the 14th; when useToday
  // moves on, so do the days asked for.
  const range = getLastSevenDays(new Date(useToday()));
  const { data, loading, refetch } = useDailyAnalytics('SUM', range);

  // Data at hand keeps the card up while newer figures are loading; only having none, with nothing
  // on its way, counts as failed.
  if (!data && !loading) {
    // Another failure shows like the first.
    return <FailedCard onRetry={() => refetch().catch(() => {})} />;
  }

  // The screen test expects these two events in this order. Only the second carries the position.
  const handlePress = () => {
    track('Maximised');
    track('Clicked', { clickedType: 'Normal', widgetPosition });
    addSuccessPoints(SuccessPoints.ANALYTICS_OPENED);
    navigate(RouteNames.ANALYTICS);
  };

  return (
    <View margin={[2, 2, 0]}>
      <TouchableOpacity
        accessibilityRole="button"
        // The outline of what is on its way has no text.
        accessibilityLabel={data ? undefined : t('analytics.header')}
        activeOpacity={0.7}
        onPress={handlePress}
        style={ring}
        testID={testId('home-analytics-card')}
      >
        <Card minHeight={30}>
          <AnalyticsSummary range={range} result={data?.paymentAnalytics} />
        </Card>
      </TouchableOpacity>
    </View>
  );
}

/**
 * Stands in place of the live card instead of inside it, so that the retry is not a button within
 * a button and a press can't open the insights.
 */
function FailedCard({ onRetry }: { onRetry: () => void }) {
  const { t } = useTranslation();
  return (
    <HomeCard title={t('analytics.headerUppercase')}>
      <View padding={[2, 0, 1]}>
        <RetryNotice message={t('analytics.errorText')} onRetry={onRetry} />
      </View>
    </HomeCard>
  );
}

/**
 * Can't be pressed: it has no figures to lead to and only says why.
 */
function EmptyCard() {
  const { t } = useTranslation();
  return (
    <HomeCard
      title={t('analytics.headerUppercase')}
      testID={testId('home-analytics-card-empty-state')}
    >
      <View alignItems="center" gap={2} padding={[2, 1, 1]}>
        <InsightsIllustration />
        <Text size="small" color="shade.960" align="center">
          {t('analytics.paymentsNotEnabled')}
        </Text>
      </View>
    </HomeCard>
  );
}
