import AnalyticsTracker from '#/core/analytics/AnalyticsTracker';
import { AppScreenNames } from '#/core/analytics/screenNames';
import { useActivationCard } from './ActivationCard';

export type FieldType = 'Text' | 'Picker' | 'Document';

/** Reports what the merchant does with a field of the card around it. */
export function useFieldEvents(fieldName: string, fieldType: FieldType = 'Text') {
  const { eventTitle, tab, clarificationFields } = useActivationCard();

  const createTracker = (objectName: string, actionName: string, name: string) => () => {
    AnalyticsTracker.track({
      objectName,
      actionName,
      screen: clarificationFields
        ? AppScreenNames.NEEDS_CLARIFICATION
        : AppScreenNames.ACTIVATION_FORM,
      properties: {
        fieldType,
        cardTitle: eventTitle,
        fieldName: name,
        tab: clarificationFields ? undefined : tab,
      },
    });
  };

  const commentName = fieldType === 'Picker' ? `${fieldName} Comment` : fieldName;
  return {
    trackFocused: createTracker('Form Field', 'Focused', fieldName),
    trackFilled: createTracker('Form Field', 'Filled', fieldName),
    trackCommentOpened: createTracker('Clarification Comment', 'Clicked', commentName),
  };
}
