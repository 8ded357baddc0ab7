import { createTracker } from '#/core/analytics/createTracker';
import { AppScreenNames } from '#/core/analytics/screenNames';

const track = createTracker(AppScreenNames.BANK_ACCOUNT_UPDATE);

/** Gives what reports that a field of the form was entered and left, and nothing of what it holds. */
export function createFieldTracker(entered: string, properties?: Record<string, string>) {
  return (objectName: string) => ({
    onFocus: () => track(objectName, entered, properties),
    onBlur: () => track(objectName, 'Entered', properties),
  });
}
