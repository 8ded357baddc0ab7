import type { ReactNode } from 'react';
import { useTranslation } from '#/i18n/i18n';
import type { TextKey } from '#/i18n/TextKey';
import { Button } from '#/quarl/old/Button';
import { Text } from '#/quarl/old/Text';
import { View } from '#/quarl/old/View';
import { Modal } from '#/shared/components/sheets/Modal';
import { ConfirmationIllustration } from './ConfirmationIllustration';
import type { OrderState } from './orders/useMoneyOrder';
import { trackClick } from './trackClick';

/** What a button says, and the event of its press. */
type Choice = { label: TextKey; event: string };
type Stage = { heading: TextKey; confirm: Choice; cancel?: Choice };

export type ConfirmationStages = Record<'REQUEST' | 'DONE' | 'NOT_DONE', Stage>;

/** All orders share this stage, since nobody can act on an order whose result isn't known yet. */
const UNKNOWN: Stage = {
  heading: 'lostOrder.heading',
  confirm: { label: 'lostOrder.close', event: 'Confirmation Modal Close' },
};

/** What the events call an end. */
const END_NAMES = { DONE: 'success', NOT_DONE: 'failure', UNKNOWN: 'unknown' };

interface ConfirmationModalProps {
  stages: ConfirmationStages;
  paymentId: string;
  /** Missing until it is confirmed. */
  state?: OrderState;
  onSend: () => void;
  /** Called when the merchant closes the message that the order has succeeded. */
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
  const { heading, confirm, cancel } = { ...stages, UNKNOWN }[stage];
  const isUnderWay = state && !state.end;
  const act = { REQUEST: onSend, NOT_DONE: onSend, DONE: onDone, UNKNOWN: onCancel }[stage];

  const choose = ({ event }: Choice, follow: () => void) => {
    trackClick(event, { paymentId, [endProperty]: state?.end && END_NAMES[state.end] });
    follow();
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
          {stage === 'UNKNOWN' ? <Text align="center">{t('lostOrder.text')}</Text> : props.children}
        </View>
      </Modal.Content>
      <Modal.Footer>
        <View gap={1}>
          <Button
            size="large"
            block
            loading={isUnderWay}
            onClick={() => choose(confirm, act)}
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
              {/* Closing the dialog cancels nothing by then. */}
              {t(isUnderWay ? 'lostOrder.close' : cancel.label)}
            </Button>
          )}
        </View>
      </Modal.Footer>
    </Modal>
  );
}
