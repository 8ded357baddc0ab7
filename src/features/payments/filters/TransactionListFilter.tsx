import { useTranslation } from 'react-i18next';
import { Box } from '#/quarl/Box';
import { Button } from '#/quarl/Button';
import { ChevronDownIcon } from '#/quarl/icons/ChevronDown';
import { DateFilter, type DateFilterProps } from '#/shared/lists/DateFilter';
import { testId } from '#/shared/theme/testIds';

interface TransactionListFilterProps
  extends Pick<DateFilterProps, 'list' | 'onDatesPicked' | 'screen'> {
  onDateFilterPress?: () => void;
  isStatusFilterSelected: boolean;
  handleStatusFilter: () => void;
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

  return (
    <Box flexDirection="row" gap="spacing.3" padding={['spacing.4', 'spacing.7']}>
      <DateFilter
        list={list}
        onPress={onDateFilterPress}
        onDatesPicked={onDatesPicked}
        screen={screen}
        renderButton={(dates, openPicker) => (
          <Button
            variant={dates ? 'secondary' : 'tertiary'}
            icon={ChevronDownIcon}
            iconPosition="right"
            accessibilityLabel="Date filter"
            onClick={openPicker}
            testID={testId('txn-date-filter-btn')}
          >
            {dates ?? t('filters.allTime')}
          </Button>
        )}
      />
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
    </Box>
  );
}
