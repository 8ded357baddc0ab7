/*
 * Lists the presets of getPeriodPresets in a bottom sheet and passes the chosen one on, label and
 * period together. The owner holds both the visibility and the choice.
 */
import { useTranslation } from 'react-i18next';
import { ActionList, ActionListItem } from '#/quarl/ActionList';
import { BottomSheet, BottomSheetBody, BottomSheetHeader } from '#/quarl/BottomSheet';
import type { Period } from '#/transactions/listModel/period';
import { getPeriodPresets } from './periodPresets';

export interface PeriodPreset {
  /**
   * Already translated when it is handed over, so a label kept in state doesn't follow a later
   * change of language.
   */
  label: string;
  value: Period;
}

interface PaymentsOverviewDateRangeProps {
  isVisible: boolean;
  onClose: () => void;
  /**
   * A press on an item calls this and not onClose, so a handler that wants the sheet gone has to
   * see to it.
   */
  handleDateChange: (preset: PeriodPreset) => void;
}

/** Offers the periods that an overview card can cover. */
export function PaymentsOverviewDateRange({
  isVisible,
  onClose,
  handleDateChange,
}: PaymentsOverviewDateRangeProps) {
  // The presets are worked out while rendering, so "today" is the day of that render, not of the
  // press.
  const { t } = useTranslation();
  return (
    <BottomSheet isOpen={isVisible} onDismiss={onClose}>
      <BottomSheetHeader title={t('paymentOverview.overviewDuration')} />
      <BottomSheetBody>
        <ActionList>
          {getPeriodPresets().map(({ labelKey, value }, position) => (
            <ActionListItem
              key={labelKey}
              title={t(labelKey)}
              value={String(position)}
              onClick={() => handleDateChange({ label: t(labelKey), value })}
            />
          ))}
        </ActionList>
      </BottomSheetBody>
    </BottomSheet>
  );
}
