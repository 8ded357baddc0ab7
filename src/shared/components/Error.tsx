/*
 * Tells the user that something failed, and offers to try again and, if asked for, to report it.
 * The heading and the button texts come from the catalogue, while the description is shown as the
 * caller gives it. A module that imports this component by its own name can no longer reach the
 * built-in `Error` under that name.
 */
import { useTranslation } from 'react-i18next';
import AnalyticsTracker from '#/core/analytics/AnalyticsTracker';
import { AppScreenNames } from '#/core/analytics/screenNames';
import { Button } from '#/quarl/old/Button';
import { Text } from '#/quarl/old/Text';
import { View } from '#/quarl/old/View';
import { ErrorIllustration } from './ErrorIllustration';

interface ErrorProps {
  description?: string;
  onRetry?: () => void;
  /**
   * Alone decides whether the report button is drawn; giving `onReport` isn't enough.
   */
  showErrorFeedback?: boolean;
  onReport?: () => void;
  testID?: string;
}

/** Fills its parent when there is nothing else to show. */
export function Error(props: ErrorProps) {
  const { description, onRetry, showErrorFeedback = false, onReport, testID } = props;
  const { t } = useTranslation();

  // The press is tracked first and under the same screen name wherever this component stands, even
  // when no `onReport` is given.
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
      <View alignItems="center" padding={[3, 4]} testID={testID}>
        <ErrorIllustration />
        <View margin={[3, 0, 0, 0]}>
          <Text
            size="xlarge"
            weight="bold"
            color="shade.980"
            align="center"
            accessibilityRole="header"
          >
            {t('error.heading')}
          </Text>
        </View>
        <View margin={[1, 0, 0, 0]}>
          <Text size="xsmall" color="shade.980" align="center">
            {description}
          </Text>
        </View>
        <View margin={[10, 0, 0, 0]} flexDirection="row" gap={2}>
          <Button variant="secondary" onClick={onRetry}>
            {t('error.retryButtonText')}
          </Button>
          {showErrorFeedback && (
            <Button onClick={handleReport}>{t('error.reportButtonText')}</Button>
          )}
        </View>
      </View>
    </View>
  );
}
