import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import type { AppScreenName } from '#/core/analytics/screenNames';
import { getFilterDisplayDates } from '#/core/formats/dates';
import { Box } from '#/quarl/Box';
import { Button } from '#/quarl/Button';
import { ChevronDownIcon } from '#/quarl/icons/ChevronDown';
import { DateRangePicker, type PickedDateRange } from '#/shared/components/DateRangePicker';
import { getPeriod, type Period } from '#/shared/lists/period';
import { testId } from '#/shared/theme/testIds';

interface TransactionListFilterProps {
  /** From `usePagedList`. */
  list: {
    filters: { fromDate?: string | null; toDate?: string | null };
    reload: (changes: Partial<Period>) => void;
  };
  onDateFilterPress?: () => void;
  /** Called when the list has been narrowed to these days. */
  onDatesPicked?: (dates: PickedDateRange) => void;
  isStatusFilterSelected: boolean;
  handleStatusFilter: () => void;
  screen: AppScreenName;
}

/** Narrows a list to some days, and has the button that opens the list's other filters. */
export function TransactionListFilter({
  list,
  onDateFilterPress,
  onDatesPicked,
  isStatusFilterSelected,
  handleStatusFilter,
  screen,
}: TransactionListFilterProps) {
  const { t } = useTranslation();
  const [isPickingDates, setIsPickingDates] = useState(false);
  const [latestDay, setLatestDay] = useState<Date>();
  const { fromDate: start, toDate: end } = list.filters;
  const chosenDates = start && end && getFilterDisplayDates({ start, end });

  const handleDateFilter = () => {
    onDateFilterPress?.();
    setLatestDay(new Date());
    setIsPickingDates(true);
  };

  const handleDatesPicked = (dates: PickedDateRange) => {
    setIsPickingDates(false);
    if (dates.startDate && dates.endDate) {
      list.reload(getPeriod(dates.startDate, dates.endDate));
      onDatesPicked?.(dates);
    } else if (chosenDates) {
      list.reload({ fromDate: undefined, toDate: undefined });
    }
  };

  return (
    <Box flexDirection="row" gap="spacing.3" padding={['spacing.4', 'spacing.7']}>
      <Button
        variant={chosenDates ? 'secondary' : 'tertiary'}
        icon={ChevronDownIcon}
        iconPosition="right"
        accessibilityLabel="Date filter"
        onClick={handleDateFilter}
        testID={testId('txn-date-filter-btn')}
      >
        {chosenDates || t('filters.allTime')}
      </Button>
      <Button
        variant={isStatusFilterSelected ? 'secondary' : 'tertiary'}
        icon={ChevronDownIcon}
        iconPosition="right"
        accessibilityLabel="Status filter"
        onClick={handleStatusFilter}
        testID={testId('txn-status-filter-btn')}
      >
        {t('filters.filters')}
      </Button>
      <DateRangePicker
        visible={isPickingDates}
        defaultValue={{ start, end }}
        range={{ max: latestDay }}
        onChange={handleDatesPicked}
        onClose={() => setIsPickingDates(false)}
        screen={screen}
      />
    </Box>
  );
}
