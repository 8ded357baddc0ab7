import { createContext, useContext } from 'react';

/** Whether the lists of a screen show their search, and how one of them opens or closes it. */
type SearchContextValue = {
  isSearching: boolean;
  handleSearchVisibility: (action: 'show' | 'hide', tab?: string) => void;
};

export const SearchContext = createContext<SearchContextValue>({
  isSearching: false,
  handleSearchVisibility: () => {},
});

export function useSearchContext() {
  return useContext(SearchContext);
}
