import { getCommentField } from '#/features/activation/record/activationFields';
import { View } from '#/quarl/old/View';
import { NegativeBanner } from '#/shared/components/banners/NegativeBanner';
import { CommentField } from '#/shared/forms/CommentField';
import { testId } from '#/shared/theme/testIds';
import { type FieldType, useFieldEvents } from './useFieldEvents';

type ReviewerCommentProps = {
  /** The field or document with which the merchant's answer is saved. */
  name: string;
  /** The reviewer's comment; without one, nothing is shown. */
  comment?: string;
  /** What analytics calls the field. */
  eventName: string;
  fieldType?: FieldType;
};

/** What a reviewer has said, and a box for the merchant's answer. */
export function ReviewerComment({ name, comment, eventName, fieldType }: ReviewerCommentProps) {
  const { trackCommentOpened } = useFieldEvents(eventName, fieldType);
  if (!comment) return null;
  return (
    <View gap={1} margin={[0, 0, 1]}>
      <NegativeBanner message={comment} testID={testId('clarification-banner-container')} />
      <CommentField name={getCommentField(name)} onToggleCommentInput={trackCommentOpened} />
    </View>
  );
}
