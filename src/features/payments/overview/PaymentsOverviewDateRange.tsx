import { useTranslation } from '#/i18n/i18n';
import { ActionList, ActionListItem } from '#/quarl/ActionList';
import { BottomSheet, BottomSheetBody, BottomSheetHeader } from '#/quarl/BottomSheet';
import type { Period } from '#/shared/lists/period';
import { getPeriodUntilToday, periodPresets } from './periodPresets';

export interface PeriodPreset {
  label: string;
  value: Period;
}

interface PaymentsOverviewDateRangeProps {
  /** The one in effect. */
  period: PeriodPreset;
  isVisible: boolean;
  onClose: () => void;
  handleDateChange: (preset: PeriodPreset) => void;
}

/** Offers the periods that an overview card can cover. */
export function PaymentsOverviewDateRange({
  period,
  isVisible,
  onClose,
  handleDateChange,
}: PaymentsOverviewDateRangeProps) {
  const { t } = useTranslation();
  return (
    <BottomSheet isOpen={isVisible} onDismiss={onClose}>
      <BottomSheetHeader title={t('paymentOverview.overviewDuration')} />
      <BottomSheetBody>
        <ActionList surfaceLevel={2}>
          {periodPresets.map(({ labelKey, daysBefore }, position) => (
            <ActionListItem
              key={labelKey}
              title={t(labelKey)}
              value={String(position)}
              isSelected={t(labelKey) === period.label}
              onClick={() =>
                // Today is the day of the press, which can come long after the sheet was drawn.
                handleDateChange({ label: t(labelKey), value: getPeriodUntilToday(daysBefore) })
              }
            />
          ))}
        </ActionList>
      </BottomSheetBody>
    </BottomSheet>
  );
}
