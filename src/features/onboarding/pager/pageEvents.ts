import AnalyticsTracker from '#/core/analytics/AnalyticsTracker';
import type { AppScreenName } from '#/core/analytics/screenNames';

type FieldType = 'text' | 'select';

/** Reports what merchants do on a page of the guided onboarding. */
export function createPageTracker(screen: AppScreenName) {
  const track = (objectName: string, actionName: string, properties: Record<string, unknown>) =>
    AnalyticsTracker.track({
      objectName,
      actionName,
      screen,
      properties: { p2pm: true, ...properties },
    });

  return {
    track,
    /** When a text field is left, or the sheet of a picker opens. */
    trackField: (fieldName: string, fieldType: FieldType = 'text') =>
      track('Form Field', 'Interacted', { fieldName, fieldType }),
    /** When a page is saved. `fields` says of what type each is. */
    trackSubmitted: (fields: Record<string, FieldType>, properties?: Record<string, unknown>) =>
      track('Form Page', 'Submitted', {
        funnelStage: 'L1',
        fieldName: Object.keys(fields),
        fieldType: Object.values(fields),
        ...properties,
      }),
  };
}
