/*
 * Lists the preset periods in a bottom sheet and marks the one in effect. A press turns the preset
 * into real dates through `pickPeriod` and hands them to `handleDateChange`. The press handler
 * doesn't call `onClose`, and visibility belongs to the parent.
 */
import { useTranslation } from '#/i18n/i18n';
import { ActionList, ActionListItem } from '#/quarl/ActionList';
import { BottomSheet, BottomSheetBody, BottomSheetHeader } from '#/quarl/BottomSheet';
import { type PickedPeriod, periodPresets, pickPeriod } from './periodPresets';

interface PaymentsOverviewDateRangeProps {
  /** The one in effect. */
  period: PickedPeriod;
  isVisible: boolean;
  onClose: () => void;
  /**
   * Gets dates worked out at the moment of the press, so a sheet left open past midnight still
   * counts from the new day.
   */
  handleDateChange: (period: PickedPeriod) => void;
}

/** Offers the periods that an overview card can cover. */
export function PaymentsOverviewDateRange({
  period,
  isVisible,
  onClose,
  handleDateChange,
}: PaymentsOverviewDateRangeProps) {
  const { t } = useTranslation();
  // The selected row is found by `labelKey`, because each pick builds a new object.
  return (
    <BottomSheet isOpen={isVisible} onDismiss={onClose}>
      <BottomSheetHeader title={t('paymentOverview.overviewDuration')} />
      <BottomSheetBody>
        <ActionList surfaceLevel={2}>
          {periodPresets.map((preset) => (
            <ActionListItem
              key={preset.labelKey}
              title={t(preset.labelKey)}
              value={preset.labelKey}
              isSelected={preset.labelKey === period.labelKey}
              onClick={() => handleDateChange(pickPeriod(preset))}
            />
          ))}
        </ActionList>
      </BottomSheetBody>
    </BottomSheet>
  );
}
