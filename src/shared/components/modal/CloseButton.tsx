/*
 * A plain button with just an icon, which is why it needs a spoken label; pressing it calls the
 * caller's onClose.
 */
import { Close } from '#/quarl/icons/Close';
import { Button } from '#/quarl/old/Button';
import { testId } from '#/shared/theme/testIds';

export function CloseButton({ onClose }: { onClose?: () => void }) {
  return (
    <Button
      variant="tertiary"
      variantColor="shade"
      size="medium"
      icon={Close}
      accessibilityLabel="Close"
      onClick={onClose}
      testID={testId('close-button')}
    />
  );
}
