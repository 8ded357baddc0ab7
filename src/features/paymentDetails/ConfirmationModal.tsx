import { type ReactNode, useEffect } from 'react';
import { useTranslation } from '#/i18n/i18n';
import type { TextKey } from '#/i18n/TextKey';
import { Button } from '#/quarl/old/Button';
import { Text } from '#/quarl/old/Text';
import { View } from '#/quarl/old/View';
import { Modal } from '#/shared/components/sheets/Modal';
import { ConfirmationIllustration } from './ConfirmationIllustration';
import { type OrderEnd, type OrderState, watchOrder } from './orders/moneyOrders';
import { trackClick } from './trackClick';

/** What a button says, and the event of its press. */
type Choice = { label: TextKey; event: string };
type Stage = { heading: TextKey; confirm: Choice; cancel?: Choice };

export type ConfirmationStages = Record<'REQUEST' | OrderEnd, Stage>;

interface ConfirmationModalProps {
  stages: ConfirmationStages;
  paymentId: string;
  /** Missing until it is confirmed. */
  state?: OrderState;
  onSend: () => void;
  /** The money is on its way, and the merchant has seen that. */
  onDone: () => void;
  onCancel: () => void;
  /** Which property of the events tells how the last attempt ended. */
  endProperty: string;
  testIDs: { header?: string; confirm: string; cancel?: string };
  /** The line under the heading. */
  children: ReactNode;
}

/** Asks whether money shall move, then tells how that went. Only its buttons close it. */
export function ConfirmationModal(props: ConfirmationModalProps) {
  const { stages, paymentId, state, onSend, onDone, onCancel, endProperty, testIDs } = props;
  const { t } = useTranslation();
  const stage = state?.end ?? 'REQUEST';
  const { heading, confirm, cancel } = stages[stage];

  useEffect(() => watchOrder(paymentId), [paymentId]);

  const choose = ({ event }: Choice, act: () => void) => {
    trackClick(event, { paymentId, [endProperty]: state?.end?.toLowerCase() });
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
            loading={state && !state.end}
            onClick={() => choose(confirm, stage === 'SUCCESS' ? onDone : onSend)}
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
