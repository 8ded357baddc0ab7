/*
 * Shows the general error picture and heading through EmptyState, with a retry button below and,
 * on request, a report button. A retry goes straight to the caller, while a report is tracked
 * first and then handed on. Neither press changes anything here, so it is up to the caller to take
 * the error away.
 */
import AnalyticsTracker from '#/core/analytics/AnalyticsTracker';
import { AppScreenNames } from '#/core/analytics/screenNames';
import { useTranslation } from '#/i18n/i18n';
import { Button } from '#/quarl/old/Button';
import { View } from '#/quarl/old/View';
import { EmptyState } from './EmptyState';

interface ErrorProps {
  description?: string;
  onRetry?: () => void;
  /**
   * Decides alone whether the report button is drawn; where `onReport` is left out, a press is
   * only tracked.
   */
  showErrorFeedback?: boolean;
  onReport?: () => void;
  testID?: string;
}

/** Fills its parent when there is nothing else to show. */
export function Error(props: ErrorProps) {
  const { description, onRetry, showErrorFeedback = false, onReport, testID } = props;
  const { t } = useTranslation();

  const handleReport = () => {
    AnalyticsTracker.track({
      objectName: 'Report Button',
      actionName: 'Clicked',
      screen: AppScreenNames.ERROR_BOUNDARY,
    });
    onReport?.();
  };

  return (
    <View flex={1} minHeight="100%" justifyContent="center">
      <EmptyState
        picture="error"
        title={t('error.heading')}
        description={description}
        testID={testID}
      >
        <View flexDirection="row" gap={2}>
          <Button variant="secondary" onClick={onRetry}>
            {t('error.retryButtonText')}
          </Button>
          {showErrorFeedback && (
            <Button onClick={handleReport}>{t('error.reportButtonText')}</Button>
          )}
        </View>
      </EmptyState>
    </View>
  );
}
