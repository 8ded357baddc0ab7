import { useQuery } from '@apollo/client/react';
import { useEffect, useEffectEvent, useRef } from 'react';
import AnalyticsTracker from '#/core/analytics/AnalyticsTracker';
import {
  FIRST_TIME_TO_BE_INTERACTIVE,
  RECENT_TRANSACTION_HOME_WIDGET_LOAD,
} from '#/core/analytics/performanceTraceNames';
import { AppScreenNames } from '#/core/analytics/screenNames';
import { formatApolloError } from '#/core/formats/text';
import type { MerchantActivationStatusEnum } from '#/graphql/generated/enums';
import { PAYMENTS_WIDGETS_QUERY } from '#/graphql/widgetDocuments';
import { AppPerformanceTrackModule } from '#/platform/reports/performanceTraces';
import type { Widget } from '#/shared/homeWidgets/HomeWidgetProps';

type WidgetsOptions = {
  /** How far the merchant has come; left out until it is known. */
  status?: MerchantActivationStatusEnum | null;
  /** Gets each answer's cards. */
  onAnswer?: (widgets: readonly Widget[]) => void;
};

/** The cards that the server chose for this merchant; none at all if it doesn't say. */
export function useWidgets({ status, onAnswer }: WidgetsOptions = {}) {
  const { data, error, loading, refetch } = useQuery(PAYMENTS_WIDGETS_QUERY);
  const answer = data?.paymentsWidgets;

  const chosenFor = useRef(status);
  useEffect(() => {
    // The server chooses other cards once the merchant's activation status changes.
    if (chosenFor.current !== undefined && status !== chosenFor.current) refetch().catch(() => {});
    chosenFor.current = status;
  }, [status, refetch]);

  const reportAnswer = useEffectEvent(() => {
    AppPerformanceTrackModule?.stopTrace(FIRST_TIME_TO_BE_INTERACTIVE);
    // The recent transactions end this trace themselves when they are drawn.
    if (!answer?.widgets.some(({ type }) => type === 'RECENT_TRANSACTIONS')) {
      AppPerformanceTrackModule?.stopTrace(RECENT_TRANSACTION_HOME_WIDGET_LOAD);
    }
    AnalyticsTracker.track({
      objectName: 'Payments Widgets',
      actionName: 'Request',
      screen: AppScreenNames.HOME,
      // After a failed reload the former answer is still there.
      properties:
        answer && !error
          ? { status: 'success', segment: answer.segment }
          : { status: 'failure', failureReason: formatApolloError(error?.message ?? '') },
    });
    if (answer && !error) onAnswer?.(answer.widgets);
  });

  useEffect(() => {
    if (!loading) reportAnswer();
  }, [loading]);

  return { widgets: answer?.widgets, isLoading: loading && !answer };
}
