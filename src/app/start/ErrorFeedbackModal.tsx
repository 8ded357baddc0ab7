/*
 * Shows a window that takes a comment on an error and sends it with the error's id.
 * ErrorFeedbackModal holds what must outlast the form, namely the text and whether it was sent,
 * while FeedbackForm holds what belongs to a single try: the error text and the busy flag. Once a
 * comment has arrived, the form gives way to the thanks; after a failure the text stays for
 * another try.
 */
import { useState } from 'react';
import { useTranslation } from '#/i18n/i18n';
import { dismissKeyboard } from '#/platform/input/keyboard';
import { Button } from '#/quarl/old/Button';
import { Text } from '#/quarl/old/Text';
import { TextInput } from '#/quarl/old/TextInput';
import { View } from '#/quarl/old/View';
import { Modal } from '#/shared/components/sheets/Modal';
import { testId } from '#/shared/theme/testIds';
import { ErrorFeedbackSuccess } from './ErrorFeedbackSuccess';
import { sendFeedback } from './sendFeedback';

/**
 * Counted without spaces at either end: "  ok  " is six characters long but counts as two and is
 * refused, while "crash!" just passes.
 */
const LEAST_LENGTH = 6;

type ErrorFeedbackModalProps = { visible: boolean; errorEventId: string; onClose: () => void };

export function ErrorFeedbackModal({ visible, errorEventId, onClose }: ErrorFeedbackModalProps) {
  // Nothing sets this back, so a window that is closed and opened again shows the thanks, not a
  // fresh form.
  const [isSent, setIsSent] = useState(false);
  // The text is kept outside the window, so that it is still there when the user closes and reopens
  // that.
  const [comments, setComments] = useState('');

  return (
    <Modal visible={visible} onClose={onClose} closeTestID={testId('header-close-button')}>
      {isSent ? (
        <ErrorFeedbackSuccess />
      ) : (
        <FeedbackForm
          errorEventId={errorEventId}
          comments={comments}
          onChangeComments={setComments}
          onSent={() => setIsSent(true)}
        />
      )}
    </Modal>
  );
}

type FeedbackFormProps = {
  errorEventId: string;
  comments: string;
  onChangeComments: (comments: string) => void;
  onSent: () => void;
};

function FeedbackForm({ errorEventId, comments, onChangeComments, onSent }: FeedbackFormProps) {
  const { t } = useTranslation();
  const [errorText, setErrorText] = useState('');
  const [isSending, setIsSending] = useState(false);

  // An error speaks of the text as it was on the last try, so the first change removes it.
  const changeComments = (text: string) => {
    setErrorText('');
    onChangeComments(text);
  };

  // Only the length check trims; the comment is sent as it was typed. A text that is too short
  // returns before the busy flag is set.
  const submit = async () => {
    dismissKeyboard();
    if (comments.trim().length < LEAST_LENGTH) {
      setErrorText(t('feedback.descriptionError'));
      return;
    }
    // Disables the button until the answer is there, so a second press can't send the comment
    // twice.
    setIsSending(true);
    const hasArrived = await sendFeedback({ comments, errorEventId });
    setIsSending(false);
    // Comes last, since `onSent` makes the parent replace this form.
    if (hasArrived) onSent();
    else setErrorText(t('error.subHeading'));
  };

  return (
    <>
      <Modal.Header>
        <View gap={1} padding={[3, 0, 0]}>
          <Text size="xlarge" weight="bold" align="center" accessibilityRole="header">
            {t('feedback.heading')}
          </Text>
          <Text size="medium" color="shade.970" align="center">
            {t('feedback.subHeading')}
          </Text>
        </View>
      </Modal.Header>
      <Modal.Content>
        <TextInput
          label={t('feedback.description')}
          value={comments}
          onChange={changeComments}
          errorText={errorText}
          testID={testId('feedback-description')}
        />
      </Modal.Content>
      <Modal.Footer>
        <Button block size="large" disabled={isSending} onClick={submit}>
          {t(isSending ? 'feedback.submitting' : 'feedback.submitButton')}
        </Button>
      </Modal.Footer>
    </>
  );
}
