/*
 * Draws one dialog for the stages of a money request: illustration, centred heading and children,
 * then the confirm button and, if given, the cancel button. It keeps no state: the caller mounts
 * it to show it, unmounts it to close it, and swaps `outcome`, texts and actions as the request
 * moves on. The content is a polite live region, so screen readers can announce a heading that
 * changes in place.
 */
import type { ReactNode } from 'react';
import { Button } from '#/quarl/old/Button';
import { Text } from '#/quarl/old/Text';
import { View } from '#/quarl/old/View';
import { Modal } from '#/shared/components/Modal';
import { ConfirmationIllustration } from './ConfirmationIllustration';

type Action = { label: string; onClick: () => void; testID?: string };

interface ConfirmationModalProps {
  outcome: 'request' | 'failure' | 'success';
  heading: string;
  /** The line under the heading. */
  children: ReactNode;
  confirm: Action;
  /**
   * Left out where there is nothing to call off, as after a success.
   */
  cancel?: Action;
  /**
   * Puts the confirm button alone into its loading state.
   */
  isBusy: boolean;
  testID?: string;
}

/** Asks whether money shall move, then tells how that went. Only its buttons close it. */
export function ConfirmationModal(props: ConfirmationModalProps) {
  const { outcome, heading, children, confirm, cancel, isBusy, testID } = props;
  return (
    <Modal visible>
      <Modal.Header>
        <View alignItems="center" testID={testID}>
          <ConfirmationIllustration outcome={outcome} />
        </View>
      </Modal.Header>
      <Modal.Content>
        <View alignItems="center" gap={1} aria-live="polite">
          <Text size="xlarge" weight="bold" align="center" accessibilityRole="header">
            {heading}
          </Text>
          {children}
        </View>
      </Modal.Content>
      <Modal.Footer>
        <View gap={1}>
          <Button
            size="large"
            block
            loading={isBusy}
            onClick={confirm.onClick}
            testID={confirm.testID}
          >
            {confirm.label}
          </Button>
          {cancel && (
            <Button
              variant="tertiary"
              size="large"
              block
              onClick={cancel.onClick}
              testID={cancel.testID}
            >
              {cancel.label}
            </Button>
          )}
        </View>
      </Modal.Footer>
    </Modal>
  );
}
