import type { ReactNode } from 'react';
import type { ActivationField } from '#/features/activation/record/activationFields';
import type { DocumentKind } from '#/features/activation/record/documentKinds';
import { View } from '#/quarl/old/View';
import { useActivationCard } from './ActivationCard';
import { ReviewerComment } from './ReviewerComment';
import { type FieldType, useFieldEvents } from './useFieldEvents';

type ActivationFormFieldProps = {
  name: ActivationField | DocumentKind;
  /** What analytics calls the field. */
  eventName: string;
  fieldType?: FieldType;
  /** Draws the field. A picker is entered when it opens, and left with a choice. */
  children: (field: { name: string; onFocus: () => void; onBlur: () => void }) => ReactNode;
};

/**
 * A field of an `ActivationCard`, below what a reviewer has said about it. While the
 * merchant answers a reviewer, a field without a comment isn't there.
 */
export function ActivationFormField(props: ActivationFormFieldProps) {
  const { name, eventName, fieldType, children } = props;
  const { clarificationFields } = useActivationCard();
  const { trackFocused, trackFilled } = useFieldEvents(eventName, fieldType);
  const comment = clarificationFields?.[name];

  if (clarificationFields && !comment) return null;
  return (
    <View gap={1} margin={comment ? [1.5, 0, 0] : 0}>
      <ReviewerComment name={name} comment={comment} eventName={eventName} fieldType={fieldType} />
      {children({ name, onFocus: trackFocused, onBlur: trackFilled })}
    </View>
  );
}
