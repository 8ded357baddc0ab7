/*
 * Draws a modal's close icon, whose handler and test ID come from the modal's context; outside a
 * modal a press has no handler.
 */
import { Close } from '#/quarl/icons/Close';
import { Button } from '#/quarl/old/Button';
import { useModal } from './ModalContext';

export function CloseButton() {
  const { onClose, closeTestID } = useModal();
  return (
    <Button
      variant="tertiary"
      variantColor="shade"
      size="medium"
      icon={Close}
      accessibilityLabel="Close"
      onClick={onClose}
      testID={closeTestID}
    />
  );
}
