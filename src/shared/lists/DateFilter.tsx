/*
 * Joins a button, drawn by the caller, to a date range picker, and turns the picked days into a
 * reload of the list. The chosen range isn't kept here but read from the list's own filters, so
 * the button's text follows what the list holds.
 */
import { type ReactElement, useState } from 'react';
import type { AppScreenName } from '#/core/analytics/screenNames';
import { getFilterDisplayDates } from '#/core/formats/dates';
import { DateRangePicker, type PickedDateRange } from '#/shared/components/dates/DateRangePicker';
import { getPeriod, type Period } from './period';

export interface DateFilterProps {
  /** From `usePagedList`. */
  list: {
    filters: { fromDate?: string | null; toDate?: string | null };
    reload: (changes: Partial<Period>) => void;
  };
  onPress?: () => void;
  /** Called when the list has been narrowed to these days. */
  onDatesPicked?: (dates: PickedDateRange) => void;
  /** `dates` reads "1 Mar - 12 Mar"; it is missing while the list shows all days. */
  renderButton: (dates: string | undefined, openPicker: () => void) => ReactElement;
  screen: AppScreenName;
}

/** Narrows a list to some days. */
export function DateFilter({
  list,
  onPress,
  onDatesPicked,
  renderButton,
  screen,
}: DateFilterProps) {
  const [isPickingDates, setIsPickingDates] = useState(false);
  const [latestDay, setLatestDay] = useState<Date>();
  const { fromDate: start, toDate: end } = list.filters;
  // Needs both ends; with only one of them the button reads as if all days were shown.
  const chosenDates = start && end ? getFilterDisplayDates({ start, end }) : undefined;

  const openPicker = () => {
    onPress?.();
    // Taken anew at each opening, so that a screen left open past midnight still lets the current
    // day be picked.
    setLatestDay(new Date());
    setIsPickingDates(true);
  };

  const handleDatesPicked = (dates: PickedDateRange) => {
    setIsPickingDates(false);
    // With either end missing, the choice counts as cleared: the list is reloaded without dates
    // only if it was narrowed before, and `onDatesPicked` isn't called.
    if (dates.startDate && dates.endDate) {
      list.reload(getPeriod(dates.startDate, dates.endDate));
      onDatesPicked?.(dates);
    } else if (chosenDates) {
      list.reload({ fromDate: undefined, toDate: undefined });
    }
  };

  return (
    <>
      {renderButton(chosenDates, openPicker)}
      <DateRangePicker
        visible={isPickingDates}
        defaultValue={{ start, end }}
        range={{ max: latestDay }}
        onChange={handleDatesPicked}
        onClose={() => setIsPickingDates(false)}
        screen={screen}
      />
    </>
  );
}
