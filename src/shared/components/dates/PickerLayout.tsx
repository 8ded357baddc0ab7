/*
 * Arranges the parts that both pickers share: fields in the header, the calendar, and Clear and
 * Apply in the footer. It holds no selection, so the buttons only call back to the form that does.
 */
import type { ReactNode } from 'react';
import { useTranslation } from '#/i18n/i18n';
import { Button } from '#/quarl/old/Button';
import { View } from '#/quarl/old/View';
import { Modal } from '#/shared/components/sheets/Modal';

interface PickerLayoutProps {
  fields: ReactNode;
  calendar: ReactNode;
  /**
   * Both pickers empty just their own form here; the parent hears of it through `onApply` at the
   * earliest.
   */
  onClear: () => void;
  onApply: () => void;
  /**
   * Left out, Apply is always enabled.
   */
  isApplyDisabled?: boolean;
}

/** What a picker shows in its sheet. */
export function PickerLayout(props: PickerLayoutProps) {
  const { fields, calendar, onClear, onApply, isApplyDisabled } = props;
  const { t } = useTranslation();
  return (
    <>
      <Modal.Header>
        <View flexDirection="row" flexWrap="wrap" alignItems="center" gap={1} padding={[0.5, 3, 2]}>
          {fields}
        </View>
      </Modal.Header>
      {calendar}
      <Modal.Footer>
        <View flexDirection="row" justifyContent="space-between">
          <Button variant="tertiary" onClick={onClear}>
            {t('calendar.clear')}
          </Button>
          <Button disabled={isApplyDisabled} onClick={onApply}>
            {t('calendar.apply')}
          </Button>
        </View>
      </Modal.Footer>
    </>
  );
}
