/*
 * Holds the text and the chosen filter of a list's search and hands them to `onSearch`. A search
 * starts in three ways: from the keyboard, by a change of filter or by a press on a recent search.
 * The first two go through startSearch, which trims, checks and saves; a recent search is passed
 * on without being saved again. Closing only asks the parent to hide the bar.
 */
import { useState } from 'react';
import AnalyticsTracker from '#/core/analytics/AnalyticsTracker';
import { storageKey } from '#/core/store/recentSearchKeys';
import { useTranslation } from '#/i18n/i18n';
import { useBackPress } from '#/platform/input/useBackPress';
import { Close } from '#/quarl/icons/Close';
import { Search as SearchIcon } from '#/quarl/icons/Search';
import { Button } from '#/quarl/old/Button';
import { TextInput } from '#/quarl/old/TextInput';
import { View } from '#/quarl/old/View';
import { testId } from '#/shared/theme/testIds';
import { RecentSearchList } from './RecentSearchList';
import { type RecentSearch, useRecentSearches } from './recentSearches';
import { SearchFilter } from './SearchFilter';
import {
  getKeyboardType,
  getSearchScreen,
  type SearchFilterOption,
  type SearchFilterType,
  type SearchRequest,
} from './searchFilters';

interface SearchProps {
  /** Whose saved searches are shown and added to. */
  type: keyof typeof storageKey;
  /** At least one; the first is chosen at first. */
  filters: SearchFilterOption<SearchFilterType>[];
  onSearch: (request: SearchRequest) => void;
  handleSearchVisibility: (action: 'hide', selectedTab: string) => void;
  /** The list tab on show. */
  selectedTab: string;
  /**
   * Governs only whether the list is drawn; searches are saved either way.
   */
  showRecentSearches?: boolean;
  renderNewQuarl?: boolean;
  /** Unless given, the empty field names what it searches. */
  placeholder?: string;
}

/** The search bar of a list: it finds out what to look for, and the list looks for it. */
export function Search(props: SearchProps) {
  const { type, filters, onSearch, handleSearchVisibility, selectedTab } = props;
  const { showRecentSearches = false, renderNewQuarl, placeholder } = props;
  const { t } = useTranslation();
  const [text, setText] = useState('');
  const [filterIndex, setFilterIndex] = useState(0);
  const { searches, saveSearch } = useRecentSearches(storageKey[type]);
  // The empty object covers an index that has no filter: `filter` is then undefined, and
  // startSearch does nothing.
  const { value: filter, label } = filters[filterIndex] ?? {};
  const screen = getSearchScreen(selectedTab);

  // Two lists side by side both have their search open; the press belongs to the one on show.
  useBackPress(() => {
    // False leaves the press to the other listeners.
    if (selectedTab !== type) return false;
    handleSearchVisibility('hide', selectedTab);
    return true;
  });

  // Takes the filter as an argument, because a change of filter searches before the new state is
  // there.
  const startSearch = (
    chosenFilter: SearchFilterType | undefined,
    searchTriggerSource: SearchRequest['searchTriggerSource'],
  ) => {
    // What is pasted often brings blanks along.
    const wanted = text.trim();
    // ' ravi ' is searched and saved as 'ravi', while blanks alone start nothing.
    if (!wanted || !chosenFilter) return;
    saveSearch({ text: wanted, filterType: chosenFilter });
    onSearch({ text: wanted, filter: chosenFilter, searchTriggerSource });
  };

  const handleFilterChange = (index: number) => {
    const newFilter = filters[index]?.value;
    AnalyticsTracker.track({
      objectName: 'Searching For Toggle',
      actionName: 'Selected',
      screen,
      properties: { searchingFor: newFilter },
    });
    AnalyticsTracker.track({
      objectName: 'Settlements search parameter',
      actionName: 'Clicked',
      screen,
      properties: { settlementsExperimentName: 'V2' },
    });
    setFilterIndex(index);
    // `filter` still holds the old value in this render, so the new one is passed on directly.
    // With an empty field, only the choice changes.
    startSearch(newFilter, 'filter');
  };

  // A search saved without a filter runs with the one chosen now. The search is not saved again,
  // so the order of the list stays as it is under the user's finger.
  const handleRecentSearch = ({ text: savedText, filterType = filter }: RecentSearch) => {
    AnalyticsTracker.track({ objectName: 'Recent Searches', actionName: 'Clicked', screen });
    if (filterType) {
      onSearch({ text: savedText, filter: filterType, searchTriggerSource: 'recentSearch' });
    }
    // With email and payment ID on offer, in that order, a saved payment ID search gives 1. A
    // filter that this list doesn't offer gives -1, and the choice stays as it was.
    const savedIndex = filters.findIndex((option) => option.value === filterType);
    if (savedIndex >= 0) setFilterIndex(savedIndex);
    // Fills the field with the repeated text, so that a later change of filter searches for it
    // again.
    setText(savedText);
  };

  const handleClose = () => {
    AnalyticsTracker.track({ objectName: 'Search', actionName: 'Closed', screen });
    // Text and filter aren't reset here; they last for as long as the parent keeps this component
    // mounted.
    handleSearchVisibility('hide', selectedTab);
  };

  return (
    <View padding={[1, 3]} testID={testId('search-list')}>
      <View flexDirection="row" alignItems="center" gap={1}>
        <View flex={1}>
          <TextInput
            value={text}
            onChange={setText}
            onSubmit={() => startSearch(filter, 'keyboard')}
            placeholder={placeholder ?? label}
            accessibilityLabel={`${t('listViewSearch.searchFilterText')} ${label}`}
            iconRight={SearchIcon}
            variant="filled"
            autoFocus
            autoCorrect={false}
            returnKeyType="search"
            keyboardType={getKeyboardType(filter)}
            testID={testId('search-input')}
          />
        </View>
        <View margin={[0, -1.5, 0, 0]}>
          <Button
            icon={Close}
            variant="tertiary"
            variantColor="shade"
            accessibilityLabel="Close"
            onClick={handleClose}
            testID={testId('close-button')}
          />
        </View>
      </View>
      <SearchFilter
        options={filters}
        selectedFilterIndex={filterIndex}
        onChange={handleFilterChange}
        screen={selectedTab}
        renderNewQuarl={renderNewQuarl}
      />
      {showRecentSearches && <RecentSearchList searches={searches} onClick={handleRecentSearch} />}
    </View>
  );
}
