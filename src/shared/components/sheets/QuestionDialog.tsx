/*
 * Builds a centred modal out of plain props: the question as its title, with an optional picture
 * and explanation, and one or two buttons for the answers. It keeps no state, so the owner has to
 * change `visible` when an answer or `onClose` is called.
 */
import type { ReactNode } from 'react';
import { Illustration, type IllustrationName } from '#/quarl/Illustration';
import { Button } from '#/quarl/old/Button';
import { View } from '#/quarl/old/View';
import { Modal } from './Modal';

/**
 * `onClick` is all that a press runs. The dialog doesn't hide itself afterwards.
 */
type Answer = { label: string; onClick: () => void; testID?: string };

interface QuestionDialogProps {
  visible: boolean;
  picture?: IllustrationName;
  question: string;
  /**
   * Without it the whole content block is left out, padding included.
   */
  explanation?: ReactNode;
  mainAnswer: Answer;
  /** Missing where there is nothing to decide. */
  otherAnswer?: Answer;
  /** Lets the close icon and the back key pass it by. */
  onClose?: () => void;
  /**
   * Apart from `onClose`: a press beside the dialog calls this alone, so a dialog with only
   * `onClose` stays open then.
   */
  onBackdropClick?: () => void;
}

/** A question, or some news. Unless it can be passed by, only its answers close it. */
export function QuestionDialog(props: QuestionDialogProps) {
  const { visible, picture, question, explanation, mainAnswer, otherAnswer, onClose } = props;
  return (
    <Modal visible={visible} onClose={onClose} onBackdropClick={props.onBackdropClick}>
      <Modal.Header>
        {picture && (
          <View alignItems="center">
            <Illustration name={picture} />
          </View>
        )}
        <Modal.Title>{question}</Modal.Title>
      </Modal.Header>
      {explanation && (
        <Modal.Content>
          <Modal.Text>{explanation}</Modal.Text>
        </Modal.Content>
      )}
      <Modal.Footer>
        <View gap={1}>
          <Button size="large" block onClick={mainAnswer.onClick} testID={mainAnswer.testID}>
            {mainAnswer.label}
          </Button>
          {otherAnswer && (
            <Button
              variant="tertiary"
              size="large"
              block
              onClick={otherAnswer.onClick}
              testID={otherAnswer.testID}
            >
              {otherAnswer.label}
            </Button>
          )}
        </View>
      </Modal.Footer>
    </Modal>
  );
}
