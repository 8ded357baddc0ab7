/*
 * Shows a button for each modal variant, opens a refund modal of that variant, and prints under
 * the button which callback closed it last. Every RefundModal keeps its own state, so opening one
 * variant leaves the others alone. Pressing Refund raises a second flag that shows a
 * QuestionDialog while the modal's own flag stays true. Both answers of that dialog clear just the
 * second flag, so the modal is still open afterwards.
 */
import { useState } from 'react';
import { Button } from '#/quarl/old/Button';
import { Text } from '#/quarl/old/Text';
import { TextInput } from '#/quarl/old/TextInput';
import { View } from '#/quarl/old/View';
import { Modal } from '#/shared/components/sheets/Modal';
import { QuestionDialog } from '#/shared/components/sheets/QuestionDialog';
import { Example } from '../Example';

const VARIANTS = ['centered', 'fullscreen', 'bottomsheet'] as const;

function RefundModal({ variant }: { variant: (typeof VARIANTS)[number] }) {
  const [isOpen, setIsOpen] = useState(false);
  const [isConfirming, setIsConfirming] = useState(false);
  const [closedBy, setClosedBy] = useState('');

  // Returns a handler instead of acting at once, so that both callbacks of the modal can share it
  // and still record their own names. When the modal calls onBackdropClick, closedBy becomes
  // 'onBackdropClick' and isOpen becomes false.
  const closeBy = (way: string) => () => {
    setClosedBy(way);
    setIsOpen(false);
  };

  return (
    <View gap={0.5}>
      <Button size="small" onClick={() => setIsOpen(true)}>
        {variant}
      </Button>
      <Text size="xsmall">{closedBy}</Text>
      <Modal
        variant={variant}
        visible={isOpen}
        onClose={closeBy('onClose')}
        onBackdropClick={closeBy('onBackdropClick')}
      >
        <Modal.Header>
          <Modal.Title>Refund this payment?</Modal.Title>
        </Modal.Header>
        <Modal.Content>
          <TextInput label="Reason" autoFocus />
        </Modal.Content>
        <Modal.Footer>
          <View padding={variant === 'fullscreen' ? 2 : 0}>
            <Button block onClick={() => setIsConfirming(true)}>
              Refund
            </Button>
          </View>
        </Modal.Footer>
      </Modal>
      <QuestionDialog
        visible={isConfirming}
        question="Only its buttons close this one"
        explanation="The money leaves your balance at once"
        mainAnswer={{ label: 'Okay', onClick: () => setIsConfirming(false) }}
        otherAnswer={{ label: 'Not now', onClick: () => setIsConfirming(false) }}
      />
    </View>
  );
}

export default function Modals() {
  return (
    <Example title="Variants">
      {VARIANTS.map((variant) => (
        <RefundModal key={variant} variant={variant} />
      ))}
    </Example>
  );
}
