import { type ComponentProps, Fragment, type ReactElement, useState } from 'react';
import { View } from 'react-native';
import { isValidEmail } from '#/core/formats/text';
import { useTranslation } from '#/i18n/i18n';
import { Divider } from '#/shared/components/rows/Divider';
import { Search } from '#/shared/components/search/Search';
import type { SearchRequest } from '#/shared/components/search/searchFilters';
import { useFailureSnackbar } from '#/shared/components/snackbar/useFailureSnackbar';
import { useSearchContext } from './SearchContext';

type ListSearchProps = Omit<
  ComponentProps<typeof Search>,
  'onSearch' | 'handleSearchVisibility' | 'showRecentSearches'
> & {
  /** Whether the last searches are offered until the first new one. */
  hasRecentSearches?: boolean;
  /** Called for each search that is sent. */
  onSearch?: (request: SearchRequest) => void;
  renderResults: (request: SearchRequest) => ReactElement;
};

/** Takes a list's place while the merchant searches it: the search bar, and the results below. */
export function ListSearch(props: ListSearchProps) {
  const { hasRecentSearches = false, onSearch, renderResults, ...searchBar } = props;
  const { t } = useTranslation();
  const { handleSearchVisibility } = useSearchContext();
  const showFailure = useFailureSnackbar();
  const [search, setSearch] = useState<{ request: SearchRequest; attempt: number }>();
  const showRecentSearches = hasRecentSearches && !search;

  const handleSearch = (request: SearchRequest) => {
    if (request.filter === 'email' && !isValidEmail(request.text)) {
      showFailure(t('listViewSearch.emailValidationErrorMessage'));
      return;
    }
    onSearch?.(request);
    setSearch({ request, attempt: (search?.attempt ?? 0) + 1 });
  };

  return (
    <View style={{ flex: 1 }}>
      <Search
        {...searchBar}
        onSearch={handleSearch}
        handleSearchVisibility={handleSearchVisibility}
        showRecentSearches={showRecentSearches}
      />
      {!showRecentSearches && <Divider />}
      {/* With another key, the same search asks the server again. */}
      {search && <Fragment key={search.attempt}>{renderResults(search.request)}</Fragment>}
    </View>
  );
}
