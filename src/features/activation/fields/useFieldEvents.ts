/*
 * Sends analytics events for form fields, adding the title and tab of the surrounding card, so the
 * hooks belong in components rendered inside an `ActivationCard`.
 */
import AnalyticsTracker from '#/core/analytics/AnalyticsTracker';
import { AppScreenNames } from '#/core/analytics/screenNames';
import { useActivationCard } from './ActivationCard';

export type FieldType = 'Text' | 'Picker' | 'Document';

/** Gives what reports an event of the card around a field. */
export function useCardEvents(fieldType: FieldType) {
  // The presence of `clarificationFields`, even as an empty object, switches both the screen and
  // the tab to those of a review.
  const { eventTitle, tab, answerTab, clarificationFields } = useActivationCard();

  return (objectName: string, actionName: string, fieldName: string) =>
    AnalyticsTracker.track({
      objectName,
      actionName,
      screen: clarificationFields
        ? AppScreenNames.NEEDS_CLARIFICATION
        : AppScreenNames.ACTIVATION_FORM,
      properties: {
        fieldType,
        cardTitle: eventTitle,
        fieldName,
        tab: clarificationFields ? answerTab : tab,
      },
    });
}

/** Reports what the merchant does with a field of the card around it. */
export function useFieldEvents(fieldName: string, fieldType: FieldType = 'Text') {
  const track = useCardEvents(fieldType);
  // A picker's comment gets its own name: "State" becomes "State Comment", while "Business
  // Website", a text field, keeps its name.
  const commentName = fieldType === 'Picker' ? `${fieldName} Comment` : fieldName;
  return {
    trackFocused: () => track('Form Field', 'Focused', fieldName),
    trackFilled: () => track('Form Field', 'Filled', fieldName),
    trackCommentOpened: () => track('Clarification Comment', 'Clicked', commentName),
  };
}
