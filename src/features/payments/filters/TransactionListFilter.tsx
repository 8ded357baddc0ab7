/*
 * Draws a row of two buttons: one shows the picked dates and opens the date picker, the other asks
 * the owner to open the remaining filters. The rest props go to `DateFilter` unchanged, which
 * hands the dates and the opener back through `renderButton`. Without dates that button looks
 * inactive and shows the all-time label.
 */
import { useTranslation } from '#/i18n/i18n';
import { DateFilter, type DateFilterProps } from '#/shared/lists/DateFilter';
import { FilterButton } from '#/shared/lists/FilterButton';
import { FilterRow } from '#/shared/lists/FilterRow';
import { testId } from '#/shared/theme/testIds';

interface TransactionListFilterProps
  extends Pick<DateFilterProps, 'list' | 'onDatesPicked' | 'screen'> {
  onDateFilterPress?: () => void;
  /**
   * Comes from the owner, since this row doesn't read the chosen filters itself.
   */
  isStatusFilterSelected: boolean;
  handleStatusFilter: () => void;
}

/** Narrows a list to some days, and has the button that opens the list's other filters. */
export function TransactionListFilter({
  onDateFilterPress,
  isStatusFilterSelected,
  handleStatusFilter,
  ...dateFilterProps
}: TransactionListFilterProps) {
  const { t } = useTranslation();
  return (
    <FilterRow>
      <DateFilter
        {...dateFilterProps}
        onPress={onDateFilterPress}
        renderButton={(dates, openPicker) => (
          <FilterButton
            isActive={Boolean(dates)}
            name="Date filter"
            onClick={openPicker}
            testID={testId('txn-date-filter-btn')}
          >
            {dates ?? t('filters.allTime')}
          </FilterButton>
        )}
      />
      <FilterButton
        isActive={isStatusFilterSelected}
        name="Status filter"
        onClick={handleStatusFilter}
        testID={testId('txn-status-filter-btn')}
      >
        {t('filters.filters')}
      </FilterButton>
    </FilterRow>
  );
}
