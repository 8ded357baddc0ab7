import type { ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import type { TextKey } from '#/i18n/TextKey';
import { Button } from '#/quarl/old/Button';
import { Text } from '#/quarl/old/Text';
import { View } from '#/quarl/old/View';
import { Modal } from '#/shared/components/Modal';
import { ConfirmationIllustration } from './ConfirmationIllustration';
import { trackClick } from './trackClick';
import type { MoneyRequestStatus } from './useMoneyRequest';

/** What a button says, and the event of its press. */
type Choice = { label: TextKey; event: string };
type Stage = { heading: TextKey; confirm: Choice; cancel?: Choice };

export type ConfirmationStages = Record<'REQUEST' | MoneyRequestStatus, Stage>;

interface ConfirmationModalProps {
  stages: ConfirmationStages;
  /** Missing until a request has ended. */
  status?: MoneyRequestStatus;
  isSending: boolean;
  onSend: () => void;
  /** The money is on its way, and the merchant has seen that. */
  onDone: () => void;
  onCancel: () => void;
  eventProperties: Record<string, unknown>;
  testIDs: { header?: string; confirm: string; cancel?: string };
  /** The line under the heading. */
  children: ReactNode;
}

/** Asks whether money shall move, then tells how that went. Only its buttons close it. */
export function ConfirmationModal(props: ConfirmationModalProps) {
  const { stages, status, isSending, onSend, onDone, onCancel, eventProperties, testIDs } = props;
  const { t } = useTranslation();
  const stage = status ?? 'REQUEST';
  const { heading, confirm, cancel } = stages[stage];

  const choose = ({ event }: Choice, act: () => void) => {
    trackClick(event, eventProperties);
    act();
  };

  return (
    <Modal visible>
      <Modal.Header>
        <View alignItems="center" testID={testIDs.header}>
          <ConfirmationIllustration stage={stage} />
        </View>
      </Modal.Header>
      <Modal.Content>
        <View alignItems="center" gap={1} aria-live="polite">
          <Text size="xlarge" weight="bold" align="center" accessibilityRole="header">
            {t(heading)}
          </Text>
          {props.children}
        </View>
      </Modal.Content>
      <Modal.Footer>
        <View gap={1}>
          <Button
            size="large"
            block
            loading={isSending}
            onClick={() => choose(confirm, status === 'SUCCESS' ? onDone : onSend)}
            testID={testIDs.confirm}
          >
            {t(confirm.label)}
          </Button>
          {cancel && (
            <Button
              variant="tertiary"
              size="large"
              block
              onClick={() => choose(cancel, onCancel)}
              testID={testIDs.cancel}
            >
              {t(cancel.label)}
            </Button>
          )}
        </View>
      </Modal.Footer>
    </Modal>
  );
}
