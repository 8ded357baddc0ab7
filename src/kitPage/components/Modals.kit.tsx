import { useState } from 'react';
import { Button } from '#/quarl/old/Button';
import { Text } from '#/quarl/old/Text';
import { TextInput } from '#/quarl/old/TextInput';
import { View } from '#/quarl/old/View';
import { Modal } from '#/shared/components/Modal';
import { Example } from '../Example';

const VARIANTS = ['centered', 'fullscreen', 'bottomsheet'] as const;

function RefundModal({ variant }: { variant: (typeof VARIANTS)[number] }) {
  const [isOpen, setIsOpen] = useState(false);
  const [isConfirming, setIsConfirming] = useState(false);
  const [closedBy, setClosedBy] = useState('');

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
          <View padding={variant === 'centered' ? 0 : [1, 2]}>
            <Text size="large" weight="bold" accessibilityRole="header">
              Refund this payment?
            </Text>
          </View>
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
      <Modal visible={isConfirming}>
        <Modal.Header>
          <Text size="large" weight="bold" accessibilityRole="header">
            Only its button closes this one
          </Text>
        </Modal.Header>
        <Modal.Footer>
          <Button block onClick={() => setIsConfirming(false)}>
            Okay
          </Button>
        </Modal.Footer>
      </Modal>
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
