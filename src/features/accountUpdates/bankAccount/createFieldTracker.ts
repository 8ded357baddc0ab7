import AnalyticsTracker from '#/core/analytics/AnalyticsTracker';
import { AppScreenNames } from '#/core/analytics/screenNames';

/** Gives what reports that a field of the form was entered and left, and nothing of what it holds. */
export function createFieldTracker(entered: string, properties?: Record<string, string>) {
  const track = (objectName: string, actionName: string) =>
    AnalyticsTracker.track({
      objectName,
      actionName,
      screen: AppScreenNames.BANK_ACCOUNT_UPDATE,
      properties,
    });
  return (objectName: string) => ({
    onFocus: () => track(objectName, entered),
    onBlur: () => track(objectName, 'Entered'),
  });
}
