/*
 * Puts the date filter, the status filter and the search button into the list's header frame, with
 * a bottom sheet for picking a status. The filters in force live in `list`, not here: a choice
 * goes out through `list.reload`, and the new `list.filters` then decide the status label and the
 * marked option. Only whether the sheet is open is local state. Opening the search goes through
 * the shared search context, which Settlements reads to put the search in place of the list.
 */
import { useState } from 'react';
import AnalyticsTracker from '#/core/analytics/AnalyticsTracker';
import type { AppScreenName } from '#/core/analytics/screenNames';
import type { SettlementStatusEnum } from '#/graphql/generated/enums';
import { useTranslation } from '#/i18n/i18n';
import { Box } from '#/quarl/Box';
import { Button } from '#/quarl/Button';
import { SearchIcon } from '#/quarl/icons/Search';
import { BottomSheet } from '#/shared/components/search/BottomSheet';
import { DateFilter, type DateFilterProps } from '#/shared/lists/DateFilter';
import { FilterButton } from '#/shared/lists/FilterButton';
import { useSearchContext } from '#/shared/lists/SearchContext';
import { testId } from '#/shared/theme/testIds';
import { SettlementsHeaderFrame } from './SettlementsHeaderFrame';
import { trackExperiment, trackListing } from './trackSettlements';

/**
 * The order matters, because the sheet and `handleStatusChange` know a status by its position
 * here. `as const` keeps the values as literal types, so they fit `SettlementStatusEnum` without a
 * cast.
 */
const statusOptions = [
  { value: 'CREATED', labelKey: 'filters.created' },
  { value: 'PROCESSED', labelKey: 'filters.processed' },
  { value: 'FAILED', labelKey: 'filters.failed' },
] as const;

/**
 * Takes the date fields from what DateFilter expects, so that the same `list` can be handed on to
 * it.
 */
type Filters = DateFilterProps['list']['filters'] & {
  status?: SettlementStatusEnum[] | null;
};

interface SettlementSearchHeaderProps {
  /** From `usePagedList`. */
  list: { filters: Filters; reload: (changes: Filters) => void };
  /** The screen around the list. */
  screen: AppScreenName;
}

/** Filters the settlements, opens their search, and names the columns of their rows. */
export function SettlementSearchHeader({ list, screen }: SettlementSearchHeaderProps) {
  const { t } = useTranslation();
  const { handleSearchVisibility } = useSearchContext();
  const [isChoosingStatus, setIsChoosingStatus] = useState(false);
  const { status, fromDate } = list.filters;
  // With the status ['FAILED'] this is 2. With no status it is -1, for which `options[-1]` is
  // undefined and the button falls back to its general name.
  const statusIndex = statusOptions.findIndex(({ value }) => status?.includes(value));
  const options = statusOptions.map(({ value, labelKey }) => ({ value, label: t(labelKey) }));

  // One press is reported three times, in three different forms, and both filters share the calls;
  // `search` in the last one is 'date' or 'status'.
  const trackFilterPress = (filterName: 'Date' | 'Status') => {
    trackListing('Filter', 'Clicked', {
      tab: 'Settlements',
      filterName,
      filterEmpty: Boolean(status || fromDate),
    });
    AnalyticsTracker.track({ objectName: filterName, actionName: 'Clicked', screen });
    trackExperiment('V1', `Settlements ${filterName} Drop down`, 'Clicked', {
      search: filterName.toLowerCase(),
    });
  };

  const trackFilter = (filterName: 'Date' | 'Status', filterValue: unknown) =>
    trackListing('Filter', 'Applied', { tab: 'Settlements', filterName, filterValue });

  const handleStatusFilter = () => {
    trackFilterPress('Status');
    setIsChoosingStatus(true);
  };

  const handleStatusChange = (index: number) => {
    // An index outside the options gives undefined, and then nothing is reloaded or reported.
    const chosen = statusOptions[index]?.value;
    if (!chosen) return;
    // Passes only the field that changes; dates picked earlier stay in force. The array holds one
    // status, so a new choice replaces the former one.
    list.reload({ status: [chosen] });
    trackFilter('Status', chosen);
    AnalyticsTracker.track({
      objectName: 'Status Message',
      actionName: 'Clicked',
      screen,
      properties: { statusMessage: chosen },
    });
  };

  const clearStatus = () => {
    // With no status set, a reload would only fetch the same list again.
    if (status) list.reload({ status: undefined });
  };

  const handleSearchButton = () => {
    trackListing('Search', 'Clicked');
    handleSearchVisibility('show', 'settlements');
    trackExperiment('V1', 'Settlements Search', 'Clicked');
    trackExperiment('V2', 'Settlements Search', 'Displayed');
  };

  return (
    <>
      <SettlementsHeaderFrame>
        <Box flex={1} flexDirection="row" flexWrap="wrap" gap="spacing.3">
          <DateFilter
            list={list}
            onPress={() => trackFilterPress('Date')}
            onDatesPicked={(dates) => trackFilter('Date', dates)}
            renderButton={(dates, openPicker) => (
              <FilterButton
                isActive={Boolean(dates)}
                name="Date filter"
                onClick={openPicker}
                testID={testId('date-filter-btn')}
              >
                {dates ?? t('filters.allTime')}
              </FilterButton>
            )}
            screen={screen}
          />
          <FilterButton
            isActive={statusIndex >= 0}
            name="Status filter"
            onClick={handleStatusFilter}
            testID={testId('status-filter-btn')}
          >
            {options[statusIndex]?.label ?? t('filters.status')}
          </FilterButton>
        </Box>
        <Button
          variant="tertiary"
          icon={SearchIcon}
          accessibilityLabel="Search"
          onClick={handleSearchButton}
          testID={testId('search-btn')}
        />
      </SettlementsHeaderFrame>
      <BottomSheet
        visible={isChoosingStatus}
        setBottomSheetVisible={setIsChoosingStatus}
        title={t('filters.selectStatus')}
        options={options}
        selectedFilterIndex={statusIndex >= 0 ? statusIndex : undefined}
        onChange={handleStatusChange}
        filterAction={{ title: t('filters.clearStatus'), onClick: clearStatus }}
      />
    </>
  );
}
