import { useEffect } from 'react';
import { useTranslation } from 'react-i18next';
import { TouchableOpacity, useWindowDimensions } from 'react-native';
import AnalyticsTracker from '#/core/analytics/AnalyticsTracker';
import { AppScreenNames } from '#/core/analytics/screenNames';
import { takesPayments } from '#/features/activation/record/takesPayments';
import { addSuccessPoints, SuccessPoints } from '#/features/rating/successPoints';
import type { MerchantActivationStatusEnum } from '#/graphql/generated/enums';
import { Text } from '#/quarl/old/Text';
import { View } from '#/quarl/old/View';
import { useFocusRing } from '#/quarl/useFocusRing';
import RouteNames from '#/routes/RouteNames';
import { useAppNavigation } from '#/routes/useAppNavigation';
import { CardShimmer } from '#/shared/components/CardShimmer';
import { testId } from '#/shared/theme/testIds';
import { AnalyticsSummary } from './AnalyticsSummary';
import { InsightsIllustration } from './InsightsIllustration';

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
  queryLoading?: boolean;
  /** Its place on Home, from 1. */
  widgetPosition: number;
}

/** On Home: what came in lately, and the way to the insights. */
export function PaymentAnalyticsHomeWidget({
  activationData,
  queryLoading = false,
  widgetPosition,
}: PaymentAnalyticsHomeWidgetProps) {
  const { width } = useWindowDimensions();

  useEffect(() => track('Displayed', { widgetPosition }), [widgetPosition]);

  if (queryLoading || !activationData) {
    return (
      <View margin={[2, 0, 0]}>
        <CardShimmer
          width={width}
          height={232}
          testID={testId('home-analytics-card-loading-state')}
        />
      </View>
    );
  }
  return (
    <View margin={[2.5, 0, 0]}>
      {takesPayments(activationData.activation?.status) ? (
        <LiveCard widgetPosition={widgetPosition} />
      ) : (
        <EmptyCard />
      )}
    </View>
  );
}

function LiveCard({ widgetPosition }: { widgetPosition: number }) {
  const { navigate } = useAppNavigation();
  const ring = useFocusRing();

  const handlePress = () => {
    track('Maximised');
    track('Clicked', { clickedType: 'Normal', widgetPosition });
    addSuccessPoints(SuccessPoints.ANALYTICS_OPENED);
    navigate(RouteNames.ANALYTICS);
  };

  return (
    <TouchableOpacity
      accessibilityRole="button"
      activeOpacity={0.7}
      onPress={handlePress}
      style={[{ height: 240 }, ring]}
      testID={testId('home-analytics-card')}
    >
      <AnalyticsSummary />
    </TouchableOpacity>
  );
}

function EmptyCard() {
  const { t } = useTranslation();
  return (
    <View
      backgroundColor="background.100"
      padding={2}
      testID={testId('home-analytics-card-empty-state')}
    >
      <Text size="xsmall" weight="bold" accessibilityRole="header">
        {t('analytics.headerUppercase')}
      </Text>
      <View height="232px" alignItems="center" justifyContent="center" gap={2} padding={[0, 4]}>
        <InsightsIllustration />
        <Text size="xsmall" align="center">
          {t('analytics.paymentsNotEnabled')}
        </Text>
      </View>
    </View>
  );
}
