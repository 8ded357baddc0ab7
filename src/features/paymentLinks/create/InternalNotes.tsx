/*
 * Shows the notes of a payment link as cards, followed by a link that adds another. The texts are
 * kept in the parent's form: typing sends an update that names the note by its index, while
 * deleting names it by its id. Adding and deleting are left to the parent's callbacks.
 */
import { type Dispatch, useRef } from 'react';
import type { PaymentLinkNote } from '#/features/paymentLinks/notes';
import { useTranslation } from '#/i18n/i18n';
import { IconButton } from '#/quarl/IconButton';
import { TrashIcon } from '#/quarl/icons/Trash';
import { Card } from '#/quarl/old/Card';
import { Link } from '#/quarl/old/Link';
import { TextInput, type TextInputRef } from '#/quarl/old/TextInput';
import { View } from '#/quarl/old/View';
import { testId } from '#/shared/theme/testIds';
import type { FormAction } from './paymentLinkForm';

interface NoteCardProps {
  note: PaymentLinkNote;
  /**
   * Counts from 0 and must match the note's place in the form's list, since updates go by it. The
   * spoken label counts from 1.
   */
  index: number;
  dispatch: Dispatch<FormAction>;
  onDelete: (id: string) => void;
}

function NoteCard({ note, index, dispatch, onDelete }: NoteCardProps) {
  const { t } = useTranslation();
  const description = useRef<TextInputRef>(null);
  // Sends just the text that changed: a new title for the second note goes out as index 1 with a
  // title and no description.
  const update = (texts: Partial<PaymentLinkNote>) =>
    dispatch({ type: 'UPDATE_NOTE', value: { index, ...texts } });

  // With `submit`, the next key does not take the focus from the title by itself, so it can pass
  // straight to the description while the keyboard stays up.
  return (
    <Card isOnPaper gap={2} testID={testId('pl-create-notes-container')}>
      <View flexDirection="row" alignItems="flex-start" gap={1}>
        <View flex={1}>
          <TextInput
            label={t('createPaymentLink.title')}
            value={note.title}
            onChange={(title) => update({ title })}
            returnKeyType="next"
            submitBehavior="submit"
            onSubmit={() => description.current?.focus()}
            testID={testId(`pl-create-note-title_${index}`)}
          />
        </View>
        <IconButton
          icon={TrashIcon}
          accessibilityLabel={`Remove note ${index + 1}`}
          onClick={() => onDelete(note.id)}
          testID={testId(`pl-create-delete-note_${index}`)}
        />
      </View>
      <TextInput
        ref={description}
        multiline
        label={t('createPaymentLink.description')}
        value={note.description}
        onChange={(text) => update({ description: text })}
        testID={testId(`pl-create-note-description_${index}`)}
      />
    </Card>
  );
}

interface InternalNotesProps extends Pick<NoteCardProps, 'dispatch' | 'onDelete'> {
  notes: PaymentLinkNote[];
  onAdd: () => void;
}

/** What only the merchant reads about a link. */
export function InternalNotes({ notes, onAdd, ...card }: InternalNotesProps) {
  const { t } = useTranslation();
  // The cards are keyed by id and not by index. When a note is deleted, the ones after it move up
  // an index but keep their own inputs and focus.
  return (
    <View gap={1.5}>
      {notes.map((note, index) => (
        <NoteCard key={note.id} note={note} index={index} {...card} />
      ))}
      <View alignItems="flex-end" padding={[1, 0]}>
        <Link onClick={onAdd} testID={testId('pl-create-add-another-note')}>
          {`+ ${t('createPaymentLink.addAnotherNote')}`}
        </Link>
      </View>
    </View>
  );
}
